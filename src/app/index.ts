// First of all: it brings what a phone's script engine lacks (URL, text encodings), and loads the
// parts of a web build that are split off.
import "expo";
// Before anything reads the window's size.
import "@/platform/phoneFrame";
import { AppRegistry, LogBox, Platform } from "react-native";
import identity from "../../app.json";
import { AppRoot } from "./AppRoot";
import { silenceConsole } from "./silenceConsole";

LogBox.ignoreAllLogs();
if (!__DEV__) silenceConsole();

AppRegistry.registerComponent(identity.name, () => AppRoot);

// The phone's native part runs the component by its name; a web page has to be told.
if (Platform.OS === "web") {
  AppRegistry.runApplication(identity.name, { rootTag: document.getElementById("root") });
}
