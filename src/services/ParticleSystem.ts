const MATH_CHARACTERS_ARRAY = [..."0123456789×√+-²()x", "x²"];

const PARTICLES = 100;
const PARTICLES_PER_TAP = 4;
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

/**
 * The final firework: particles that fly up from the middle of the area's bottom edge and fall back.
 * A new system must be reset before its first `init`.
 */
export class ParticleSystem {
  private particles: Particle[] = [];
  private released = 0;
  private width = 0;
  private height = 0;
  private resetPending = false;

  constructor(private readonly random: () => number = Math.random) {}

  hasToBeReset(): boolean {
    return this.resetPending;
  }

  /** Says that the area has changed its size. The firework in flight goes on. */
  toBeReset(): void {
    this.resetPending = true;
  }

  /** Ends the firework and makes a fresh set for an area of that size. */
  reset(width: number, height: number): void {
    this.resetPending = false;
    this.width = width;
    this.height = height;
    this.released = 0;
    this.particles = Array.from({ length: PARTICLES }, () => this.makeParticle());
  }

  /** Lets a few more particles fly. */
  init(width: number, height: number): void {
    this.released += PARTICLES_PER_TAP;
    if (this.released <= PARTICLES) return;
    this.reset(width, height);
    this.released = 2 * PARTICLES_PER_TAP;
  }

  /** Moves the firework by one frame. Gives whether there was anything to move. */
  update(): boolean {
    const flying = this.flying();
    for (const particle of flying) {
      particle.vy += GRAVITY;
      particle.x += particle.vx;
      particle.y += particle.vy;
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
    return this.particles.slice(0, this.released).filter(({ alive }) => alive);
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
