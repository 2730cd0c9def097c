import type { OutletListRecord } from '../../../app/domain/houses/outlets.ts';
import { type Answers, type Ask, page, withRight } from '../../answers.ts';
import { picture } from '../../pictures/address.ts';
import { choicesIn, matcher, type Rules } from '../../tables/matching.ts';
import { siteRules } from '../lists/siteRules.ts';
import { type Outlet, outlets } from './outlets.ts';

const rules: Rules<Outlet> = {
  ...siteRules,
  websiteIds: ({ websiteId }, ids) => ids.includes(websiteId),
};
const matches = matcher(rules);

function outletRecord({ office }: Ask, outlet: Outlet): OutletListRecord {
  const { websiteId, websiteName, garden } = outlet;
  const products = office.houses.products.filter((product) => product.outlet === outlet);
  const prices = products
    .flatMap(({ minUnitPrice, maxUnitPrice }) => [minUnitPrice, maxUnitPrice])
    .filter((price) => price !== undefined);
  const seats = products.map((product) => product.productAmount * product.stationAmount);
  return {
    id: websiteId,
    name: websiteName,
    // Nobody has been to every fifth yet.
    imgUrl: Number(websiteId) % 5 ? picture('room', `W${websiteId}`) : null,
    gardenId: garden.gardenId,
    cityCode: garden.cityCode,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
    minUnitPrice: prices.length ? Math.min(...prices) : null,
    maxUnitPrice: prices.length ? Math.max(...prices) : null,
    rentAmount: seats.reduce((sum, amount) => sum + amount, 0) || null,
  };
}

export const outletAnswers: Answers = {
  'GET /security/website/shareOffice/pageKivWebsite': withRight('KIV_ROOM_SELECT', (ask) => {
    const wanted = choicesIn(ask.query);
    const found = page(
      outlets.filter((outlet) => matches(outlet, wanted, ask.person)),
      ask.query,
    );
    return { ...found, items: found.items.map((outlet) => outletRecord(ask, outlet)) };
  }),
};
