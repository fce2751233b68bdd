/*
 * Draws the operator's logo, fitted whole into a box whose size comes from the configuration.
 */
import { Image } from "expo-image";
import { Screen } from "@/common/ui/Screen";
import { useConfig } from "@/store/config/read";
import { useLogoUrl } from "../siteImages";

/** The operator's logo at the size that the operator gives it in headers. */
export function SiteLogo({ widest = Number.POSITIVE_INFINITY }: { widest?: number }) {
  // Missing, zero or non-numeric sizes become 210 by 60 design units. `widest` can only narrow
  // that: 150 against a configured 300 gives 150.
  const { maxWidthApp, maxHeightApp } = useConfig("app_config").headerLogoConfig;
  return (
    <Image
      source={{ uri: useLogoUrl() }}
      cachePolicy="none"
      contentFit="contain"
      style={{
        maxWidth: "100%",
        width: Screen.width(Math.min(widest, Number(maxWidthApp) || 210)),
        height: Screen.height(Number(maxHeightApp) || 60),
      }}
    />
  );
}
