import type { TextId } from "../text/translations";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

export interface MessageToUser {
  readonly messageKey: TextId;
  /** The picture that tells of the message. */
  readonly iconSrc: string;
  /** Due so many milliseconds after the first use, ... */
  readonly triggerWhenTimeDelay: number;
  /** ... or with so many solved statements. The trigger that a message hasn't got is infinite. */
  readonly triggerWhenNbStatements: number;
}

export const MESSAGE_IMAGES_SRC = {
  afterTime: "img/plus_un_notif_not_important_.png",
  afterStatements: "img/plus_un_notif_.png",
  tick: "img/tick_message.png",
};

const afterTime = (messageKey: TextId, delay: number): MessageToUser => ({
  messageKey,
  iconSrc: MESSAGE_IMAGES_SRC.afterTime,
  triggerWhenTimeDelay: delay,
  triggerWhenNbStatements: Number.POSITIVE_INFINITY,
});

const afterStatements = (messageKey: TextId, count: number): MessageToUser => ({
  messageKey,
  iconSrc: MESSAGE_IMAGES_SRC.afterStatements,
  triggerWhenTimeDelay: Number.POSITIVE_INFINITY,
  triggerWhenNbStatements: count,
});

/** A message's place in this list is the id under which it is stored as shown: the order stays. */
export const MESSAGES: readonly MessageToUser[] = [
  afterTime("wowmercibeaucoupdetrela", 2 * MINUTE),
  afterTime("noustravaillonsdarrachepiedpourquequillo", DAY),
  afterTime("savaistuquelaforetamazonienne", 2 * DAY),
  afterTime("questcequitepassionnedanslavie", 3 * DAY),
  afterTime("tusaisjaienormementdeconseilsapartager", 4 * DAY),
  afterTime("situaslecouragedelespoursuivretouslesreves", 5 * DAY),
  afterTime("savaistuquelachinecompte", 8 * DAY),
  afterTime("tunasaucuneideedecedonttuescapable", 13 * DAY),
  afterTime("nousvoulonsaiderdesmillionsdejeunes", 21 * DAY),
  afterTime("lesmathscestcommelamour", 34 * DAY),
  afterTime("onapleindautreshistoiressympasateraconter", 55 * DAY),
  afterStatements("aimestuquillo", 3),
  afterStatements("quillotestutilesiouilaissenousuncomm", 15),
];
