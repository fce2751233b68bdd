import { randomInt, randomUUID } from "node:crypto";
import type { Behaviour } from "@/account/captcha/page/types";
import { type Puzzle, type PuzzleType, puzzles, type Solution } from "./puzzles";
import { readRecord } from "./readRecord";

/** The slider's whole way in the captcha page. */
const TRAVEL = 245;

const solvableTypes = (Object.keys(puzzles) as PuzzleType[]).filter((type) => type !== "DISABLED");

function fits(solution: Solution, { width, height, points }: Behaviour): boolean {
  if ("from" in solution) {
    const [first, last] = [points[0], points.at(-1)];
    if (!first || last?.kind !== "release") return false;
    const share = Math.max(0, Math.min(TRAVEL, last.x - first.x)) / width;
    return share >= solution.from && share <= solution.to;
  }
  const taps = points.filter(({ kind }) => kind === "tap");
  return (
    taps.length === solution.places.length &&
    solution.places.every((place, index) => {
      const tap = taps[index] ?? { x: Number.NaN, y: Number.NaN };
      return (
        Math.hypot(tap.x - place.x * width, tap.y - place.y * height) <= solution.radius * width
      );
    })
  );
}

/** The captchas that were shown and not yet answered. */
export class Captchas {
  /** What kind comes next; any of them unless a test asks for one. */
  type: PuzzleType | undefined;
  /** The solution of the newest one, for tests. */
  latest: Solution | undefined;
  private readonly solutions = new Map<string, Solution>();

  make(type = this.type ?? (solvableTypes[randomInt(solvableTypes.length)] as PuzzleType)) {
    const { solution, ...shown }: Puzzle = puzzles[type]();
    const id = randomUUID();
    this.latest = solution;
    if (solution) this.solutions.set(id, solution);
    return { id, captcha: { type, ...shown } };
  }

  /** Each captcha can be answered once; nothing when there is none of this name. */
  isSolved(id: string, packed: string): boolean | undefined {
    const solution = this.take(id);
    const record = readRecord(packed);
    return solution && (record ? fits(solution, record) : false);
  }

  /** For the outside service, whose page tells nothing but the share of the way. */
  isSolvedAt(id: string, share: number): boolean {
    const solution = this.take(id);
    return (
      solution !== undefined && "from" in solution && share >= solution.from && share <= solution.to
    );
  }

  private take(id: string): Solution | undefined {
    const solution = this.solutions.get(id);
    this.solutions.delete(id);
    return solution;
  }
}
