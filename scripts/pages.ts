import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { basename, dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { type BuildOptions, build, context } from "esbuild";

// What runs in web pages is typed code: `x.page.ts` exports a function `x`. The phone's engine keeps
// no source text, so each is bundled into `x.page.json` beforehand, for `pageCall` to run.

const src = fileURLToPath(new URL("../src/", import.meta.url));

export const pageModules = (): string[] =>
  readdirSync(src, { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".page.ts"))
    .map((file) => src + file);

const optionsFor = (file: string): BuildOptions => {
  const name = basename(file, ".page.ts");
  return {
    stdin: {
      contents: `import { ${name} } from "./${name}.page"; ${name}(...given);`,
      resolveDir: dirname(file),
    },
    bundle: true,
    write: false,
    minify: true,
    format: "iife",
    // The web view of Android 7, which phones without a store never renew: new syntax is translated.
    // New functions are not; `tsconfig.pages.json` has the compiler refuse them.
    target: "chrome51",
    charset: "utf8",
  };
};

const asJson = (text = ""): string =>
  `${JSON.stringify({ script: `given=>{${text.trim()}}` }, null, 2)}\n`;

export const jsonOf = (file: string): string => file.replace(/\.ts$/, ".json");

export const bundlePage = async (file: string): Promise<string> =>
  asJson((await build(optionsFor(file))).outputFiles?.[0]?.text);

/** Writes a bundle where it has changed, so that nothing else starts anew. */
const keep = (file: string, bundle: string): void => {
  let known = "";
  try {
    known = readFileSync(jsonOf(file), "utf8");
  } catch {
    // A new page.
  }
  if (known !== bundle) writeFileSync(jsonOf(file), bundle);
};

async function watchPage(file: string): Promise<void> {
  const watched = await context({
    ...optionsFor(file),
    logLevel: "error",
    plugins: [
      {
        name: "keep",
        setup: ({ onEnd }) =>
          onEnd(({ errors, outputFiles }) => {
            if (!errors.length) keep(file, asJson(outputFiles?.[0]?.text));
          }),
      },
    ],
  });
  await watched.watch();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const isWatching = process.argv.includes("--watch");
  for (const file of pageModules()) {
    if (isWatching) watchPage(file);
    else bundlePage(file).then((bundle) => keep(file, bundle));
  }
}
