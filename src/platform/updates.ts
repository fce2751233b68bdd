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
import type { InstallWatcher, UpdatePackage, UpdateService } from "./updates.types";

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

let server = "";

/** The server that the running package came from; absent while the build's own scripts run. */
const sourceKey = { key: "UPDATESOURCE" };

/**
 * Where the native part looks for packages. It remembers this, and starts only what came from there:
 * so when nothing new arrives it must be what it was, or the next start misses the package in use.
 */
const takeFrom = (address: string | undefined) =>
  Updates.setUpdateURLAndRequestHeadersOverride(
    address === undefined ? null : { updateUrl: updateUrl(address), requestHeaders: {} },
  );

/** Puts the package on offer where the next start finds it; false when there is none after all. */
async function download({ onStep, onSigned }: InstallWatcher): Promise<boolean> {
  const found = await Updates.checkForUpdateAsync();
  if (!found.isAvailable) return false;
  // The native part has refused the manifest unless its signature holds.
  if (found.manifest) onSigned(await toPackage(found.manifest as ServerManifest));
  onStep("downloading");
  const fetched = await Updates.fetchUpdateAsync();
  if (!fetched.isNew) return false;
  onStep("installing");
  if (found.manifest && "id" in found.manifest) {
    await storage.save({ ...triedKey, data: found.manifest.id });
  }
  await storage.save({ ...sourceKey, data: server });
  return true;
}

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

  async install(watcher) {
    const { onStep, onProgress } = watcher;
    const watching = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) {
        onProgress({ receivedBytes: context.downloadProgress, totalBytes: 1 });
      }
    });
    const source = await storage.load<string>(sourceKey).catch(() => undefined);
    try {
      onStep("checking");
      takeFrom(server);
      if (!(await download(watcher))) {
        takeFrom(source);
        return onStep("upToDate");
      }
    } catch {
      takeFrom(source);
      return onStep("failed");
    } finally {
      watching.remove();
    }
    onStep("installed");
    await Updates.reloadAsync().catch(() => onStep("failed"));
  },

  /** The native part sees by itself whether a start went well. */
  startedWell() {},

  async getCurrentPackage() {
    if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
    return toPackage(Updates.manifest as ServerManifest);
  },
};
