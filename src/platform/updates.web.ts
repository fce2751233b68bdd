/**
 * Script updates in the browser, for development and tests. The practice server answers
 * GET `<server>/outside/update` with 204, or with the package that a test control put on offer:
 * `{appVersion, label, description, downloadUrl, failedInstall, signed}`. Installing refuses the
 * package unless `signed` is true, downloads `downloadUrl`, remembers the package as installed and
 * loads the page anew.
 */
import { storage } from "./storage";
import type { UpdatePackage, UpdateService } from "./updates.types";

type Offer = UpdatePackage & { signed?: boolean };

const installedKey = { key: "UPDATEINSTALLED" };
const readInstalled = () => storage.load<Offer>(installedKey).catch(() => undefined);

async function offerOf(server: string): Promise<Offer | undefined> {
  // An operator's web page is new whenever it is loaded.
  if (process.env.EXPO_PUBLIC_SITE_CODE) return undefined;
  const answer = await fetch(`${server.replace(/\/+$/, "")}/outside/update`);
  if (!answer.ok) throw new Error(`Update server: ${answer.status}`);
  const text = await answer.text();
  const offer = text.trim() === "" ? null : (JSON.parse(text) as Offer | null);
  if (!offer?.label || offer.label === (await readInstalled())?.label) return undefined;
  return offer;
}

async function download(
  url: string,
  onProgress: (progress: { receivedBytes: number; totalBytes: number }) => void,
): Promise<void> {
  const answer = await fetch(url);
  if (!answer.ok || !answer.body) throw new Error(`Package: ${answer.status}`);
  const totalBytes = Number(answer.headers.get("content-length") ?? 0);
  const reader = answer.body.getReader();
  let receivedBytes = 0;
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return;
    receivedBytes += value.byteLength;
    onProgress({ receivedBytes, totalBytes });
  }
}

let server = "";

export const updates: UpdateService = {
  check: offerOf,

  setServer(address) {
    server = address;
  },

  async install({ onStep, onSigned, onProgress }) {
    try {
      onStep("checking");
      const offer = await offerOf(server);
      if (!offer) return onStep("upToDate");
      if (offer.signed !== true) throw new Error("The package is not signed");
      onSigned(offer);
      onStep("downloading");
      await download(offer.downloadUrl, onProgress);
      onStep("installing");
      await storage.save({ ...installedKey, data: offer });
      onStep("installed");
      window.location.reload();
    } catch {
      onStep("failed");
    }
  },

  startedWell() {},
  getCurrentPackage: readInstalled,
};
