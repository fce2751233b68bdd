// Starts the practice server and the app in the browser, both with changes taking effect at once.
import { spawn } from "node:child_process";
import { connect } from "node:net";
import { ensurePackages, root } from "./setup.mjs";

ensurePackages();

const serverPort = process.env.PORT ?? "8787";
const appPort = process.env.APP_PORT ?? "8081";
// Both are for this machine alone, unless `HOST` names an address that other devices reach.
const host = process.env.HOST || "localhost";
const practiceOrigin = `http://${host}:${serverPort}`;
const appAddress = `http://${host}:${appPort}`;

/** What already answers there would be taken for the part that can't start. */
const isTaken = (port) =>
  new Promise((resolve) => {
    const visit = connect(port, host, () => resolve(true));
    visit.on("error", () => resolve(false)).on("connect", () => visit.destroy());
  });
for (const [name, port] of Object.entries({ PORT: serverPort, APP_PORT: appPort })) {
  if (!(await isTaken(port))) continue;
  console.error(`Port ${port} is taken. End what runs there, or name another: ${name}=… npm start`);
  process.exit(1);
}

/**
 * Without `npx` between, which keeps a signal to itself. Expo alone reads the terminal: a second
 * reader would now and then take its Ctrl-C.
 */
const run = ([tool, ...args], env) =>
  spawn(`${root}node_modules/.bin/${tool}`, args, {
    cwd: root,
    stdio: [tool === "expo" ? "inherit" : "ignore", "inherit", "inherit"],
    env: { ...process.env, ...env },
  });

// Expo names its own address long before the app is bundled: until then it shows a white page.
console.log("Starting. The address to open comes at the end, as soon as the app is bundled.\n");

const parts = [
  run(["tsx", "watch", "--clear-screen=false", "server/main.ts"], { PORT: serverPort, HOST: host }),
  run(["tsx", "scripts/pages.ts", "--watch"]),
  run(
    ["expo", "start", "--web", "--port", appPort, "--host", host === "localhost" ? host : "lan"],
    {
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      // Where there is no desktop, Expo ends when it can't open one.
      BROWSER: process.env.BROWSER ?? "none",
      // One script for all screens, so that none has to be bundled when it is first opened.
      EXPO_NO_METRO_LAZY: "1",
      // It would lead a phone to itself.
      EXPO_NO_QR_CODE: host === "localhost" ? "1" : "0",
      EXPO_PUBLIC_PRACTICE_ORIGIN: practiceOrigin,
    },
  ),
];

const stop = () => {
  for (const part of parts) part.kill();
};
for (const part of parts) {
  part.on("exit", (code) => {
    stop();
    process.exitCode ??= code ?? 0;
  });
}
process.on("SIGINT", stop);
process.on("SIGTERM", stop);

/** Nothing while nobody listens there. */
const ask = (address) => fetch(address).catch(() => undefined);

async function pageAt(address) {
  for (;;) {
    const answer = await ask(address);
    // A part has ended, and the others with it.
    if (process.exitCode !== undefined) process.exit();
    if (answer?.ok) return answer.text();
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

const page = await pageAt(appAddress);
await pageAt(`${practiceOrigin}/outside/ip`);
// The first request for the app's script waits until it is bundled: this one, not that of a browser.
const [, script] = page.match(/<script src="(.+?)"/);
const bundle = await ask(appAddress + script);
await bundle?.text();
// There is none after a Ctrl-C.
if (bundle) {
  console.log(`
  The app:             ${appAddress}
  The practice server: ${practiceOrigin}
  Log in with          demo88 / demo1234, trade password 123456
  The agents' pages    agent66 / demo1234
`);
}
