/*
 * Shows one change of the balance as a card with order number, kind, amount and time, and the
 * remark beneath. The id from the route is the question that usePage hands to loadChange, which
 * joins the change with the list of kinds to give it a name. The sign of the amount chooses both
 * label and colour, so the figure itself is printed without a minus.
 */
import { amountNumber } from "@/common/logic/money";
import { HintTextBlock } from "@/common/ui/HintTextBlock";
import { usePage } from "@/common/ui/usePage";
import { ApigetAccountDetail, ApigetAccountType } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { configValue, useTranslateText } from "@/store/config/read";
import { DetailCard, detailPage } from "../DetailCard";
import { signColour } from "../signColour";
import { typeOf, withOwnNames } from "./accountTypes";

async function loadChange(accountChangeId: string | number) {
  // Neither request needs the other's answer, so they run side by side; if one rejects, the whole
  // load rejects.
  const [types, change] = await Promise.all([
    ApigetAccountType(),
    ApigetAccountDetail({ accountChangeId }),
  ]);
  const named = withOwnNames(dataOf(types) ?? [], configValue("account_type_config"));
  const detail = dataOf(change);
  return { ...detail, name: typeOf(named, detail?.changeType)?.msg };
}

/** One change of the balance. */
export function BillChangeRecordDetail({ route }: ScreenProps<"BillChangeRecordDetail">) {
  const { amountUnit } = useTranslateText();
  const id = route.params?.accountChangeId;
  const page = usePage({
    question: id ?? "",
    enabled: id !== undefined,
    load: loadChange,
  });
  const change = page.data;
  // A missing amount counts as 0 and, not being above zero, stands under "支出". An amount of -12.5
  // stands there too, written as 12.5.
  const amount = change?.changeAmount ?? 0;
  return (
    <PageView
      title="账变详情"
      pageLoadingState={id === undefined ? 2 : page.pageState}
      reloadHandle={page.retry}
    >
      {change ? (
        <>
          <DetailCard
            style={detailPage}
            lines={[
              { label: "订单号", value: change.changeOrderNo, copies: true },
              { label: "类型", value: change.name },
              {
                label: amountNumber(amount) > 0 ? "收入" : "支出",
                value: `${String(amount).replace(/^-(?=.)/, "")}${amountUnit.name}`,
                colour: signColour(amount),
              },
              { label: "时间", value: change.creationTime },
            ]}
          />
          <HintTextBlock text={`备注：${change.remarks ?? ""}`} />
        </>
      ) : null}
    </PageView>
  );
}
