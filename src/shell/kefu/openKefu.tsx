import { isOn, same } from "@/common/logic/isOn";
import { once } from "@/common/logic/timing";
import { PopView } from "@/common/overlay/PopView";
import { RT, withMask } from "@/common/overlay/RT";
import { isOverlayOpen, type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { GetWebCdn } from "@/net/hostLists";
import { storage } from "@/platform/storage";
import { store } from "@/store";
import { configValue } from "@/store/config/read";
import { openURLasync } from "../links";
import { NavigationUtil } from "../navigation";
import { KefuLinksPopup } from "./KefuLinksPopup";
import { completeLink, getKefuOpenAction, hasOrigin, type KefuLink } from "./kefuLinks";

const noContact = () => RT.toast("暂无客服联系方式");

const parameters = () => store.getState().App.serviceConfig;

/** Completed links, until the system parameters are loaded anew: they may name another host. */
const completedLinks = "KefuWebDomainMap";

const completeByProbe = async (link: string): Promise<string> => {
  try {
    const known = await storage
      .load<Record<string, string>>({ key: completedLinks })
      .catch(() => ({}) as Record<string, string>);
    if (known?.[link]) return known[link];
    const completed = completeLink(link, await GetWebCdn(parameters().official_kefu_url));
    await storage.save({ key: completedLinks, data: { ...known, [link]: completed } });
    return completed;
  } catch {
    return completeLink(link, parameters().web_domain_host);
  }
};

/** Opens one link of the customer service. Further taps meanwhile do nothing. */
export const openKefuLink = once(async (address: unknown): Promise<void> => {
  const link = typeof address === "string" ? address.trim() : "";
  if (!link) return noContact();
  const probes = isOn(configValue("common_config").appKeFuUrlMode) && !hasOrigin(link);
  const uri = probes
    ? await withMask(undefined, () => completeByProbe(link))
    : completeLink(link, parameters().web_domain_host);
  const openInApp = () => NavigationUtil.goPage("WebviewCs", { title: "在线客服", uri });
  if (same(configValue("app_config").openKefuStyle, 0)) {
    await openURLasync(uri, { onOpenFailed: openInApp });
  } else {
    await openInApp();
  }
});

let popup: OverlayKey | undefined;

/** Lets the member choose; a request while the choice is open does nothing. */
export const showKefuLinksPopup = (
  links: KefuLink[],
  onSelect?: (link: KefuLink) => void,
): void => {
  if (popup !== undefined && isOverlayOpen(popup)) return;
  const close = () => ROVirivir.hide(popup);
  const select = (link: KefuLink) => {
    close();
    // The next screen or dialog opens when this one has gone.
    setTimeout(() => onSelect?.(link), 0);
  };
  popup = ROVirivir.show(
    <PopView onTouchOutside={close}>
      <KefuLinksPopup links={links} onSelect={select} onClose={close} />
    </PopView>,
  );
};

/** Every customer-service button of the app: the operator's link, or a choice of links. */
export const openKefuUrl = async (): Promise<void> => {
  const action = getKefuOpenAction(configValue("common_config"));
  switch (action.type) {
    case "empty":
      return noContact();
    case "direct":
      return openKefuLink(action.link.link);
    case "popup":
      return showKefuLinksPopup(action.links, ({ link }) => openKefuLink(link));
    case "legacy":
      return openKefuLink(parameters().official_kefu_url);
  }
};
