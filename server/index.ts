import type { Server } from "node:http";
import type { AddressInfo } from "node:net";
import { createAdaptorServer } from "@hono/node-server";
import { createApp } from "./app";
import { type LineRule, World } from "./world/world";

export interface PracticeServer {
  origin: string;
  world: World;
  close(): Promise<void>;
}

/** Starts a server with a world of its own. Port 0 takes a free one. */
export async function startServer(options: {
  port: number;
  /** Folder of a built app, served from the same address. */
  webRoot?: string;
}): Promise<PracticeServer> {
  const world = new World();
  const servers: Server[] = [];
  const listen = async (port: number, line?: LineRule) => {
    const server = createAdaptorServer({
      fetch: createApp(world, options.webRoot, line).fetch,
    }) as Server;
    servers.push(server);
    await new Promise<void>((resolve, reject) => {
      server.once("error", reject);
      server.listen(port, resolve);
    });
    return `http://localhost:${(server.address() as AddressInfo).port}`;
  };
  world.openLine = (rule) => listen(0, rule);
  return {
    origin: await listen(options.port),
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
