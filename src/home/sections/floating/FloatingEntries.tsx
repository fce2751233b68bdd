import { HomeCheckInEntry } from "./HomeCheckInEntry";
import { HomeRedBagEntry } from "./HomeRedBagEntry";

/** What floats over most homes, at its usual places. */
export const FloatingEntries = () => (
  <>
    <HomeRedBagEntry />
    <HomeCheckInEntry />
  </>
);
