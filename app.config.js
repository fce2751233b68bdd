const withComponentName = require("./scripts/withComponentName");

/**
 * What `app.json` can't say: the parts of the native app that depend on the build's environment.
 *
 * Script updates come only from an address that the build names, and only packages signed for the
 * build's certificate are installed.
 */
function updates() {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
  if (!url) return { enabled: false };
  if (!codeSigningCertificate) {
    throw new Error("UPDATES_URL needs UPDATES_CERTIFICATE: unsigned scripts are never installed.");
  }
  return {
    url,
    codeSigningCertificate,
    codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" },
    // The app asks by itself, and may have found another update server than this one.
    checkAutomatically: "NEVER",
    disableAntiBrickingMeasures: true,
  };
}

/** Server lines, games and payment pages may have plain `http://` addresses, which Android refuses. */
const plainHttp = [
  "expo-build-properties",
  { android: { usesCleartextTraffic: !process.env.HTTPS_ONLY } },
];

module.exports = ({ config }) =>
  withComponentName({ ...config, plugins: [...config.plugins, plainHttp], updates: updates() });
