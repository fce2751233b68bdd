import { writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { build } from "esbuild";

/**
 * The phone's engine keeps no source text, so what runs in the captcha pages is bundled into a text
 * beforehand. After a change in this folder: `npx tsx src/account/captcha/page/bundle.ts`.
 */
export async function bundlePageScript(): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [fileURLToPath(new URL("main.ts", import.meta.url))],
    bundle: true,
    write: false,
    minify: true,
    format: "iife",
    globalName: "captchaPage",
    // The web views of cheap phones are some years old.
    target: "chrome66",
    charset: "utf8",
  });
  return outputFiles[0]?.text.trim() ?? "";
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const file = fileURLToPath(new URL("pageScript.json", import.meta.url));
  bundlePageScript().then((script) =>
    writeFileSync(file, `${JSON.stringify({ script }, null, 2)}\n`),
  );
}
