/*
 * Lets an agent either open an account below directly or make an invite link, in one form with
 * shared rebates. What may be chosen comes from the operator's parameters, the rates from the
 * agent's own and a table of steps, and the extra fields from the registration columns. Choices
 * are kept as made, but checked against the current offer at each render, so what is shown and
 * sent follows changed settings. A submit goes to openAccount or makeLink by the chosen way, and
 * an unsuccessful one asks for the rates again.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { strToDate } from "@/common/logic/dates";
import { isOff, same } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { usePage } from "@/common/ui/usePage";
import { useReturn, useScreenReturn } from "@/common/ui/useReturn";
import { getGameAccess2 } from "@/domain/games/gameAccess";
import {
  ApigenPromoteLink,
  ApigetListRpBonus,
  ApiopenAccount,
  ApiRetgistercolumn,
  type RebateRates,
} from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { settings } from "@/platform/settings";
import { useMember } from "@/shell/member";
import { FormRow, TypedRow } from "@/shell/ui/FormRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { RetryView } from "@/shell/ui/RetryView";
import { dispatch, useAppSelector } from "@/store";
import { serverNow } from "@/store/app/clock";
import { getServiceConfig } from "@/store/app/operations";
import { getUserInfo } from "@/store/user/operations";
import { RebateLines } from "../rebates/RebateLines";
import { gameRates, ratesOnOffer, rebateGames, rebateMode } from "../rebates/rebates";
import { presentAccount } from "../subAccounts/presentAccount";
import { MemberTypeBox } from "./MemberTypeBox";
import {
  memberTypes,
  type OpeningWay,
  openableTypes,
  openingFields,
  openingProblem,
  openingWays,
  stillOffered,
} from "./openingRules";
import { RadioOption } from "./RadioOption";

const ways: Record<OpeningWay, { title: string; button: string }> = {
  account: { title: "精准开户", button: "立即开户" },
  link: { title: "生成邀请链接", button: "生成邀请链接" },
};

/** Whether the agent has opened this account since then, and not long before. */
async function hasOpened(memberAccount: string, since: number): Promise<boolean> {
  const opened = await presentAccount(memberAccount, false);
  // Moves since from the phone's clock to the server's and allows a minute of slack. With a phone
  // five minutes slow, 12:00 becomes 12:05 and the limit 12:04: an account registered at 12:05
  // counts, one of 11:00 does not.
  const first = since + (serverNow() - Date.now()) - 60_000;
  return opened !== undefined && strToDate(opened.registerTime).getTime() >= first;
}

/**
 * A failure is swallowed, as the form can go on with the parameters already in the store.
 */
const askParameters = () => dispatch(getServiceConfig()).catch(() => undefined);

const order = ["lottery", "realman", "chess", "sports", "elegame"] as const;

