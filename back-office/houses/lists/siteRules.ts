/*
 * Two tables of tests, each test under the name of the query field that it serves. A rule takes a
 * thing and the wanted value and says whether they fit. The first table needs only a `garden` and
 * the second a name and a time, so anything that has these can be tested.
 */
import type { ExpandQuery, SiteQuery } from '../../../app/domain/houses/houseQueries.ts';
import { withCity } from '../../geography/cities.ts';
import type { Garden } from '../../geography/gardens.ts';
import { isFrom, isUntil, type Rules } from '../../tables/matching.ts';

/** Rules for the place, shared by the lists of houses, shared offices and outlets. */
export const siteRules: Rules<{ garden: Garden }, SiteQuery> = {
  cityCode: ({ garden }, code) => garden.cityCode === code,
  regionIds: ({ garden }, ids) => ids.includes(garden.regionId),
  regionId: ({ garden }, id) => garden.regionId === id,
  /** The region as filters name it. */
  geographyName: ({ garden: { regionName, cityCode } }, name) =>
    [regionName, withCity(regionName, cityCode)].includes(name),
  businessAreaIds: ({ garden }, ids) => ids.includes(garden.businessAreaId),
  businessAreaId: ({ garden }, id) => garden.businessAreaId === id,
  businessAreaName: ({ garden }, name) => garden.businessAreaName === name,
  lineIds: ({ garden }, ids) => garden.lineIds.some((id) => ids.includes(id)),
  lineId: ({ garden }, id) => garden.lineIds.includes(id),
  // The same test as `lineId`, for queries that use this name.
  metroLineId: ({ garden }, id) => garden.lineIds.includes(id),
  metroStationIds: ({ garden }, ids) => garden.metroStationIds.some((id) => ids.includes(id)),
  gardenId: ({ garden }, id) => garden.gardenId === id,
  gardenIds: ({ garden }, ids) => ids.includes(garden.gardenId),
};

export const expandRules: Rules<{ expandName: string; expandTime: number }, ExpandQuery> = {
  // A part of the name is enough, but upper and lower case must agree.
  expandName: ({ expandName }, name) => expandName.includes(name),
  // Start and end are separate rules, so a query can set one and leave the other side open.
  expandStartTime: ({ expandTime }, date) => isFrom(expandTime, date),
  expandEndTime: ({ expandTime }, date) => isUntil(expandTime, date),
};
