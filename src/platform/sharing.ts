interface Mail {
  to: string;
  bcc: string;
  subject: string;
  /** Page markup; the mail gets its text. */
  body: string;
}

/**
 * Opens the device's share sheet, where the browser has one. Fails when the sheet does; a pupil who
 * closes it again is no failure.
 */
export async function share(data: ShareData): Promise<void> {
  try {
    await navigator.share?.(data);
  } catch (error) {
    if (!(error instanceof DOMException && error.name === "AbortError")) throw error;
  }
}

/** Opens a prepared mail in the device's mail program. Whether it is sent, nobody learns. */
export function writeMail({ to, bcc, subject, body }: Mail): void {
  const markup = body.replaceAll("<br>", "\n");
  const text = new DOMParser().parseFromString(markup, "text/html").body.textContent;
  const fields = Object.entries({ bcc, subject, body: text.replaceAll("\n", "\r\n") });
  const query = fields
    .filter(([, value]) => value !== "")
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join("&");
  window.location.href = `mailto:${to}?${query}`;
}
