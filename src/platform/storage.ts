import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { createKeyValueStore } from "./keyValueStore";

export const storage = createKeyValueStore({
  plain: AsyncStorage,
  secure: {
    getItem: (name) => SecureStore.getItemAsync(name),
    setItem: (name, text) => SecureStore.setItemAsync(name, text),
    removeItem: (name) => SecureStore.deleteItemAsync(name),
  },
  secretKeys: ["TOKEN", "USERACCOUNT"],
});
