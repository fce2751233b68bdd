// First of all: it brings what a phone's script engine lacks (URL, text encodings), and loads the
// parts of a web build that are split off.
import "expo";
// Before anything reads the window's size.
import "@/platform/phoneFrame";
import "@/platform/mouseDrag";
import { AppRegistry, LogBox, Platform } from "react-native";
import identity from "../../app.json";
import { AppRoot } from "./AppRoot";
import { Reload } from "./Reload";
import { silenceConsole } from "./silenceConsole";

LogBox.ignoreAllLogs();
if (!__DEV__) silenceConsole();

// After another font size, display size or language Android draws the app again in the same engine.
// What runs there has started long ago, and fits all it draws to the old measures.
let isDrawn = false;
AppRegistry.registerComponent(identity.name, () => {
  const Root = isDrawn ? Reload : AppRoot;
  isDrawn = true;
  return Root;
});

// The phone's native part runs the component by its name; a web page has to be told.
if (Platform.OS === "web") {
  AppRegistry.runApplication(identity.name, { rootTag: document.getElementById("root") });
}