/** The form with which an agent opens an account below, or makes a link for others to register by. */
export function SubAccountOpen() {
  const parameters = useAppSelector((state) => state.App.serviceConfig);
  const own = useMember();
  const types = openableTypes(parameters);
  const offered = openingWays(parameters);
  // The first on offer is the default, or undefined where nothing is. The initial value counts for
  // the first render only, which is why the two lines below check again.
  const [chosenType, chooseType] = useState(types[0]);
  const [chosenWay, chooseWay] = useState(offered[0]);
  // The operator's settings may change while the form is open.
  const memberType = stillOffered(chosenType, types);
  const way = stillOffered(chosenWay, offered);

  const [memberAccount, setMemberAccount] = useState("");
  // Keyed by the attributeValue of a column. The keys go into the request as field names.
  const [typed, setTyped] = useState<Partial<Record<string, string>>>({});
  // Holds only what the agent has picked. The defaults are added in rates, so they keep following
  // the table.
  const [chosenRates, setChosenRates] = useState<RebateRates>({});

  const table = usePage({ load: async () => dataOf(await ApigetListRpBonus()) ?? [] });
  // Without an answer the form asks for no more than the name, by the usual rule.
  const registration = usePage({
    load: async () => dataOf(await ApiRetgistercolumn()) ?? [],
    reload: "focus",
  });
  // The table is what the form waits for. The registration columns are asked for again only if
  // they failed too.
  const retry = () => {
    table.retry();
    if (registration.pageState === 3) registration.retry();
  };
  useEffect(() => {
    askParameters();
  }, []);
  /** The agent's own rates are the highest on offer. They may be changed from above. */
  const askRates = () => {
    table.reload();
    dispatch(getUserInfo()).catch(() => undefined);
  };
  useReturn(askRates);
  useScreenReturn(askParameters);

  const steps = table.data ?? [];
  const fields = openingFields(registration.data ?? [], parameters);
  // Later entries win: the agent's own game rates, then the first step of the table for lotteries,
  // then the agent's picks as far as ratesOnOffer lets them through. With a first step of 8 and an
  // accepted pick of 7, 7 is sent; without steps or a pick, 0.
  const rates = {
    ...gameRates(own),
    returnPointRate: steps[0]?.rp ?? 0,
    ...ratesOnOffer(chosenRates, own, steps),
  };
  // Outside rebate mode 0 no games are listed. Within it a game is left out only if its own
  // setting is off.
  const games =
    rebateMode() === 0
      ? rebateGames(order, getGameAccess2(1)).filter(
          (game) => !isOff(game.isShowOpeningAccountRpSetting),
        )
      : [];

  const openAccount = async () => {
    const name = memberAccount.trim();
    // Checked before anything is sent, so a problem costs no request and leaves the typed text in
    // place.
    const problem = openingProblem(name, typed, fields);
    if (problem) return RT.toast(problem);
    const account = {
      ...rates,
      memberAccount: name,
      memberType: memberType ?? memberTypes.agent,
      // Nobody can correct a name once it is stored, and no card is bound to one with a blank behind it.
      ...Object.fromEntries(Object.entries(typed).map(([field, text]) => [field, text?.trim()])),
    };
    // The whole account is part of the key, so a changed rate or field counts as another request.
    // hasOpened serves to find the account where the answer was lost.
    const answer = await sendOrFind(
      // What was corrected after a lost answer has not been done yet.
      `account ${JSON.stringify(account)}`,
      () => ApiopenAccount(account),
      (since) => hasOpened(name, since),
    );
    // The rates may have been lowered from above in the meantime, so the table and the agent's own
    // rates are fetched again. The typed text stays for another try.
    if (!isSuccess(answer)) return askRates();
    // What has been typed since the press is for the next one.
    setMemberAccount((now) => (now === memberAccount ? "" : now));
    // Not awaited, so the press ends and the form is free for the next name while the message is
    // still open.
    askConfirm({
      title: "提示",
      text: `恭喜您，${name}开户成功！默认密码为${settings.openedAccountPassword}`,
      confirmText: "确定",
    });
  };
  const makeLink = async () => {
    const answer = await ApigenPromoteLink({
      ...rates,
      memberType: memberType ?? memberTypes.agent,
    }).catch(() => undefined);
    if (!isSuccess(answer)) return askRates();
    RT.toast("邀请链接创建成功");
    // Each request makes a link, so the press is held until a second tap has passed; a double tap
    // would otherwise make two.
    await secondTapOver();
  };
  // Without a way this would fall to openAccount, but the button is not drawn then.
  const [submit, isBusy] = useBusyPress(() => (way === "link" ? makeLink() : openAccount()));

  // These returns must stay below all the hooks, since React needs the same hooks in the same
  // order at each render.
  if (memberType === undefined) return <NoPermission />;
  if (table.pageState === 1) return <LoadingView />;
  if (table.pageState === 3) return <RetryView onPress={retry} />;
  // The choice of member type appears only where the operator has set the parameter for it.
  // Handled taps let the button react at the first press while the keyboard is open.
  return (
    <ScrollView testID="opening-form" keyboardShouldPersistTaps="handled">
      {parameters.porxy_create_user_member_type == null ? null : (
        <MemberTypeBox offered={types} chosen={memberType} onChoose={chooseType} />
      )}
      <FormRow label="开户类型：">
        <View style={styles.ways}>
          {offered.map((one) => (
            <RadioOption
              key={one}
              testID={`way-${one}`}
              title={ways[one].title}
              checked={one === way}
              onPress={() => {
                chooseWay(one);
                // The extra fields are hidden for a link, so their text is dropped and they are
                // empty on the way back. The user name is kept.
                if (one === "link") setTyped({});
              }}
            />
          ))}
        </View>
      </FormRow>
      {way === "account" ? (
        <>
          <TypedRow
            testID="field-memberAccount"
            label="用户名："
            placeholder={fields.rule.tip}
            value={memberAccount}
            onChangeText={setMemberAccount}
          />
          {fields.columns.map(({ attributeValue: field, attributeName, message, isMust }) => (
            <TypedRow
              key={field}
              testID={`field-${field}`}
              label={`${attributeName}：`}
              placeholder={`${message ?? ""}${same(isMust, 0) ? "(选填)" : ""}`}
              value={typed[field] ?? ""}
              onChangeText={(text) => setTyped({ ...typed, [field]: text })}
            />
          ))}
        </>
      ) : null}
      <RebateLines
        games={games}
        rates={rates}
        own={own}
        steps={steps}
        onChoose={(rate) => setChosenRates({ ...chosenRates, ...rate })}
      />
      {way ? (
        <View style={styles.bottom}>
          <LoadingButton
            testID="open-account"
            title={ways[way].button}
            loading={isBusy}
            onClick={submit}
          />
        </View>
      ) : null}
    </ScrollView>
  );
}

/**
 * Stands in place of the whole form when the operator lets the agent open no type of account.
 */
const NoPermission = () => (
  <View testID="no-permission" style={styles.refused}>
    <Icon name="lock-closed-outline" size={Screen.width(140)} color="#b3b3b3" />
    <Text style={styles.refusal}>暂无权限,请联系客服!</Text>
  </View>
);

const styles = StyleSheet.create({
  ways: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: Screen.width(24) },
  bottom: { padding: Screen.width(30), paddingTop: Screen.width(50) },
  refused: { flex: 1, alignItems: "center", justifyContent: "center", rowGap: Screen.width(30) },
  refusal: { color: "#666", fontSize: Screen.size(30) },
});
