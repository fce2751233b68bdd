/*
 * Shows the member's record as rows of a page and answers each press with an editor screen, a
 * toast, a picker or nothing. The four sections read the member through useMember on their own, so
 * they pass no props to each other. The operator's modes in common_config go through fieldRules,
 * which settles whether a row appears and what a press on it does. Only the birthday is saved from
 * here, through saveProfile; the other editable fields have screens of their own. The member's
 * data is loaded again whenever the page gains focus, also on the way back from such a screen.
 */
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { ActivityIndicator } from "react-native";
import { checkDateType, Format } from "@/common/logic/dates";
import { isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useOnce } from "@/common/ui/useOnce";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { useDayPicker } from "@/domain/days/useDayPicker";
import { getGameAccess } from "@/domain/games/gameAccess";
import { levelName } from "@/domain/member/levels";
import { rebateText } from "@/domain/member/rebateText";
import { useBalanceText, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { RouteName } from "@/shell/routes";
import { Portrait } from "@/shell/ui/Portrait";
import { dispatch, useAppSelector } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getProxyRp as ratesOf } from "@/store/rebates";
import { getlevelList, getProxyRp, getUserBalance, getUserInfo } from "@/store/user/operations";
import { LabelledRow } from "../ui/LabelledRow";
import { contactPress, isShown, maskedMobile, type Press, pressOf } from "./fieldRules";
import { saveProfile } from "./saveProfile";
import { sexName } from "./sexes";

const ignore = () => undefined;
/**
 * useFocusEffect runs again when its callback changes identity, so this function lives outside the
 * component; written inline it would load at every render. The three loads start together, and one
 * that fails is dropped without stopping the others.
 */
const refresh = () => {
  for (const load of [getUserInfo, getProxyRp, getUserBalance])
    dispatch<Promise<unknown>>(load()).catch(ignore);
};

/** Opens the editor of a field, or says why not. */
const follow = (press: Press, editor: RouteName, refusal = "") => {
  if (press === "edit") NavigationUtil.goPage(editor);
  // An empty tip falls back to the general sentence just as a missing one does. A "nothing" press
  // matches neither test and passes without a word.
  if (press === "refuse") RT.toast(refusal || "请联系客服更改");
};

/** All that the platform knows about the member, who can change most of it. */
export function PersonalInfomation() {
  useFocusEffect(refresh);
  return (
    <PageView title="个人信息" appBackgroundColor={useTheme().bgeee}>
      <VerticalSpacer />
      <Account />
      <VerticalSpacer />
      <Identity />
      <Contacts />
      <Standing />
      <VerticalSpacer />
    </PageView>
  );
}

function Account() {
  const { memberAccount, headIcon } = useMember();
  const { headIconMode, headIconTips } = useConfig("common_config").updateUserInfoConfig;
  const change = () =>
    follow(pressOf(headIconMode), "InfomationChangePortrait", headIconTips || "不支持修改头像");
  return (
    <LabelledRow
      testID="portrait"
      label={`用户名：${memberAccount ?? ""}`}
      hasArrow={false}
      onPress={change}
      value={<Portrait path={headIcon} size={Screen.width(135)} />}
    />
  );
}

