import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { isOff } from "@/common/logic/isOn";
import { RT, withMask } from "@/common/overlay/RT";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { usePage } from "@/common/ui/usePage";
import { getGameAccess2 } from "@/domain/games/gameAccess";
import { ApigetListRpBonus, type LowerMember, type RebateRates } from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { ChoiceRow } from "@/shell/ui/FormRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { dispatch } from "@/store";
import { getUserInfo } from "@/store/user/operations";
import { RebateLines } from "../rebates/RebateLines";
import { gameRates, rateLabel, ratesOnOffer, rebateGames } from "../rebates/rebates";
import { accountToChange, changeAccount, presentAccount } from "./presentAccount";

const order = ["lottery", "realman", "elegame", "chess", "sports"] as const;

/** An agent changes the rebates of an account below. */
export function ProxyRpSet({ route }: ScreenProps<"proxyRpSet">) {
  const { userInfo: account, ...params } = route.params ?? {};
  const page = usePage({
    question: account?.memberAccount,
    load: async (name) => {
      const [steps, present] = await Promise.all([
        ApigetListRpBonus(),
        // The list may have been loaded long ago.
        name ? presentAccount(name) : undefined,
        // The agent's own rates are the highest on offer. They may be changed from above.
        dispatch(getUserInfo()).catch(() => undefined),
      ]);
      return { steps: dataOf(steps) ?? [], present };
    },
  });
  return (
    <PageView title="返点设定" pageLoadingState={page.pageState} reloadHandle={page.retry}>
      {account?.memberId == null ? (
        <EmptyText />
      ) : (
        <RebateForm
          account={page.data?.present ?? account}
          steps={page.data?.steps ?? []}
          askRates={page.reload}
          {...params}
        />
      )}
    </PageView>
  );
}

type Params = NonNullable<RouteParams["proxyRpSet"]>;

interface RebateFormProps extends Pick<Params, "updateUserInfo"> {
  account: LowerMember;
  steps: Parameters<typeof rateLabel>[2];
  askRates: () => Promise<unknown>;
}

function RebateForm({ account, steps, askRates, updateUserInfo }: RebateFormProps) {
  const close = useCloseScreen();
  const own = useMember();
  const [chosen, setChosen] = useState<RebateRates>({});
  const [isSaved, setSaved] = useState(false);
  const ratesOf = (one: LowerMember) => ({
    ...gameRates(one),
    returnPointRate: one.returnPointRate,
    ...ratesOnOffer(chosen, own, steps),
  });
  const games = rebateGames(order, getGameAccess2(2)).filter(
    (game) => !isOff(game.isShowProxyRpSetRpSetting),
  );

  const save = async () => {
    // The request carries all rates, and somebody may have changed others since the list was loaded.
    const present = await accountToChange(account.memberAccount);
    if (!present) return;
    const rates = ratesOf(present);
    // Where the table lacks the present lottery rate, another one has to be chosen first.
    const lottery = games.find(({ kind }) => kind === "lottery");
    if (lottery && steps.length > 0 && !rateLabel(lottery, rates, steps)) {
      return RT.toast(`请选择${lottery.abbrName}返点`);
    }
    const change = { memberId: account.memberId, ...rates };
    const answer = await changeAccount(account.memberAccount, change);
    if (!isSuccess(answer)) return askRates();
    RT.toast("修改成功");
    updateUserInfo?.({ ...present, ...change });
    // The button stays shut while the screen slides away.
    setSaved(true);
    close();
  };
  // Whoever could leave before the change goes out would change the rates all the same.
  const [confirm, isBusy] = useBusyPress(() => withMask("修改中···", save));

  return (
    <>
      <ChoiceRow label="用户名：" value={account.memberAccount} />
      <RebateLines
        games={games}
        rates={ratesOf(account)}
        own={own}
        steps={steps}
        onChoose={(rate) => setChosen({ ...chosen, ...rate })}
      />
      <View style={styles.bottom}>
        <LoadingButton
          testID="confirm"
          title="确认修改"
          loading={isBusy || isSaved}
          onClick={confirm}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bottom: { padding: Screen.width(30), paddingTop: Screen.width(50) },
});
