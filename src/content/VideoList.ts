import { create, element } from "../platform/page";
import { settings } from "../settings";
import { paragraphs } from "./descriptions";
import type { Film } from "./theme";

/** A box of films. Nothing is fetched from the video service before the pupil starts one. */
export class VideoList {
  /** Takes the player off the page, if there is one. */
  private endPlaying?: () => void;

  constructor(
    /** The id of the box. */
    private readonly box: string,
    private readonly share: () => void,
  ) {}

  /** Replaces all that the box holds. */
  show(films: readonly Film[]): void {
    this.stop();
    const button = create("button", { type: "button", onclick: this.share }, SHARE_TEXT);
    element(this.box).replaceChildren(
      create("div", {}, button),
      ...films.flatMap((film) => this.entry(film)),
    );
  }

  /** Says something in the place of films, with a button if there is something to try again. */
  say(text: string, retry?: () => void): void {
    this.show([]);
    element(this.box).append(create("p", {}, text));
    if (retry) element(this.box).append(create("button", { onclick: retry }, "Réessayer"));
  }

  /** Puts the picture back in the place of the player. */
  stop(): void {
    this.endPlaying?.();
    this.endPlaying = undefined;
  }

  private entry({ description = "", video }: Film): Node[] {
    const picture = create("input", {
      type: "image",
      src: "img/play_video.png",
      alt: "Lire la vidéo",
      width: 300,
    });
    const waiting = [create("em", {}, WAITING_NOTICE), picture];
    const film = create("div", { id: video, className: "video" }, ...waiting);
    picture.onclick = () => {
      // Two would speak over each other.
      this.stop();
      film.replaceChildren(player(video));
      this.endPlaying = () => film.replaceChildren(...waiting);
    };
    return [create("div", { className: "description" }, ...paragraphs(description)), film];
  }
}

const WAITING_NOTICE =
  "(Le chargement de la vidéo peut parfois être un peu long, merci de patienter quelques instants)";
const SHARE_TEXT = "Partager Quillo avec tes amis";

const player = (video: string) =>
  create("iframe", {
    id: "player",
    title: "Vidéo",
    src: `${settings.videoEmbedAddress}${video}?enablejsapi=1&autoplay=1`,
    allow: "autoplay",
    allowFullscreen: true,
    width: "300",
    height: "183",
  });
