import { createdWeb } from "@/common/webpage/pageBuilders";
import { WebPage } from "@/common/webpage/WebPage";
import { PageView } from "@/shell/PageView";
import { useConfig } from "@/store/config/read";
import { virtualCurrencyArticle, virtualCurrencyStyles } from "./virtualCurrency";

/** What virtual currency is, for whoever is about to pay with it. */
export function VirtualCurrencyDoc() {
  const { cdn } = useConfig("site_config");
  return (
    <PageView title="了解虚拟币" content="normal">
      <WebPage
        source={{ html: createdWeb(virtualCurrencyArticle(cdn), virtualCurrencyStyles(cdn)) }}
      />
    </PageView>
  );
}
