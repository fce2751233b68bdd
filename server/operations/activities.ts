/*
 * Answers requests about offers, member activities, prize wheels, sign-in points and red bags. The
 * handlers keep nothing themselves: they read the parameters and call the part of the world that
 * holds the state. Record lists take a common path, in which the member's records are fetched,
 * narrowed by the request's filters, freed of their internal `at` time and finally cut into a
 * page. Filters that the request leaves blank let everything through.
 */
import { type Fields, type Operations, page, text } from "../call";
import { Activities, offerDetail, offers } from "../world/activities";
import { exchangeTypes, Points, pointChanges } from "../world/points";
import { PrizeWheels } from "../world/prizeWheel";
import { RedBags } from "../world/redBags";

/**
 * Both sides go through `text` before they are compared, so a value need not arrive in the same
 * type as the stored one.
 */
const isAsked = (asked: unknown, value: unknown): boolean =>
  text(asked) === "" || text(asked) === text(value);

/** Bounds as texts of the platform's wall clock. */
const isOnDays = ({ startDate, endDate }: Fields, time: string): boolean =>
  time >= text(startDate) && time <= (text(endDate) || "9");

/** Records of the lists, without what only the server needs to know. */
const shown = <T extends { at: number }>(records: T[]) =>
  records.map(({ at: _at, ...record }) => record);

/**
 * Day filters compare times as strings, which works only while the times are written from the
 * largest unit down. The "9" that stands in for a blank endDate sorts after any time that begins
 * with a smaller digit, such as one in the year 2024.
 */
export const activityOperations: Operations = {
  "adminactivity/getAllGroupName": ({ world }) => world.part(Activities).groups.offers,
  "adminactivity/getByPage": ({ world, origin, params }) =>
    page(
      offers(world.now(), origin).filter(
        ({ activityDateType, groupName }) =>
          isAsked(params.activityDateType, activityDateType) &&
          isAsked(params.groupName, groupName),
      ),
      params,
    ),
  "adminactivity/getById": ({ origin, params }) => offerDetail(origin, params.activityId),

  "memberactivity/getAllGroupName": ({ world }) => world.part(Activities).groups.activities,
  "memberactivity/queryPage": ({ world, visitor, origin, params }) => {
    const { groupName, ingCanCompletedType } = params;
    // The list is built for the `visitor`, while the counts and applications below work with the
    // `member`.
    const part = world.part(Activities);
    return page(part.list(visitor, origin, text(groupName), ingCanCompletedType), params);
  },
  "memberactivity/getIngCanCompletedNum": ({ world, member, params }) =>
    world.part(Activities).counts(member, text(params.groupName)),
  "memberactivity/getById": ({ world, origin, params }) =>
    world.part(Activities).detail(origin, params.activityId),
  "memberactivityapply/getApplyStsSum": ({ world, member, params }) =>
    world.part(Activities).sumOf(member, params.activityId),
  "memberactivityapply/apply": ({ world, member, params }) =>
    world.part(Activities).apply(member, params.activityId, text(params.applyContent)),
  "memberactivityapply/queryPage": ({ world, member, params }) => {
    // Anything but an array of states means no filter by state. The entries become numbers because
    // `includes` compares strictly and would not match "1" with 1.
    const states = Array.isArray(params.status) ? params.status.map(Number) : [];
    // A record without an applyTime counts as "", which sorts before any startDate that is not
    // blank, so it drops out as soon as a start is asked for.
    const records = world
      .part(Activities)
      .recordsOf(member)
      .filter(
        ({ status, applyTime = "" }) =>
          (states.length === 0 || states.includes(Number(status))) && isOnDays(params, applyTime),
      );
    // Paging comes last, so that pages are cut from the filtered records and not from the full
    // list.
    return page(shown(records), params);
  },

  "activityInfo/list": ({ world, origin }) => world.part(PrizeWheels).list(origin),
  "activityInfo/info/": ({ world, origin, params }) =>
    world.part(PrizeWheels).info(origin, params.pathId),
  "activityInfo/drawPrize": ({ world, member, params }) =>
    world.part(PrizeWheels).draw(member, params.activityId),
  "activityQuota/getQuotaCount/": ({ world, member, params }) =>
    world.part(PrizeWheels).drawsLeft(member, params.pathId),
  "activityWinningRecord/list": ({ world, member, params }) => {
    // Both time bounds are inclusive, and a missing one leaves its side open. Once the request
    // sends isRewardSent, records whose isDraw is not 1 drop out, whichever value it asks for.
    const records = world
      .part(PrizeWheels)
      .recordsOf(member)
      .filter(
        ({ at, activityId, isRewardSent, isDraw }) =>
          isAsked(params.activityId, activityId) &&
          (params.isRewardSent === undefined ||
            (isDraw === 1 && isAsked(params.isRewardSent, isRewardSent))) &&
          at >= Number(params.startTime ?? 0) &&
          at <= Number(params.endTime ?? Number.POSITIVE_INFINITY),
      );
    // `at` can go only now, because the time filter above still needs it.
    return page(shown(records), params);
  },

  "signIn/memberSignIn": ({ world, member }) => world.part(Points).signIn(member),
  "signIn/getMemberSignInRecord": ({ world, member, params }) =>
    page(
      shown(world.part(Points).signInsOf(member)).filter(({ signDate }) =>
        isOnDays(params, signDate),
      ),
      params,
    ),
  "signIn/getSignInLogcStatisticsData": ({ world, member }) =>
    world.part(Points).statisticsOf(member),
  "signIn/getSignInExchangeConfig": () => exchangeTypes,
  "signIn/getIntegralChangeType": () => pointChanges,
  "signIn/getIntegralBalance": ({ world, member }) => ({
    integralValue: world.part(Points).balanceOf(member),
  }),
  "signIn/getMemberIntegralExchangeRecord": ({ world, member, params }) =>
    page(
      shown(world.part(Points).recordsOf(member)).filter(
        ({ changeType, changeTime }) =>
          isAsked(params.changeType, changeType) && isOnDays(params, changeTime),
      ),
      params,
    ),
  "signIn/exchange": ({ world, member, params }) =>
    world.part(Points).exchange(member, params.integralExchangeId, params.pointAmout),

  "redBag/getInfo": ({ world }) => world.part(RedBags).info(),
  "redBag/getRedBagCount": ({ world, member }) => world.part(RedBags).left(member),
  "redBag/grabRedBag": ({ world, member }) => world.part(RedBags).grab(member),
  "redBag/getNewestRedBagRecord": ({ world, params }) => page(world.part(RedBags).newest(), params),
};
