import type { HostFile, LineRule, PathRule, Update, World } from "./world/world";

/** What `POST /__control` takes; every field is optional, and what is left out stays as it is. */
export interface Control {
  paths?: Record<string, PathRule | null>;
  hosts?: Record<string, HostFile>;
  /** Opens further addresses of this server; the reply names them under `lines`. */
  lines?: LineRule[];
  update?: Update | null;
  config?: Record<string, unknown>;
  serviceConfig?: Record<string, unknown>;
  clockShift?: number;
  expireTokens?: boolean;
  /** Age in milliseconds after which a token is renewed by the next reply. */
  renewAfter?: number;
}

export async function applyControl(world: World, control: Control): Promise<{ lines: string[] }> {
  for (const [path, rule] of Object.entries(control.paths ?? {})) {
    if (rule) world.paths.set(path, { ...rule });
    else world.paths.delete(path);
  }
  for (const [kind, file] of Object.entries(control.hosts ?? {})) world.hosts.set(kind, file);
  if (control.update !== undefined) world.update = control.update ?? undefined;
  if (control.config) world.config = control.config;
  if (control.serviceConfig) world.serviceConfig = control.serviceConfig;
  if (control.clockShift !== undefined) world.clockShift = control.clockShift;
  if (control.renewAfter !== undefined) world.members.renewAfter = control.renewAfter;
  if (control.expireTokens) world.members.expireAll();
  return { lines: await Promise.all((control.lines ?? []).map((rule) => world.openLine(rule))) };
}
