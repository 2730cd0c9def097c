import { settings } from '../core/settings';
import type { Nullable } from '../domain/nullable';

/** A city in the form that filters use. `value` is its id. */
export type City = { value: string; label: string; code: string };
export type CityParam = Nullable<City>;

const { id, name, code } = settings.homeCity;
const home: City = { value: id, label: name, code };

/** The given city, or the brokers' home city if it is incomplete. */
export const cityOr = (city: CityParam | null | undefined): City =>
  city?.value && city.code ? { value: city.value, label: city.label ?? '', code: city.code } : home;
