/** Where the outside services are. What is empty is done without. */
export const settings = {
  /** The account that the analytics service counts taps for. */
  analyticsId: "",
  /** Who receives the feedback mails, and who gets a blind copy. Without them, the pupil addresses the mail. */
  feedbackAddress: "",
  feedbackCopyAddress: "",
  /** The page that the share button recommends: this one, if none is named. */
  socialPage: "",
  /**
   * The address of the video service's embedded player; a video's id is appended to it. For now it is
   * a page of our own, which says that the lesson isn't filmed yet.
   */
  videoEmbedAddress: "film.html#",
};
