/**
 * Web pages name another app to Android's browser in an address such as
 * "intent://pay?id=1#Intent;scheme=alipays;S.browser_fallback_url=https%3A%2F%2Fpay.example;end".
 * Only the browser reads it so: the app itself listens to "alipays://pay?id=1".
 */
export function readIntentLink(address: string): { link: string; fallback?: string } {
  const [, target, settings = ""] = /^intent:(.*)#Intent;(.*)$/i.exec(address) ?? [];
  const setting = (name: string): string | undefined => {
    const value = settings.split(";").find((one) => one.startsWith(`${name}=`));
    try {
      return value && decodeURIComponent(value.slice(name.length + 1));
    } catch {
      return undefined;
    }
  };
  const scheme = setting("scheme");
  return {
    link: scheme ? `${scheme}:${target}` : address,
    fallback: setting("S.browser_fallback_url"),
  };
}
