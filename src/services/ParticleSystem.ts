const MATH_CHARACTERS_ARRAY = [..."0123456789×√+-²()x", "x²"];

const MOST_PARTICLES = 100;
const PARTICLES_PER_TAP = 4;
/** Speeds are in pixels for so much time, gravity in their change. */
export const FRAME_MS = 1000 / 60;
const GRAVITY = 0.4;
/** How far a particle flies beyond the area before it is gone. */
const MARGIN = 50;

interface Particle {
  alive: boolean;
  readonly kind: "colored_circle" | "love_heart" | "math_character";
  readonly character: string;
  readonly radius: number;
  readonly color: string;
  x: number;
  y: number;
  vx: number;
  vy: number;
}

/** Particles that fly up from the middle of an area's bottom edge and fall back. */
export class ParticleSystem {
  /** All since the firework began, also those that are gone. */
  private particles: Particle[] = [];
  private width = 0;
  private height = 0;

  constructor(private readonly random: () => number = Math.random) {}

  /** Lets a few more particles fly, of a fresh set where the area has another size than before. */
  init(width: number, height: number): void {
    const isFull = this.particles.length === MOST_PARTICLES;
    if (isFull || width !== this.width || height !== this.height) this.end();
    this.width = width;
    this.height = height;
    const count = isFull ? 2 * PARTICLES_PER_TAP : PARTICLES_PER_TAP;
    for (let i = 0; i < count; i++) this.particles.push(this.makeParticle());
  }

  end(): void {
    this.particles = [];
  }

  /**
   * Moves the firework by so many milliseconds: many short steps end where a long one does. Gives
   * whether there was anything to move.
   */
  update(elapsed: number): boolean {
    const frames = elapsed / FRAME_MS;
    const flying = this.flying();
    for (const particle of flying) {
      particle.x += particle.vx * frames;
      particle.y += (particle.vy + (GRAVITY * (frames + 1)) / 2) * frames;
      particle.vy += GRAVITY * frames;
      particle.alive =
        particle.x >= -MARGIN &&
        particle.x <= this.width + MARGIN &&
        particle.y <= this.height + MARGIN;
    }
    return flying.length > 0;
  }

  draw(context: CanvasRenderingContext2D): void {
    for (const particle of this.flying()) drawParticle(particle, context);
  }

  private flying(): Particle[] {
    return this.particles.filter(({ alive }) => alive);
  }

  private makeParticle(): Particle {
    const { random, width, height } = this;
    const kind = random();
    const [red, green, blue] = [random(), random(), random()].map((u) => Math.floor(255 * u));
    return {
      alive: true,
      kind: kind < 1 / 7 ? "love_heart" : kind < 2 / 7 ? "math_character" : "colored_circle",
      radius: 20 * random() + 20,
      x: (0.5 + (random() - 0.5) * 0.1) * width,
      y: height,
      vx: 35 * random() * (random() - 0.5),
      vy: -30 * random() - 5,
      color: `rgba(${red}, ${green}, ${blue}, 0.85)`,
      character: MATH_CHARACTERS_ARRAY[Math.floor(MATH_CHARACTERS_ARRAY.length * random())],
    };
  }
}

function drawParticle(particle: Particle, context: CanvasRenderingContext2D): void {
  const { kind, character, radius, color, x, y } = particle;
  context.fillStyle = color;
  switch (kind) {
    case "colored_circle":
      context.beginPath();
      context.arc(x, y, radius, 0, 2 * Math.PI);
      context.fill();
      break;
    case "love_heart":
      context.fillStyle = "rgba(233,61,109, 0.8)";
      context.font = `${radius}px Arial`;
      context.fillText("♡", x, y);
      break;
    case "math_character":
      context.font = `italic ${radius}pt Calibri`;
      context.fillText(character, x, y);
  }
}
