import AsyncStorage from "@react-native-async-storage/async-storage";
import { createKeyValueStore } from "./keyValueStore";

/** A browser has no store for secrets; everything lies in the page's own storage. */
export const storage = createKeyValueStore({
  plain: AsyncStorage,
  secure: AsyncStorage,
  secretKeys: [],
});
