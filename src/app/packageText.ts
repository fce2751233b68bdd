/** The running script package as members read it out to customer service. */
export function packageText(
  running: { appVersion?: string; label?: string } | null | undefined,
): string {
  return running?.appVersion ? `${running.appVersion}+codepush:${running.label || "-"}` : "";
}
