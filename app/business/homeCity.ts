import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { settings } from '../core/settings';
import { listOf } from '../core/tool/arrays';
import type { CityRecord } from '../domain/replies/places';

/** The brokers' home city. If the company doesn't work there, its first city. */
export const homeCityIn = (cities: readonly CityRecord[]): CityRecord | undefined =>
  cities.find(({ code }) => code === settings.homeCity.code) ?? cities[0];

/** The city with which forms start. If it can't be loaded, the broker has to choose one. */
export const loadHomeCity = () =>
  get(APIS.queryCitiesForCityCompany).then(
    (cities) => homeCityIn(listOf(cities)),
    () => undefined,
  );
