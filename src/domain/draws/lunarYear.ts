/**
 * Day of the Chinese New Year, in days after 20 January, one base-36 digit for each year from 1900
 * to 2100. The whole calendar would be four hundred kilobytes of script for this one fact.
 */
const newYearDays =
  "buj9rf5od2lath6pe3mcvj8rg4od3lash6pf4mbuj7qg5od2l9sh7pe4nbtj8qg5od1" +
  "kash7qe3mbti8rg5odvk9sh7qf3lbui8rg4nc2k9ti6pe3lbuj8rg5nc2l9sh6oe3mb" +
  "uj8qf4nc2lash6pd3mcuj8qf4nd1k9sg6pe3mbui7qg4nd2k9sh6pe4lati7qg5nc1k";

/** The lunar year of a local day: until the new year's day it is still the year before. */
export function lunarYear(day: Date): number {
  const year = day.getFullYear();
  const code = newYearDays[year - 1900];
  if (!code) return year;
  const newYear = new Date(year, 0, 20 + Number.parseInt(code, 36));
  return day < newYear ? year - 1 : year;
}
