const path = require("node:path");
const withComponentName = require("./scripts/withComponentName");
const withPortraitTablets = require("./scripts/withPortraitTablets");

/** Settings that stand for the practice server's until a build names them: `src/platform/settings.ts`. */
const operatorSettings = [
  "CDN_ORIGINS",
  "HOST_LIST_KEY",
  "HOST_LIST_IV",
  "SIGNING_KEY",
  "CONTENT_HOST",
  "QINIU_HOSTS",
  "MINIO_HOSTS",
  "UPDATE_SERVERS",
  "IP_ECHO_URLS",
  "PROBE_SITES",
  "PT_LAUNCH_PAGE",
  "HOSTED_CAPTCHA_SCRIPT",
].map((name) => `EXPO_PUBLIC_${name}`);

/** An operator's app must not ask the practice server. A setting that is empty was left out on purpose. */
function refuseForgottenSettings() {
  const forgotten = operatorSettings.filter((name) => process.env[name] === undefined);
  if (!process.env.EXPO_PUBLIC_SITE_CODE) {
    // Without any of them, the build is one for the practice server.
    if (forgotten.length === operatorSettings.length) return;
    forgotten.unshift("EXPO_PUBLIC_SITE_CODE, which can't be empty");
  }
  if (!forgotten.length) return;
  throw new Error(
    `A build for an operator also needs these settings, if only as empty text:\n  ${forgotten.join("\n  ")}`,
  );
}

/**
 * What `app.json` can't say: the parts of the native app that depend on the build's environment.
 *
 * Script updates come only from an address that the build names, and only packages signed for the
 * build's certificate are installed.
 */
function updates() {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: certificate } = process.env;
  if (!url) return { enabled: false };
  if (!certificate) {
    throw new Error("UPDATES_URL needs UPDATES_CERTIFICATE: unsigned scripts are never installed.");
  }
  return {
    url,
    // Expo puts the project's folder before it, also before an absolute path.
    codeSigningCertificate: path.relative(__dirname, path.resolve(__dirname, certificate)),
    codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" },
    // The app asks by itself, and may have found another update server than this one.
    checkAutomatically: "NEVER",
    disableAntiBrickingMeasures: true,
  };
}

const nativeBuild = () => [
  "expo-build-properties",
  {
    android: {
      // Server lines, games and payment pages may have plain `http://` addresses, which Android refuses.
      usesCleartextTraffic: !process.env.HTTPS_ONLY,
      // Those of phones; emulators have others.
      buildArchs: ["armeabi-v7a", "arm64-v8a"],
    },
  },
];

/** Notifications ask for these, and nothing sends any without a service. */
const pushPermissions = () =>
  process.env.EXPO_PUBLIC_PUSH_SERVICE
    ? []
    : ["android.permission.RECEIVE_BOOT_COMPLETED", "android.permission.POST_NOTIFICATIONS"];

module.exports = ({ config }) => {
  refuseForgottenSettings();
  const { android, plugins } = config;
  return withPortraitTablets(
    withComponentName({
      ...config,
      android: {
        ...android,
        blockedPermissions: [...android.blockedPermissions, ...pushPermissions()],
      },
      plugins: [...plugins, nativeBuild()],
      updates: updates(),
    }),
  );
};
