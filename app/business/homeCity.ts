import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { settings } from '../core/settings';
import { listOf } from '../core/tool/arrays';
import type { CityRecord } from '../domain/replies/places';

/** The city in which most brokers work; elsewhere the first one in which the company does. */
export const homeCityIn = (cities: readonly CityRecord[]): CityRecord | undefined =>
  cities.find(({ code }) => code === settings.homeCity.code) ?? cities[0];

/** Where a form begins. Without an answer the broker chooses. */
export const loadHomeCity = () =>
  get(APIS.queryCitiesForCityCompany).then(
    (cities) => homeCityIn(listOf(cities)),
    () => undefined,
  );
