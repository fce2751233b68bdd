/*
 * Starts the practice server from environment variables and then the staff on the same world; a
 * failed start prints its message and sets exit code 1.
 */
import { startServer } from "./index";
import { startStaff } from "./staff";

const { PORT, HOST, WEB_ROOT } = process.env;
// `||` makes an empty variable count as unset, so an empty PORT gives 8787 and not port 0.
startServer({ port: Number(PORT || 8787), host: HOST || undefined, webRoot: WEB_ROOT }).then(
  ({ origin, world }) => {
    startStaff(world);
    console.log(`Practice server: ${origin} (log in with demo88 / demo1234)`);
  },
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
