import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';

/** The city in which most houses are entered, where the company works there. Without an answer the broker chooses. */
export async function homeCity() {
  try {
    const cities = await get(APIS.queryCitiesForCityCompany);
    return cities?.find(({ code }) => code === 'SHENZHEN') ?? cities?.[0];
  } catch {
    return undefined;
  }
}
