import { element } from "../platform/page";

const fading = new Set<HTMLElement>();

/** Dims what was just tapped; it comes back over the next frames of writing mode. */
export function dim(id: string): void {
  const tapped = element(id);
  tapped.style.opacity = "0.2";
  fading.add(tapped);
}

export function updateKeysOpacity(): void {
  for (const tapped of fading) {
    const opacity = Math.min(1, Number(tapped.style.opacity) + 0.12);
    tapped.style.opacity = String(opacity);
    if (opacity === 1) fading.delete(tapped);
  }
}
