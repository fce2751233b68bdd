import type { PlaywayNode } from "@/net/catalogue";
import { pickerPlace } from "../core/pickerPlace";

/** The official play in view: some of PCDD are played at odds, as credit play is. */
export const officialPlay = pickerPlace<{ get: () => { playwayCurr?: PlaywayNode } }>();
