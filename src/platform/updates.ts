/**
 * Script updates on the phone. A server answers GET `<server>/outside/update` in the Expo update
 * protocol: a manifest whose `extra` holds `appVersion`, `label` and `description`.
 *
 * Only signed packages may run. The native part checks the signature against the certificate that
 * `updates.codeSigningCertificate` of the app configuration built in; a build that names an update
 * address must name a certificate too.
 */
import * as Updates from "expo-updates";
import { addUpdatesStateChangeListener } from "expo-updates/build/UpdatesEmitter";
import { storage } from "./storage";
import type { UpdatePackage, UpdateService } from "./updates.types";

interface ServerManifest {
  id?: string;
  launchAsset?: { url?: string };
  extra?: Partial<Pick<UpdatePackage, "appVersion" | "label" | "description">>;
}

const updateUrl = (server: string) => `${server.replace(/\/+$/, "")}/outside/update`;

/** The package that was last installed: when another one runs after the restart, it failed. */
const triedKey = { key: "UPDATETRIED" };

const toPackage = async (manifest: ServerManifest): Promise<UpdatePackage> => {
  const tried = await storage.load<string>(triedKey).catch(() => undefined);
  return {
    appVersion: manifest.extra?.appVersion ?? Updates.runtimeVersion ?? "",
    label: manifest.extra?.label ?? manifest.id ?? "",
    description: manifest.extra?.description ?? "",
    downloadUrl: manifest.launchAsset?.url ?? "",
    failedInstall: tried !== undefined && tried === manifest.id && tried !== Updates.updateId,
  };
};

let server: string | undefined;

export const updates: UpdateService = {
  async check(address) {
    if (!Updates.isEnabled) return undefined;
    const answer = await fetch(updateUrl(address), {
      headers: {
        accept: "application/expo+json,application/json",
        "expo-protocol-version": "1",
        "expo-platform": "android",
        "expo-runtime-version": Updates.runtimeVersion ?? "",
      },
    });
    if (!answer.ok) throw new Error(`Update server: ${answer.status}`);
    if (answer.status === 204) return undefined;
    const manifest = (await answer.json()) as ServerManifest | null;
    return manifest?.id && manifest.id !== Updates.updateId ? toPackage(manifest) : undefined;
  },

  setServer(address) {
    server = address;
  },

  async install({ onStep, onProgress }) {
    const watching = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) {
        onProgress({ receivedBytes: context.downloadProgress, totalBytes: 1 });
      }
    });
    try {
      onStep("checking");
      if (server) {
        Updates.setUpdateURLAndRequestHeadersOverride({
          updateUrl: updateUrl(server),
          requestHeaders: {},
        });
      }
      const found = await Updates.checkForUpdateAsync();
      if (!found.isAvailable) return onStep("upToDate");
      onStep("downloading");
      const fetched = await Updates.fetchUpdateAsync();
      if (!fetched.isNew) return onStep("upToDate");
      onStep("installing");
      if (found.manifest && "id" in found.manifest) {
        await storage.save({ ...triedKey, data: found.manifest.id });
      }
      onStep("installed");
      await Updates.reloadAsync();
    } catch {
      onStep("failed");
    } finally {
      watching.remove();
    }
  },

  /** The native part sees by itself whether a start went well. */
  startedWell() {},

  async getCurrentPackage() {
    if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
    return toPackage(Updates.manifest as ServerManifest);
  },
};
