import type { Server } from "node:http";
import type { AddressInfo } from "node:net";
import { createAdaptorServer } from "@hono/node-server";
import { createApp } from "./app";
import { playedBefore } from "./world/playedBefore";
import { type LineRule, World } from "./world/world";

export interface PracticeServer {
  origin: string;
  world: World;
  close(): Promise<void>;
}

interface Options {
  /** 0 takes a free one. */
  port: number;
  /** The name or address to listen on. Without one, only this machine reaches the server. */
  host?: string;
  /** Folder of a built app, served from the same address. */
  webRoot?: string;
}

/** Starts a server with a world of its own. */
export async function startServer({
  port,
  host = "localhost",
  webRoot,
}: Options): Promise<PracticeServer> {
  const world = new World(playedBefore);
  const servers: Server[] = [];
  const listen = async (port: number, line?: LineRule) => {
    const server = createAdaptorServer({
      fetch: createApp(world, { webRoot, host }, line).fetch,
    }) as Server;
    servers.push(server);
    await new Promise<void>((resolve, reject) => {
      server.once("error", reject);
      server.listen(port, host, resolve);
    });
    return `http://${host}:${(server.address() as AddressInfo).port}`;
  };
  world.openLine = (rule) => listen(0, rule);
  return {
    origin: await listen(port),
    world,
    close: async () => {
      await Promise.all(
        servers.map((server) => {
          server.closeAllConnections();
          return new Promise((resolve) => server.close(resolve));
        }),
      );
    },
  };
}
