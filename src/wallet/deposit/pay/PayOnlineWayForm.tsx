import { useState } from "react";
import { createdWebSubForm } from "@/common/webpage/pageBuilders";
import { WebPage } from "@/common/webpage/WebPage";
import type { PageFailure } from "@/common/webpage/WebPage.types";
import { PageView } from "@/shell/PageView";
import { forEachOrder, type OrderProps } from "./forEachOrder";

const failureNames = { load: "onError", http: "onHttpError" };

/** The payment service's own page, which the form in the order leads to. */
export const PayOnlineWayForm = forEachOrder<"PayOnlineWayForm">(PaymentPage);

function PaymentPage({ order: { formText = "" } }: OrderProps<"PayOnlineWayForm">) {
  const [failure, setFailure] = useState<PageFailure>();
  const isGiven = formText.trim() !== "";
  return (
    <PageView
      title="完成支付后返回点击“我已付款”"
      content="normal"
      pageLoadingState={isGiven && !failure ? 2 : 3}
      reloadHandle={() => setFailure(undefined)}
      tips={isGiven ? "支付页面加载失败，点击重试" : "支付页面内容为空，点击重试"}
      subTips={
        failure && `${failureNames[failure.kind]} ${failure.code} ${failure.description}`.trim()
      }
    >
      <WebPage source={{ html: createdWebSubForm(formText) }} onError={setFailure} />
    </PageView>
  );
}
