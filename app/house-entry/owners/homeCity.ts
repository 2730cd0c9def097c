import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';

/** The city in which most houses are entered, where the company works there; nothing while nobody answers. */
export async function homeCity() {
  const cities = await get(APIS.queryCitiesForCityCompany).catch(() => null);
  return cities?.find(({ code }) => code === 'SHENZHEN') ?? cities?.[0];
}
