import { cityOr } from '../../../business/listedCity';
import { get } from '../../../core/http/request';
import { queryClient } from '../../../core/queryClient';
import { settings } from '../../../core/settings';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests } from '../../../widgets/filters/places/AreaRequests';
import { unlimited } from '../../../widgets/pickers/choice';
import type { CustomerForm } from '../customerForm';
import { noPlaces } from '../followCustomer';

type Known = Partial<CustomerForm>;
type City = Pick<FilterOption, 'value' | 'label' | 'code'>;

/**
 * The city that has all the wanted regions, since a chat or a plan tells no more than these. Without regions,
 * the city that the source names, or else the home city. Regions and buildings that no single city has are
 * left out, but not because the regions of the named city can't be loaded.
 */
export async function loadCity(source: Known): Promise<Known> {
  const load = (request: ReturnType<typeof AreaRequests.getCityData>) =>
    queryClient.fetchQuery(request).catch(() => []);
  const [own, all] = await Promise.all([
    load(AreaRequests.getCityCompanyData()),
    // Customers also want houses in cities where the broker's company doesn't work.
    load(AreaRequests.getCityData()),
  ]);
  const home = own.find(({ code }) => code === settings.homeCity.code) ?? own[0] ?? cityOr(null);
  const named = namedIn([...own, ...all], source);
  const likely = named ?? home;

  const regions = (source.intentionRegionIds ?? '').split(',').filter((id) => id && id !== unlimited.id);
  if (!regions.length) return inForm(likely);
  if ((await hasAll(regions, likely)) ?? named) return inForm(likely);
  const answers = await Promise.all(all.map((city) => hasAll(regions, city)));
  const city = all[answers.indexOf(true)];
  return city ? inForm(city) : { ...inForm(likely), ...noPlaces };
}

/** The source may give only the id or the name of its city. */
function namedIn(cities: City[], source: Known): City | undefined {
  const { intentionCityId: id, intentionCityCode: code, intentionCityName: label = '' } = source;
  const wanted = id || code || label;
  const city = wanted && cities.find((one) => [one.value, one.code, one.label].includes(wanted));
  return city || (id ? { value: id, code, label } : undefined);
}

/** `undefined` if nobody knows. */
async function hasAll(regions: string[], { value: parentId }: City) {
  const known = await get('/openapi/combo/area/queryRegions', { parentId }).catch(() => undefined);
  return known === undefined ? undefined : regions.every((region) => known?.some(({ id }) => id === region));
}

const inForm = ({ value, code = '', label }: City): Known => ({
  intentionCityId: value,
  intentionCityCode: code,
  intentionCityName: label,
});
