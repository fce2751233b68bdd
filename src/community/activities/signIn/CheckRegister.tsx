/*
 * Shows the sign-in page: a picture, the button that signs in, the month's calendar, the rules and
 * the types of exchange, with a header floating on top. The state of signing in comes from one
 * useSignIn call in the outer component and is passed down, so button, calendar and pop-ups agree.
 * The configured look decides on colours, picture and coins. Whether the page has been scrolled is
 * also kept outside, because the header changes with it as well as the content.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { BackButton } from "@/shell/header/BackButton";
import { PageHeader } from "@/shell/header/PageHeader";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { type SignInLook, signInLook } from "./looks";
import { MonthCalendar } from "./MonthCalendar";
import { HangingCoin, SignButtonPicture, SignInPicture, SuccessPicture } from "./pictures";
import { ExchangeBox, RulesBox } from "./SignInBoxes";
import { SignInRecords } from "./SignInRecords";
import { type SignIn, useSignIn } from "./useSignIn";

/** How far the page moves before its header gets a ground. */
const headerFree = 20;

/** Signing in once a day for points. */
export function CheckRegister() {
  // The template is optional in the configuration, so signInLook must also cope with undefined and
  // still return a look.
  const look = signInLook(useConfig("app_config").template?.signIn);
  const signIn = useSignIn();
  const { pageState, retry } = signIn.page;
  const [isScrolled, setIsScrolled] = useState(false);
  // The header may be transparent only over the loaded picture (state 2) at the top of the page.
  // While loading (1) or after a failure (3) there is no picture behind it, and white text would
  // have nothing to stand on.
  const isClear = pageState === 2 && !isScrolled;
  // PageView's own header is off, as the page draws its own; the header colours are still passed
  // on so that they match what Header shows. A look with its own header background keeps it
  // throughout; otherwise the picture's first colour is used while the header is clear, and
  // undefined leaves the choice to PageView. Header comes last and is rendered in all three
  // states, so the way back is there even when loading fails.
  return (
    <PageView
      showHeader={false}
      content="normal"
      appBackgroundColor={pageState === 2 ? look.ground : undefined}
      headerBgColor={look.header?.background ?? (isClear ? look.picture.colours[0] : undefined)}
      noShowColor={isClear || look.header !== undefined}
      barStyle={look.header && "light-content"}
    >
      {pageState === 1 ? <LoadingView /> : null}
      {pageState === 3 ? <RetryView onPress={retry} /> : null}
      {pageState === 2 ? (
        <Page look={look} signIn={signIn} isScrolled={isScrolled} onScrolled={setIsScrolled} />
      ) : null}
      <Header look={look} isClear={isClear} />
    </PageView>
  );
}

/** Floats over the page, and lets it through while the page stands at its top. */
function Header({ look, isClear }: { look: SignInLook; isClear: boolean }) {
  const theme = useTheme();
  // The look's own colour wins, whether scrolled or not. Without one, the text is white over the
  // picture and takes the theme's colour as soon as the header gets a ground.
  const color = look.header?.color ?? (isClear ? "#fff" : theme.headerColor);
  return (
    <View style={styles.header}>
      <PageHeader
        headerBgColor={isClear ? "transparent" : look.header?.background}
        noShowColor={isClear || look.header !== undefined}
        left={<BackButton color={color} />}
        center={<Text style={[styles.title, { color }]}>签到活动</Text>}
        right={
          <TouchableOpacity
            testID="points-records"
            style={styles.textButton}
            onPress={() => NavigationUtil.goPage("CheckRegisterIntegral")}
          >
            <Text style={[styles.buttonText, { color }]}>积分记录</Text>
          </TouchableOpacity>
        }
      />
    </View>
  );
}

/**
 * isScrolled comes in from above instead of being state here, since CheckRegister needs the same
 * value for the header. onScrolled reports it with each scroll event; a repeated value changes
 * nothing.
 */
interface PageProps {
  look: SignInLook;
  signIn: SignIn;
  isScrolled: boolean;
  onScrolled: (isScrolled: boolean) => void;
}

/**
 * Mounted only in state 2, so a reload that passes through another state starts it afresh with the
 * records closed.
 */
