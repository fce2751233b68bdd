/*
 * Shows one transfer from the record in the route's parameters and sends no request, so a status
 * that changes later is not seen here.
 */
import { transRecordStatus } from "@/domain/money/labels";
import type { PlatformTransfer } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useTranslateText } from "@/store/config/read";
import { DetailCard, detailPage } from "../DetailCard";
import { transferTitle } from "./transferTitle";

/** One transfer, as the list has handed it over. */
export function TransferRecordDetail({ route }: ScreenProps<"transferRecordDetail">) {
  const { amount, amountUnit } = useTranslateText();
  // Opened without a record, the screen still renders: each field is then undefined, and the
  // amount line falls back to the unit alone.
  const record = (route.params?.record ?? {}) as Partial<PlatformTransfer>;
  return (
    <PageView title="转账详情">
      <DetailCard
        style={detailPage}
        lines={[
          { label: "订单号", value: record.orderNo, copies: true },
          { label: "类型", value: transferTitle(record) },
          { label: amount.name, value: `${record.amount ?? ""}${amountUnit.name}` },
          { label: "时间", value: record.creationTime },
          { label: "状态", value: transRecordStatus(record.status) },
        ]}
      />
    </PageView>
  );
}
