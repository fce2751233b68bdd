import { expect, it } from "vitest";
import { landingPlace } from "./place";

const home = { name: "IndexPage", item: { screen: "IndexPage" } };
const chat = { name: "message", item: { screen: "IM", flag: "message" } };
const my = { name: "My", item: { screen: "My" } };
const usual = {
  tabs: [home, chat, my],
  chatMode: 0 as unknown,
  isOpenIm: "1",
  mayChat: true,
  opensChat: false,
};

it.each([
  ["the home", {}, { tab: "IndexPage", chatPanel: false }],
  ["a site without a home tab", { tabs: [chat, my] }, { tab: "My", chatPanel: false }],
  ["nothing known", { tabs: [], chatMode: 3 }, { tab: undefined, chatPanel: true }],
  ["the chat as start", { chatMode: "2" }, { tab: "message", chatPanel: false }],
  ["the chat tab is hidden", { chatMode: 2, tabs: [home] }, { tab: "IndexPage", chatPanel: false }],
  ["no chat for trial accounts", { chatMode: 2, mayChat: false }, { tab: "IndexPage" }],
  ["no chat while it is closed", { chatMode: 3, isOpenIm: "0" }, { chatPanel: false }],
  ["a new member is greeted in the panel", { opensChat: true }, { chatPanel: true }],
  ["a new member is greeted in the tab", { opensChat: true, chatMode: 1 }, { tab: "message" }],
])("%s", (_, facts, place) => {
  expect(landingPlace({ ...usual, ...facts })).toMatchObject(place);
});
