/*
 * Writes the texts of the PK10 plays, keyed by play code. Plays that differ only in the places
 * they look at share one maker, so a change of wording there reaches all of them.
 */
import type { PlayTexts, PlayTextTable } from "../types";

const texts = (question: string, example: string, help: string): PlayTexts => ({
  question,
  example,
  help,
});

/**
 * In order of finish, since `firstPlaces` takes the first `n`; a larger `n` than 6 would need more
 * names here and more numbers in `cars`.
 */
const places = ["冠军", "亚军", "季军", "第四", "第五", "第六"];

/** 猜前二 to 猜前六. */
function firstPlaces(n: number): PlayTextTable {
  const list = places.slice(0, n).join("、");
  // All different, as a bet can't repeat a number. For 3 places the examples read 03、05、08 when
  // picked and 030508 when typed.
  const cars = ["03", "05", "08", "01", "10", "07"].slice(0, n);
  return {
    [`CQ${n}FS`]: texts(
      "每个名次各选至少1个号码。",
      `依次选${cars.join("、")}，前${n}名依次开出这些号码中奖。`,
      `为${list}各选至少1个号码，每个名次取一个组成一注，同一注中号码不能重复。前${n}名与所选的号码全部一致即中奖。`,
    ),
    [`CQ${n}DS`]: texts(
      `输入${n}个不同的两位号码。`,
      `输入${cars.join("")}，前${n}名依次开出这些号码中奖。`,
      `每注输入${n}个不同的号码，依次为${list}，每个号码写成两位（01至10），中间不加空格。前${n}名与输入的号码全部一致即中奖。`,
    ),
  };
}

const shape = (place: string) =>
  texts(
    "选择至少1项。",
    `选大，${place}开出08中奖。`,
    `${place}的号码符合所选项即中奖，每项为一注。06至10为大，01至05为小；单数为单，双数为双。`,
  );

/**
 * The range in the text follows from two different numbers of 01 to 10: 1 + 2 = 3 up to 9 + 10 =
 * 19.
 */
const sum = (first: string, second: string) =>
  texts(
    "选择两个名次的号码之和。",
    `选05，${first}开出02、${second}开出03中奖。`,
    `把${first}和${second}的号码相加，与所选和值相同即中奖，每个和值为一注。和值从03到19。`,
  );

const duel = (first: string, second: string) =>
  texts(
    "选择龙或虎。",
    `选龙，${first}开出08、${second}开出03中奖。`,
    `比较${first}和${second}的号码：${first}大为龙，${second}大为虎。与所选项一致即中奖，每项为一注。`,
  );

export const pk10Help = (): PlayTextTable => ({
  CGJ: texts(
    "选择至少1个号码。",
    "选08，冠军开出08中奖。",
    "冠军是所选的号码即中奖，每个号码为一注。",
  ),
  ...firstPlaces(2),
  ...firstPlaces(3),
  ...firstPlaces(4),
  ...firstPlaces(5),
  ...firstPlaces(6),
  DWD: texts(
    "在任意名次选择至少1个号码。",
    "第四选08，第四名开出08中奖。",
    "在十个名次中任意选号，每个号码为一注。该名次开出所选的号码即中奖。",
  ),
  GJDXDS: shape("冠军"),
  YJDXDS: shape("亚军"),
  JJDXDS: shape("季军"),
  GYHZ: sum("冠军", "亚军"),
  Z2HZ: sum("第五名", "第六名"),
  H2HZ: sum("第九名", "第十名"),
  GJLH: duel("冠军", "第十名"),
  YJLH: duel("亚军", "第九名"),
  JJLH: duel("季军", "第八名"),
  DSMLH: duel("第四名", "第七名"),
  DWMLH: duel("第五名", "第六名"),
});
