import { Image } from "expo-image";
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { HeaderBar } from "@/shell/header/HeaderBar";
import { KefuButton } from "@/shell/header/KefuButton";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/** The default home's header: who is here, the operator's logo, and help. */
export function HomeHeader({ logoUrl }: { logoUrl: string }) {
  const theme = useTheme();
  const loggedIn = Boolean(useAppSelector((state) => state.User.token));
  const { maxWidthApp, maxHeightApp } = useConfig("app_config").headerLogoConfig;
  return (
    <HeaderBar
      backgroundColor={theme.headerBgColor}
      gradient={theme.headerBgColorGradient}
      left={
        loggedIn ? (
          <Pressable
            testID="account"
            style={styles.touch}
            onPress={() => NavigationUtil.navigate("My")}
          >
            <Icon name="U+E639" size={Screen.size(40)} color="#fff" />
          </Pressable>
        ) : (
          <TextButton text="登录" route="Login" />
        )
      }
      center={
        <Image
          source={{ uri: logoUrl }}
          cachePolicy="none"
          contentFit="contain"
          accessible={false}
          style={{
            width: Screen.width(Number(maxWidthApp) || 210),
            height: Screen.height(Number(maxHeightApp) || 60),
          }}
        />
      }
      right={loggedIn ? <KefuButton /> : <TextButton text="注册" route="Register" />}
    />
  );
}

const TextButton = ({ text, route }: { text: string; route: "Login" | "Register" }) => (
  <Pressable
    testID={`home-${route}`}
    style={styles.touch}
    onPress={() => NavigationUtil.goPage(route)}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  touch: {
    width: Screen.width(120),
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(30), color: "#fff" },
});
