import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { once } from "@/common/logic/timing";
import { LoadingButton } from "@/common/ui/LoadingButton";
import { Screen } from "@/common/ui/Screen";
import { TextInput } from "@/common/ui/Text";
import { isSuccess } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getUserBalance, getUserInfo, getUserPermission, login } from "@/store/user/operations";

const submit = once(async (memberAccount: string, password: string) => {
  const reply = await dispatch(login({ memberAccount, password }));
  if (!isSuccess(reply)) return;
  await Promise.allSettled([
    dispatch(getUserInfo()),
    dispatch(getUserPermission()),
    dispatch(getUserBalance()),
  ]);
  NavigationUtil.navigate("Home");
});

export function Login() {
  const theme = useTheme();
  const [account, setAccount] = useState("");
  const [password, setPassword] = useState("");
  const [loading, setLoading] = useState(false);

  const press = () => {
    setLoading(true);
    // A request that fails has already shown its message.
    Promise.resolve(submit(account, password))
      .catch(() => {})
      .finally(() => setLoading(false));
  };

  return (
    <PageView title="登录">
      <View style={styles.form}>
        <TextInput
          style={styles.field}
          placeholder="请输入账号"
          value={account}
          onChangeText={setAccount}
          autoCapitalize="none"
          testID="login-account"
        />
        <TextInput
          style={styles.field}
          placeholder="请输入密码"
          value={password}
          onChangeText={setPassword}
          secureTextEntry
          testID="login-password"
        />
        <LoadingButton
          title="登录"
          theme={theme}
          loading={loading}
          disabled={!account || !password}
          onClick={press}
          testID="login-submit"
        />
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  form: { margin: Screen.width(40), gap: Screen.width(28) },
  field: {
    height: Screen.width(96),
    paddingHorizontal: Screen.width(28),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    fontSize: Screen.size(30),
  },
});
