import { settings } from '../core/settings';
import type { Told } from '../domain/told';

/** A city as filters offer it; its value is the id. */
export type City = { value: string; label: string; code: string };
export type CityParam = Told<City>;

const { id, name, code } = settings.homeCity;
const home: City = { value: id, label: name, code };

/** Whoever opens the list may leave the city to it. */
export const cityOr = (city: CityParam | null | undefined): City =>
  city?.value && city.code ? { value: city.value, label: city.label ?? '', code: city.code } : home;
