import type { Answers } from '../../answers.ts';
import { type Outlet, outlets } from './outlets.ts';
import { outletAnswers } from './outletPages.ts';
import { productAnswers } from './products.ts';

const outletRecord = ({ garden, tower, floor, ...facts }: Outlet) => ({
  ...facts,
  gardenId: garden.gardenId,
  gardenName: garden.gardenName,
  buildingName: tower.name,
  regionName: garden.regionName,
  businessAreaName: garden.businessAreaName,
});

export const sharedOfficeAnswers: Answers = {
  ...productAnswers,
  ...outletAnswers,
  'GET /security/website/shareOffice/queryWebsiteByName'({ query }) {
    const { name = '', keyword = name, gardenId, rentalCompanyId } = query;
    return outlets
      .filter(({ websiteName }) => websiteName.includes(keyword))
      .filter((outlet) => !gardenId || outlet.garden.gardenId === gardenId)
      .filter((outlet) => !rentalCompanyId || outlet.rentalCompanyId === rentalCompanyId)
      .map(outletRecord);
  },
};
