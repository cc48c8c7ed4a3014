import { create, element } from "../platform/page";
import { settings } from "../settings";
import { paragraphs } from "./descriptions";
import type { Film } from "./theme";

/** A box of films. Nothing is fetched from the video service before the pupil starts one. */
export class VideoList {
  /** The films' ids, which are also those of their entries in the page. */
  private videos: readonly string[] = [];
  /** The id of the film whose player is on the page: two would speak over each other. */
  private playing?: string;

  constructor(
    /** The id of the box. */
    private readonly box: string,
    private readonly share: () => void,
  ) {}

  /** Replaces all that the box holds. */
  show(films: readonly Film[]): void {
    this.videos = films.map(({ video }) => video);
    this.playing = undefined;
    const entries = films.flatMap(({ description = "", video }, counter) => [
      create("div", { className: "description" }, ...paragraphs(description)),
      create("div", { id: video, className: "video" }, ...this.waiting(counter)),
    ]);
    element(this.box).replaceChildren(this.shareLink(), ...entries);
  }

  /** Says something in the place of films, with a button if there is something to try again. */
  say(text: string, retry?: () => void): void {
    this.show([]);
    element(this.box).append(create("p", {}, text));
    if (retry) element(this.box).append(create("button", { onclick: retry }, "Réessayer"));
  }

  /** Puts the player of the film with that number, counted from 0, in the place of its picture. */
  play(counter: number): void {
    this.stop();
    this.playing = this.videos[counter];
    element(this.playing).replaceChildren(player(this.playing));
  }

  /** Puts the picture back in the place of the player. */
  stop(): void {
    if (this.playing === undefined) return;
    element(this.playing).replaceChildren(...this.waiting(this.videos.indexOf(this.playing)));
    this.playing = undefined;
  }

  private waiting(counter: number): Node[] {
    const picture = create("input", {
      type: "image",
      src: "img/play_video.png",
      alt: "Lire la vidéo",
      width: 300,
      onclick: () => this.play(counter),
    });
    return [create("em", {}, WAITING_NOTICE), picture];
  }

  private shareLink(): HTMLElement {
    const button = create("button", { type: "button", onclick: this.share }, SHARE_TEXT);
    return create("div", { className: "facebook_share_button" }, button);
  }
}

const WAITING_NOTICE =
  "(Le chargement de la vidéo peut parfois être un peu long, merci de patienter quelques instants)";
const SHARE_TEXT = "Partager Quillo avec tes amis";

const player = (video: string) =>
  create("iframe", {
    id: "player",
    src: `${settings.videoEmbedAddress}${video}?enablejsapi=1&autoplay=1`,
    allow: "autoplay",
    allowFullscreen: true,
    width: "300",
    height: "183",
  });
