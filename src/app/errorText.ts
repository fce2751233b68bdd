/** Route parameters that carry payment forms, card data or addresses with a login in them. */
const maskedNames = /^(uri|html|formText|card)$|password|passwd|pwd|token/i;
const mask = "******";

function masked(value: unknown, seen: Set<object>): unknown {
  if (typeof value !== "object" || value === null) return value;
  if (seen.has(value)) throw new TypeError("refers to itself");
  const path = new Set(seen).add(value);
  if (Array.isArray(value)) return value.map((entry) => masked(entry, path));
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      maskedNames.test(name) ? mask : masked(entry, path),
    ]),
  );
}

/** Payment screens: nearly all that they are told is the member's or a receiver's. */
const privateRoutes = /^Pay(Bank|Qrcode|VcWay|OnlineWay)/;

/** The parameters of the screen that failed, as a member may send them to customer service. */
export function paramsText(params: object | null, routeName = ""): string {
  if (!params || Object.keys(params).length === 0 || privateRoutes.test(routeName)) return "";
  try {
    return JSON.stringify(masked(params, new Set()), null, 2);
  } catch {
    try {
      return String(params);
    } catch {
      return "[unserializable]";
    }
  }
}

export function errorMessage(error: unknown): string {
  try {
    return String((error as { message?: unknown } | null)?.message || error);
  } catch {
    return "[unserializable]";
  }
}

const sourceNames = { global: "全局捕获", boundary: "页面边界捕获" };

export function errorPlace(routeName: string, source?: keyof typeof sourceNames): string {
  const place = routeName ? `：${routeName}` : "";
  return `错误页面${place}${source ? `（${sourceNames[source]}）` : ""}`;
}
