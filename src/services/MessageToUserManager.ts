import { sendEvent } from "../platform/analytics";
import { element, setShown } from "../platform/page";
import { TTget } from "../text/translations";
import { MESSAGE_IMAGES_SRC, MESSAGES, type MessageToUser } from "./messages";
import type { StorageManager } from "./StorageManager";
import type { UsageCounters } from "./UsageCounters";

const SHOW_MESSAGE_DELAY_AFTER_LAST_SHOWN_MESSAGE = 5 * 60_000;
/** A tap that comes sooner was not meant for the message. */
const SHORTEST_READING_TIME = 2000;

/** What the page does for a message. */
interface MessagePage {
  /** Shows the notification bar with this icon, and fills the hidden panel with the text. */
  offer(iconSrc: string, text: string): void;
  hideBar(): void;
}

const page: MessagePage = {
  offer(iconSrc, text) {
    element("new_message_notification_icon").src = iconSrc;
    const panel = element("message_to_user");
    panel.innerHTML = `${text}<br><br><input type="image" src="${MESSAGE_IMAGES_SRC.tick}" width="40" alt="Ok">`;
    panel.scrollTop = 0;
    setShown("message_to_user_0", true);
  },
  hideBar() {
    setShown("message_to_user_0", false);
  },
};

/**
 * Offers the built-in messages at their time, each once in the life of the local database. An
 * offered message stays until the pupil opens it; the next comes five minutes later at the soonest.
 */
export class MessageToUserManager {
  private readonly shownIds = new Set<number>();
  private offeredId: number | undefined;
  private lastShowTime = Number.NEGATIVE_INFINITY;
  private isOpen = false;

  constructor(
    private readonly storage: StorageManager,
    private readonly usage: Pick<UsageCounters, "dateOfFirstUse" | "nbTotalExploredStatements">,
    private readonly now: () => number = Date.now,
    private readonly messagePage: MessagePage = page,
  ) {
    storage.getAllEntries("STORAGE_SPACE_NAME__SHOWN_MESSAGE_TO_USER", (entries) => {
      for (const { data } of entries) this.shownIds.add(Number(data));
    });
  }

  /** Offers the message that is due, if any. */
  update(): void {
    const { dateOfFirstUse, nbTotalExploredStatements } = this.usage;
    if (this.offeredId !== undefined || dateOfFirstUse < 0) return;
    const now = this.now();
    if (now - this.lastShowTime < SHOW_MESSAGE_DELAY_AFTER_LAST_SHOWN_MESSAGE) return;

    const firstUnread = (isDue: (message: MessageToUser) => boolean) =>
      MESSAGES.findIndex((message, id) => !this.shownIds.has(id) && isDue(message));
    const statements = nbTotalExploredStatements ?? 0;
    const age = now - dateOfFirstUse;
    const dueByCount = firstUnread((message) => message.triggerWhenNbStatements <= statements);
    const dueByTime = firstUnread((message) => message.triggerWhenTimeDelay < age);
    const id = dueByCount >= 0 ? dueByCount : dueByTime;
    const message = MESSAGES[id];
    if (!message) return;

    this.offeredId = id;
    this.messagePage.offer(message.iconSrc, TTget(message.messageKey));
  }

  /** Opens the offered message; false when there is none, or when it is open. */
  show(): boolean {
    if (this.offeredId === undefined || this.isOpen) return false;
    this.lastShowTime = this.now();
    this.messagePage.hideBar();
    this.storage.addEntry("STORAGE_SPACE_NAME__SHOWN_MESSAGE_TO_USER", String(this.offeredId));
    this.shownIds.add(this.offeredId);
    sendEvent("ShowMessage", "Click", `Relational Message ${this.offeredId} Shown`, 1);
    this.isOpen = true;
    return true;
  }

  /** Closes the message; false when it is too soon. */
  dismiss(): boolean {
    if (!this.isOpen || this.now() - this.lastShowTime < SHORTEST_READING_TIME) return false;
    this.offeredId = undefined;
    this.isOpen = false;
    return true;
  }
}
