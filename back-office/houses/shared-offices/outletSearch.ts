/*
 * Suggests outlets, gardens and brands while a keyword is typed, and counts the outlets in each
 * business area of a region. Suggestions are first limited to the asked city, then matched by
 * three different names and returned in one list, where websiteSearchTypeEnum tells the kinds
 * apart.
 */
import type { OutletSearchRecord } from '../../../app/domain/houses/outlets/outlets.ts';
import type { Answers, Fields } from '../../answers.ts';
import { businessAreas, cities } from '../../geography/cities.ts';
import { isPartOf } from '../../tables/matching.ts';
import { outlets } from './outlets.ts';

function suggestions({ keyword = '', cityId }: Fields): OutletSearchRecord[] {
  // A missing or unknown city gives no code, and then outlets of all cities are searched.
  const code = cities.find(({ id }) => id === String(cityId))?.code;
  const isNamed = (name: string) => isPartOf(name, keyword.trim());
  const here = outlets.filter(({ garden }) => !code || garden.cityCode === code);
  // Replaces the whole garden by the four fields that suggestions show, which outlets and gardens
  // have in common.
  const places = here.map((outlet) => {
    const { gardenId, gardenName, regionName, businessAreaName } = outlet.garden;
    return { ...outlet, place: { gardenId, gardenName, regionName, businessAreaName } };
  });
  // Outlets share brands, so the map keeps one entry for each brand id. Gardens need no such step,
  // as each host garden has one outlet.
  const brands = new Map(here.map(({ brandId, brandName }) => [brandId, brandName]));
  return [
    ...places
      .filter(({ websiteName }) => isNamed(websiteName))
      .map(({ websiteId, websiteName, place }) => ({
        ...place,
        id: websiteId,
        name: websiteName,
        websiteSearchTypeEnum: 'WEBSITE',
      })),
    ...places
      .filter(({ place }) => isNamed(place.gardenName))
      .map(({ place }) => ({ ...place, websiteSearchTypeEnum: 'GARDEN' })),
    ...[...brands]
      .filter(([, brandName]) => isNamed(brandName))
      .map(([brandId, brandName]) => ({ brandId, brandName, websiteSearchTypeEnum: 'BRAND' })),
  ];
}

/**
 * Business areas without outlets stay in the answer with an amount of 0.
 */
export const outletSearch: Answers = {
  'GET /security/website/shareOffice/searchKivWebsite': ({ query }) => suggestions(query),
  'GET /security/website/shareOffice/queryBusinessAreaByWebsite': ({ query }) =>
    businessAreas
      .filter(({ regionId }) => regionId === String(query.id))
      .map(({ id, name }) => ({
        id,
        name,
        webSiteAmount: outlets.filter(({ garden }) => garden.businessAreaId === id).length,
      })),
};
