import { useState } from "react";
import { TapShield } from "@/common/overlay/TapShield";
import { useScreenReturn } from "@/common/ui/useScreenReturn";

/** A hasty second tap on what has opened a page of games, as its tab too, would start one of them. */
export function OpeningShield() {
  const [visit, setVisit] = useState(0);
  useScreenReturn(() => setVisit((now) => now + 1));
  return <TapShield key={visit} lasts={500} />;
}