function Identity() {
  const { realName, nickName, birthday, sex } = useMember();
  const { nickNameMode, nickNameTips } = useConfig("common_config").updateUserInfoConfig;
  const askDay = useDayPicker();
  const saveBirthday = useOnce((day: Date) => saveProfile({ birthday: Format(day, "yyyy-MM-dd") }));
  const born = birthday ? checkDateType(birthday) : null;
  const navigation = useNavigation();
  // The server's time is fetched before the picker opens because both its last day and its chosen
  // day come from serverMoment. While that runs, isAsking puts a spinner in place of the value.
  const [askBirthday, isAsking] = useBusyPress(async () => {
    if (birthday) return RT.toast("如需修改生日，请联系客服");
    // A birthday is chosen once. No day to come is offered, whatever the phone's clock says.
    const isKnown = await dispatch(getServerTime()).then(
      () => true,
      () => false,
    );
    // The request takes time, and the member may have gone to another screen meanwhile; without
    // the focus test the picker would open there. A failed request ends here too, since today
    // isn't known then.
    if (!isKnown || !navigation.isFocused()) return;
    const today = serverMoment();
    askDay({ to: today, chosen: today, onChoose: saveBirthday });
  });
  return (
    <>
      <LabelledRow
        testID="realName"
        label="身份信息"
        value={realName}
        onPress={() =>
          realName
            ? RT.toast("如需修改真实姓名，请联系客服")
            : NavigationUtil.goPage("InfomationChangeName")
        }
      />
      {isShown({ mode: nickNameMode }) ? (
        <LabelledRow
          testID="nickName"
          label="昵称"
          value={nickName}
          onPress={() => follow(pressOf(nickNameMode), "InfomationChangeNickName", nickNameTips)}
        />
      ) : null}
      <LabelledRow
        testID="birthday"
        label="生日"
        value={isAsking ? <ActivityIndicator /> : born ? Format(born, "yyyy-MM-dd") : ""}
        onPress={askBirthday}
      />
      <LabelledRow
        testID="sex"
        label="性别"
        value={sexName(sex)}
        onPress={() => NavigationUtil.goPage("InfomationChangeSex")}
      />
    </>
  );
}

/** The ways to reach the member, each with the operator's rule. */
const contacts = [
  { field: "mobile", label: "手机号", editor: "InfomationChangeMobile" },
  { field: "email", label: "个人邮箱", editor: "InfomationChangeEmail" },
  { field: "memberQq", label: "qq号码", editor: "InfomationChangeQq" },
  { field: "memberWx", label: "微信号", editor: "InfomationChangeWx" },
  { field: "contactAddress", label: "联系地址", editor: "InfomationChangeAddress" },
] as const;

function Contacts() {
  const member = useMember();
  const { updateUserInfoConfig: rules, isShowFullMobile } = useConfig("common_config");
  return contacts.map(({ field, label, editor }) => {
    // The keys are built from the field's name: "mobile" reads mobileMode, mobileIsEditWhenEmpty
    // and, for the toast, mobileModeTips. A new entry in contacts needs keys of the same pattern
    // in the config.
    const rule = { mode: rules[`${field}Mode`], whenEmpty: rules[`${field}IsEditWhenEmpty`] };
    const value = member[field];
    // With mode 0 and whenEmpty 1 an empty email has its row, and the row goes once an address is
    // filled in.
    if (!isShown(rule, value)) return null;
    // Masking touches the text of the row only: 13800001234 reads 1380****234, while the rules
    // above and the press below work with the real value.
    const isMasked = field === "mobile" && !isOn(isShowFullMobile);
    return (
      <LabelledRow
        key={field}
        testID={field}
        label={label}
        value={isMasked ? maskedMobile(value) : value}
        onPress={() => follow(contactPress(rule, value), editor, rules[`${field}ModeTips`])}
      />
    );
  });
}

/** Level, money and rebates: what the member can't change here. */
function Standing() {
  const member = useMember();
  const levels = useAppSelector((state) => state.User.levelList);
  const strategy = useAppSelector((state) => state.User.ProxyRp);
  const { isShowRpRateInfo, proxyRpConfig } = useConfig("common_config");
  // The initialiser runs on mount only, so the games and their order stay the same as long as this
  // section is mounted.
  const [games] = useState(() => getGameAccess(true));
  useEffect(() => {
    dispatch(getlevelList()).catch(ignore);
  }, []);
  // Named ratesOf on import because store/rebates and the user operations both export a
  // getProxyRp: this one works out rates from the stored strategy, the other is dispatched by
  // refresh.
  const rates = ratesOf(strategy, member);
  // useBalanceText is a hook called within the JSX. It has to stay outside the condition on
  // isShowRpRateInfo, or the order of hooks would change between renders.
  return (
    <>
      <LabelledRow label="会员等级" value={levelName(levels, member, "byMember")} />
      <VerticalSpacer size="min" />
      <LabelledRow testID="balance" label="余额" value={useBalanceText()} />
      {isOn(isShowRpRateInfo)
        ? games.map(({ code, name }) => (
            <LabelledRow
              key={code}
              testID={`rebate-${code}`}
              label={name}
              value={rebateText(code, rates, proxyRpConfig.mode)}
            />
          ))
        : null}
    </>
  );
}
