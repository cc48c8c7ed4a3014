/** Where the outside services are. A feature whose setting is empty does nothing. */
export const settings = {
  /** The account that the analytics service counts taps for. */
  analyticsId: "",
  /** Who receives the feedback mails, and who gets a blind copy. */
  feedbackAddress: "",
  feedbackCopyAddress: "",
  /** The page that the share button recommends. */
  socialPage: "",
  /**
   * The address of the video service's embedded player; a video's id is appended to it. For now it is
   * a page of our own, which says that the lesson isn't filmed yet.
   */
  videoEmbedAddress: "film.html#",
};
