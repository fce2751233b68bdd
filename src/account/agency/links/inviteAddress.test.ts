/*
 * Runs inviteAddress through its modes, given as strings or as numbers, and through missing hosts,
 * pages and links.
 */
import { expect, it } from "vitest";
import { inviteAddress } from "./inviteAddress";

/**
 * The second marker proves that what follows it is dropped: "/more" is in no replaced address.
 */
const sent = "https://api.test/#/register?code=A888/#/more";

it.each([
  ["1", sent, "https://web.test", sent],
  ["2", sent, "https://web.test", "https://web.test/#/register?code=A888"],
  [3, sent, "https://web.test", "https://own.test/#/register?code=A888"],
  ["2", sent, "", sent],
  ["2", sent, undefined, sent],
  ["3", "https://api.test/register", "", "https://api.test/register"],
  ["1", null, "", ""],
])("mode %s makes of %s under %s: %s", (showLinkModeApp, url, webHost, address) => {
  const settings = { showLinkModeApp, showLinkDomainApp: "https://own.test" };
  expect(inviteAddress(url, settings, webHost)).toBe(address);
});
