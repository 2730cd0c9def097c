import type { HouseForm } from '../houseForm.ts';
import { newHouse } from '../newHouse.ts';

/** An office with every field that is required. */
export const completeHouse: HouseForm = {
  ...newHouse('RENT'),
  roomPropertyRightTypeEnum: 'PERSONAL',
  roomPropertyRightTypeEnumDesc: '个人产权',
  cityId: '1',
  cityCode: 'SHENZHEN',
  gardenId: '1001',
  gardenName: '云澜国际中心',
  buildingId: '10011',
  buildingName: 'A座',
  floors: [{ id: '1001105', name: '5层', more: 5, actualUse: 'BUILDING' }],
  roomNumber: '5099',
  actualUseEnum: 'BUILDING',
  coveredArea: '150',
  minStation: '13',
  maxStation: '19',
  roomDecorationEnum: 'NORMAL',
  price: '15000',
  unitPrice: '100',
  roomPaymentWayEnum: 'ONE',
  roomPaymentMoneyEnum: 'ONE',
  propertyFee: '18',
  roomContactSaveForms: [
    {
      name: '林先生',
      phone: '13912345678',
      roomContactRelationEnum: 'OWNER',
      roomContactRelationEnumDesc: '产权人',
      major: true,
    },
  ],
};
