import { NavigationContainer } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { OverlayHost } from "@/common/overlay/OverlayHost";
import { countInstallation } from "@/net/attribution";
import { onUncaughtError } from "@/platform/globalErrors";
import {
  getAppLastRoute,
  navigationIsReady,
  navigationRef,
  syncAppLastRouteFromNavigation,
} from "@/shell/navigation";
import { store } from "@/store";
import { AppNavigator } from "./AppNavigator";
import { ErrorBoundary } from "./ErrorBoundary";
import { ErrorPage } from "./ErrorPage";
import { GlobalPopups } from "./GlobalPopups";
import { startAgain } from "./restart";
import { startUp } from "./startUp";
import "./wire";

// The network is slower than the first drawing: neither waits for the other.
startUp();
countInstallation();

/** What the one error page of the app shows: the error, and where the member was. */
interface RootError {
  error: unknown;
  source: "global" | "boundary";
  routeName: string;
  routeParams: object | null;
}

function describe(error: unknown, source: RootError["source"]): RootError {
  const route = getAppLastRoute();
  return { error, source, routeName: route.name, routeParams: route.params };
}

export function AppRoot() {
  const [failure, setFailure] = useState<RootError | null>(null);

  useEffect(() => onUncaughtError((error) => setFailure(describe(error, "global"))), []);

  const dismiss = () => {
    startAgain();
    setFailure(null);
  };

  return (
    // The whole app opts out of accessibility services here, once.
    <View
      style={styles.fill}
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      {failure ? (
        <ErrorPage
          error={failure.error}
          errorSource={failure.source}
          routeName={failure.routeName}
          routeParams={failure.routeParams}
          onDismiss={dismiss}
        />
      ) : (
        <SafeAreaProvider>
          <Provider store={store}>
            <ErrorBoundary onError={(error) => setFailure(describe(error, "boundary"))}>
              <NavigationContainer
                ref={navigationRef}
                documentTitle={{ enabled: false }}
                onReady={navigationIsReady}
                onStateChange={() => syncAppLastRouteFromNavigation(navigationRef)}
              >
                <AppNavigator />
                <GlobalPopups />
              </NavigationContainer>
              <OverlayHost />
            </ErrorBoundary>
          </Provider>
        </SafeAreaProvider>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
