import { beforeEach, describe, expect, it } from "vitest";
import { createKeyValueStore } from "./keyValueStore";

const memory = (entries: Record<string, string> = {}) => {
  const held = new Map(Object.entries(entries));
  return {
    held,
    getItem: async (name: string) => held.get(name) ?? null,
    setItem: async (name: string, text: string) => void held.set(name, text),
    removeItem: async (name: string) => void held.delete(name),
    getAllKeys: async () => [...held.keys()],
  };
};

describe("stored values", () => {
  let plain: ReturnType<typeof memory>;
  let secure: ReturnType<typeof memory>;
  const open = () => createKeyValueStore({ plain, secure, secretKeys: ["TOKEN"] });
  beforeEach(() => {
    plain = memory();
    secure = memory();
  });

  it("gives back what was saved, also after a restart, and each time a record of its own", async () => {
    const storage = open();
    await storage.save({ key: "A", data: { n: 1 } });
    (await storage.load<{ n: number }>({ key: "A" })).n = 2;
    expect(await storage.load({ key: "A" })).toEqual({ n: 1 });
    expect(await open().load({ key: "A" })).toEqual({ n: 1 });
  });

  it("rejects for what was never saved or was removed", async () => {
    const storage = open();
    await expect(storage.load({ key: "A" })).rejects.toThrow();
    await storage.save({ key: "A", data: 1 });
    await storage.removeItem("A");
    await expect(storage.load({ key: "A" })).rejects.toThrow();
    await expect(open().load({ key: "A" })).rejects.toThrow();
  });

  it("removes all entries with an identifier, and only those", async () => {
    await open().save({ key: "ORDER", id: 1, data: 1 });
    const storage = open();
    await storage.save({ key: "ORDER", id: 2, data: 2 });
    await storage.save({ key: "ORDERS", data: 3 });
    await storage.clearMapForKey("ORDER");
    await expect(storage.load({ key: "ORDER", id: 1 })).rejects.toThrow();
    await expect(storage.load({ key: "ORDER", id: 2 })).rejects.toThrow();
    expect([...plain.held.keys()]).toEqual(["ORDERS"]);
  });

  it("keeps secrets apart, and moves one that lay in the open", async () => {
    plain = memory({ TOKEN: '"old"' });
    expect(await open().load({ key: "TOKEN" })).toBe("old");
    expect(plain.held.has("TOKEN")).toBe(false);
    expect(secure.held.get("TOKEN")).toBe('"old"');
    await open().save({ key: "TOKEN", data: "new" });
    expect([...plain.held.values(), ...secure.held.values()]).toEqual(['"new"']);
  });

  it("goes on when the phone refuses to write, and brings no replaced secret back", async () => {
    plain = memory({ TOKEN: '"old"' });
    secure.setItem = async () => {
      throw new Error("The key store is locked");
    };
    const storage = open();
    expect(await storage.load({ key: "TOKEN" })).toBe("old");
    expect(await open().load({ key: "TOKEN" })).toBe("old");
    await storage.save({ key: "TOKEN", data: "new" });
    expect(await storage.load({ key: "TOKEN" })).toBe("new");
    await expect(open().load({ key: "TOKEN" })).rejects.toThrow();
  });

  it("prefers a save that came while the old value was being read", async () => {
    plain = memory({ A: "1" });
    const storage = open();
    const loading = storage.load({ key: "A" });
    await storage.save({ key: "A", data: 2 });
    expect(await loading).toBe(2);
  });
});
