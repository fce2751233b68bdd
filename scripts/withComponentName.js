const { withMainActivity } = require("expo/config-plugins");

/** The phone's native part starts the component that the app registers under its own name. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    const name = /(?<=getMainComponentName\(\): String = )"[^"]*"/;
    if (!name.test(contents)) throw new Error("MainActivity no longer names its component");
    activity.modResults.contents = contents.replace(name, () => JSON.stringify(config.name));
    return activity;
  });
