// What browsers of 2021 lack of the language that the app is written in: it comes before all else.

Array.prototype.at ??= function (index) {
  return this[index < 0 ? this.length + index : index];
};
