import { NavigationContainer } from "@react-navigation/native";
import { useDeferredValue, useEffect, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { OverlayHost } from "@/common/overlay/OverlayHost";
import { seeTouch } from "@/common/overlay/TapCover";
import { appFrame } from "@/common/ui/appFrame";
import { countInstallation } from "@/net/attribution";
import { onUncaughtError } from "@/platform/globalErrors";
import { initialWindowMetrics } from "@/platform/windowInsets";
import {
  coverNewScreen,
  getAppLastRoute,
  navigationIsReady,
  navigationRef,
  syncAppLastRouteFromNavigation,
} from "@/shell/navigation";
import { store } from "@/store";
import { AppNavigator, preloadHome } from "./AppNavigator";
import { ErrorBoundary } from "./ErrorBoundary";
import { ErrorPage } from "./ErrorPage";
import { errorMessage } from "./errorText";
import { GlobalPopups } from "./GlobalPopups";
import { startAgain } from "./restart";
import { startUp } from "./startUp";
import "./wire";

// The network is slower than the first drawing: neither waits for the other.
startUp();
preloadHome();
countInstallation();

/** What the one error page of the app shows: the error, and where the member was. */
interface RootError {
  error: unknown;
  source: "global" | "boundary";
  routeName: string;
  routeParams: object | null;
}

/** What goes wrong while the broken tree is taken down hides nothing of what broke it. */
const orFirst = (error: unknown, source: RootError["source"]) => (first: RootError | null) => {
  const route = getAppLastRoute();
  return first ?? { error, source, routeName: route.name, routeParams: route.params };
};

export function AppRoot() {
  const [failure, setFailure] = useState<RootError | null>(null);
  // Drawn in pieces, so that the start hears the server's answers in between.
  const isDrawn = useDeferredValue(true, false);

  useEffect(() => onUncaughtError((error) => setFailure(orFirst(error, "global"))), []);

  const dismiss = () => {
    // A new build of the site has other files: only the page loaded anew knows their names.
    if (Platform.OS === "web" && errorMessage(failure?.error).startsWith("Loading module")) {
      return window.location.reload();
    }
    startAgain();
    setFailure(null);
  };

  return (
    // The whole app opts out of accessibility services here, once.
    <View
      ref={appFrame}
      style={styles.fill}
      onStartShouldSetResponderCapture={seeTouch}
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <ErrorBoundary onError={(error) => setFailure(orFirst(error, "boundary"))}>
        {failure ? (
          <ErrorPage
            error={failure.error}
            errorSource={failure.source}
            routeName={failure.routeName}
            routeParams={failure.routeParams}
            onDismiss={dismiss}
          />
        ) : isDrawn ? (
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <Provider store={store}>
              <NavigationContainer
                ref={navigationRef}
                documentTitle={{ enabled: false }}
                onReady={navigationIsReady}
                onStateChange={() => {
                  syncAppLastRouteFromNavigation(navigationRef);
                  coverNewScreen();
                }}
              >
                <AppNavigator />
                <GlobalPopups />
              </NavigationContainer>
              <OverlayHost />
            </Provider>
          </SafeAreaProvider>
        ) : null}
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
