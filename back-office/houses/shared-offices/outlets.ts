/*
 * Makes one outlet for each finished garden that has an office building, and deals out the brands
 * in turn.
 */
import { gardens, shortName } from '../../geography/gardens.ts';
import { rentalCompanies } from '../stock/companies.ts';

const brands = ['栖云办公', '拾光空间', '听潮社区'];

const hosts = gardens.filter(
  ({ opening, towers }) => !opening && towers.some(({ actualUse }) => actualUse === 'BUILDING'),
);

/** Shared offices. Each is in a building of its own and lets several products. */
export const outlets = hosts.map((garden, index) => {
  // Brand, brand id and rental company go round together: the fourth outlet, 804, has the first
  // brand and 851 again.
  const brandName = brands[index % brands.length];
  return {
    websiteId: String(801 + index),
    websiteName: `${brandName}(${shortName(garden)}店)`,
    brandId: String(851 + (index % brands.length)),
    brandName,
    ...rentalCompanies[index % brands.length],
    garden,
    tower: garden.towers[0],
    floor: 3 + ((index * 5) % 18),
  };
});

export type Outlet = (typeof outlets)[number];
