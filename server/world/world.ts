import type { Damage } from "../damage";
import { Members } from "./members";

/** What the tests can make the server do with requests to one path. */
export interface PathRule {
  /** How many milliseconds late the answer leaves. */
  delay?: number;
  /** Cut the connection without an answer. */
  drop?: boolean;
  /** Do the work, and cut the connection in place of the answer. */
  lost?: boolean;
  /** Answer with this HTTP status and no platform reply. */
  status?: number;
  /** Answer with this reply instead of asking the operation. */
  code?: number | string;
  msg?: string;
  data?: unknown;
  /** Holds for so many requests, then goes; without it, until it is taken away. */
  times?: number;
}

/** Which part of the values in every answer is something else than it should be. */
export interface DamageRule {
  kind: Damage;
  /** From 0 for none to 1 for all. */
  share: number;
  /** Another number damages other values. */
  seed?: number;
}

/** How one listening port answers the heartbeat. */
export interface LineRule {
  code?: number | string;
  msg?: string;
  delay?: number;
  drop?: boolean;
}

/** A host-list file: its addresses ("self" is the address asked), any record, raw text, or null for 404. */
export type HostFile = string[] | Record<string, unknown> | string | null;

/** A script package on offer. */
export interface Update {
  appVersion: string;
  label: string;
  description: string;
  downloadUrl?: string;
  failedInstall?: boolean;
  /** Whether its signature fits; true unless told otherwise. */
  signed?: boolean;
}

export interface SeenRequest {
  method: string;
  path: string;
  params: Record<string, unknown>;
  headers: Record<string, string>;
}

/** Everything the server knows, in memory. Every server has a world of its own. */
export class World {
  clockShift = 0;
  readonly paths = new Map<string, PathRule>();
  readonly hosts = new Map<string, HostFile>();
  /** Operator profile: configuration records and system parameters, laid over the server's own. */
  config: Record<string, unknown> = {};
  serviceConfig: Record<string, unknown> = {};
  update: Update | undefined;
  damage: DamageRule | undefined;
  /** Notices that open over the home page. */
  popupNotices: unknown[] = [];
  /** The latest requests to operations, oldest first. */
  requests: SeenRequest[] = [];

  private readonly parts = new Map<unknown, unknown>();

  /** `begin` brings in what has happened before anybody asks; after a reset it does so again. */
  constructor(private readonly begin: (world: World) => void = () => undefined) {
    begin(this);
  }

  /** Opens a further address of this server; `startServer` fills it in. */
  openLine: (rule?: LineRule) => Promise<string> = () =>
    Promise.reject(new Error("The server is not listening."));

  now(): number {
    return Date.now() + this.clockShift;
  }

  /**
   * What one area keeps: an instance of its class, made when first asked for and forgotten by
   * `reset`. So an area brings its own state without a field here.
   */
  part<T>(Kind: new (world: World) => T): T {
    let part = this.parts.get(Kind) as T | undefined;
    if (!part) {
      part = new Kind(this);
      this.parts.set(Kind, part);
    }
    return part;
  }

  get members(): Members {
    return this.part(Members);
  }

  reset(): void {
    this.clockShift = 0;
    this.paths.clear();
    this.hosts.clear();
    this.config = {};
    this.serviceConfig = {};
    this.update = undefined;
    this.damage = undefined;
    this.popupNotices = [];
    this.requests = [];
    this.parts.clear();
    this.begin(this);
  }
}