function Page({ look, signIn, isScrolled, onScrolled }: PageProps) {
  const { page, isSigned, isSigning, sign, gain, closeGain, month } = signIn;
  const [isRecordOpen, setIsRecordOpen] = useState(false);
  // Read from the service configuration in the store and not from the sign-in answer, so the rules
  // do not depend on that request.
  const rules = useAppSelector(({ App }) => App.serviceConfig.member_sign_in_rule);
  const { picture } = look;
  const closeRecords = () => setIsRecordOpen(false);
  // An offset of exactly 20 still counts as the top; 21 does not. The button says that signing is
  // under way before it looks at whether the day is signed. The gain pop-up is open as long as
  // `gain` is set, so closing it means clearing that value. Day 0 of the following month is the
  // last day of the one shown: for February 2024, new Date(2024, 2, 0) is the 29th, and in
  // December month 12 rolls over and gives the 31st.
  return (
    <>
      <ScrollView
        testID="sign-in-page"
        style={styles.fill}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={160}
        onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > headerFree)}
      >
        <SignInPicture {...picture} style={picture.isBanner ? undefined : styles.behind} />
        <View style={[styles.content, picture.isBanner ? styles.overBanner : styles.belowTitle]}>
          <TouchableOpacity
            testID="sign-in"
            activeOpacity={0.8}
            style={styles.button}
            onPress={sign}
          >
            <SignButtonPicture />
            <Text style={[styles.buttonWord, { color: look.buttonColor }]}>
              {isSigning ? "正在签到..." : isSigned ? "已签到" : "立即签到"}
            </Text>
          </TouchableOpacity>
          <MonthCalendar signIn={signIn} onOpenRecords={() => setIsRecordOpen(true)} />
          <RulesBox rules={rules} look={look} />
          <ExchangeBox types={page.data?.types ?? []} look={look} />
        </View>
      </ScrollView>
      {look.hasCoins && !isScrolled ? (
        <View style={styles.coins}>
          <HangingCoin length={95} style={styles.leftCoin} />
          <HangingCoin length={135} style={styles.rightCoin} />
        </View>
      ) : null}
      <PopView visible={gain !== undefined} onTouchOutside={closeGain}>
        <View testID="signed" style={styles.gain}>
          <SuccessPicture />
          <View style={styles.gainBox}>
            <Text style={styles.gainText}>{`当前${gain?.currentIntegral ?? "-"}积分`}</Text>
            <Text style={styles.gainText}>
              <Text style={styles.gained}>{`+${gain?.gainIntegral ?? ""}`}</Text>
              积分
            </Text>
          </View>
          <TouchableOpacity
            testID="close-signed"
            hitSlop={10}
            style={styles.close}
            onPress={closeGain}
          >
            <Icon name="U+E641" size={Screen.width(60)} color="#fff" />
          </TouchableOpacity>
        </View>
      </PopView>
      <PopView visible={isRecordOpen} onTouchOutside={closeRecords}>
        <SignInRecords
          shown={look.figures}
          statistics={page.data?.statistics ?? {}}
          until={new Date(month.getFullYear(), month.getMonth() + 1, 0)}
          onClose={closeRecords}
        />
      </PopView>
    </>
  );
}

/**
 * The header is laid over the page, so the content makes its own room: 380 of padding below a
 * title picture that lies behind it, or, with a banner that takes up space in the flow, a pull
 * upwards of 200 to overlap it. The coins cover the whole page and must let touches through, or
 * neither the button nor the scrolling beneath would respond.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10 },
  title: { fontSize: Screen.size(36) },
  textButton: { paddingHorizontal: Screen.width(24), height: "100%", justifyContent: "center" },
  buttonText: { fontSize: Screen.size(28) },
  behind: { position: "absolute", top: 0, left: 0 },
  content: { alignItems: "center", paddingBottom: Screen.width(60) },
  overBanner: { marginTop: -Screen.width(200) },
  belowTitle: { paddingTop: Screen.width(380) },
  button: { alignItems: "center", justifyContent: "center" },
  buttonWord: { position: "absolute", fontSize: Screen.size(38), fontWeight: "bold" },
  coins: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  leftCoin: { position: "absolute", left: 12, top: 50 },
  rightCoin: { position: "absolute", right: 12, top: 50 },
  gain: { alignItems: "center" },
  gainBox: {
    width: Screen.width(520),
    paddingVertical: Screen.width(40),
    alignItems: "center",
    rowGap: Screen.width(12),
    borderBottomLeftRadius: Screen.width(30),
    borderBottomRightRadius: Screen.width(30),
    backgroundColor: "#fff",
  },
  gainText: { color: "#333", fontSize: Screen.size(32) },
  gained: { color: "#f66e56", fontSize: Screen.size(52), fontWeight: "bold" },
  close: { marginTop: Screen.width(40) },
});
