/** A step of which there is nothing to say but that it took place. */
export type PlainStep = Readonly<Record<never, never>>;
