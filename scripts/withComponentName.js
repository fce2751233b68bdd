const { withMainActivity } = require("expo/config-plugins");

/** The phone's native part starts the component that the app registers under its own name. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    const named = contents.replace(
      /(getMainComponentName\(\): String = )"main"/,
      `$1"${config.name}"`,
    );
    if (named === contents) throw new Error("MainActivity no longer names its component");
    activity.modResults.contents = named;
    return activity;
  });
