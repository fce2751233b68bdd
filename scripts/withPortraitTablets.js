const { withAndroidManifest } = require("expo/config-plugins");

const name = "android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY";

/** On a tablet held sideways the app stands upright, too: Android 16 asks for this, besides the orientation. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const [application] = manifest.modResults.manifest.application;
    const others = (application.property ?? []).filter(({ $ }) => $["android:name"] !== name);
    application.property = [...others, { $: { "android:name": name, "android:value": "true" } }];
    return manifest;
  });
