/*
 * Answers questions about who lets or owns a house: a rental company's brands, its commission for
 * a building, the entry of a new company, and the owner's details of a claimed room. The companies
 * live in office.houses.rentalCompanies, which the save route appends to and the commission route
 * reads. The brands come from the fixed list of outlets instead.
 */
import { type Answers, page, Refusal, withRight } from '../answers.ts';
import { gardens } from '../geography/gardens.ts';
import { described } from '../houses/labels.ts';
import { outlets } from '../houses/shared-offices/outlets.ts';
import { claimedRoom } from '../houses/whose.ts';

/** This company lets houses in one building only, so that its refusal can be tried. */
const LOCAL_COMPANY = '汀步商业管理有限公司';

/**
 * The Map is keyed by brandId, so a brand with several outlets comes out once, under the name of
 * its last outlet.
 */
const brandsOf = (companyId: unknown) => {
  const own = outlets.filter(({ rentalCompanyId }) => rentalCompanyId === String(companyId));
  return [...new Map(own.map(({ brandId, brandName }) => [brandId, brandName]))];
};

export const ownerAnswers: Answers = {
  'GET /security/room/room/selectBrandWithPage': ({ query }) =>
    page(
      brandsOf(query.companyId).map(([id, brandName]) => ({ id, brandName })),
      query,
    ),
  'GET /security/company/rentcompany/getRentalCompanyGarden'({ office, query }) {
    const company = office.houses.rentalCompanies.find(
      (one) => one.rentalCompanyId === query.rentalCompanyId,
    );
    const garden = gardens.find(({ towers }) => towers.some(({ id }) => id === query.buildingId));
    // An unknown company and one without a commission both end here, before the building is looked
    // at. A company just added below has commission '' and so gets null.
    if (!company?.commission) return null;
    // A building that no garden holds leaves garden undefined, which counts as outside too.
    if (company.rentalCompanyName === LOCAL_COMPANY && garden?.gardenName !== '汀步广场')
      throw new Refusal('E0001', '该包租公司不在此楼栋运营，请重新选择');
    return { commissionContent: `${company.commission}，入驻后三十天内结清` };
  },

  'GET /security/room/room/canSaveRentalCompanyForRoom': ({ person }) =>
    person.currentAuthMap.includes('KIV_ROOM_EXPAND_ADD'),
  'POST /security/room/room/saveRentalCompanyForRoom': withRight(
    'KIV_ROOM_EXPAND_ADD',
    ({ office: { houses }, body }) => {
      const rentalCompanyName = body.rentalCompanyName.trim();
      if (!rentalCompanyName) throw new Refusal('E0001', '请输入包租公司');
      if (houses.rentalCompanies.some((company) => company.rentalCompanyName === rentalCompanyName))
        throw new Refusal('E0001', '该包租公司已存在');
      // With three companies in the list, the next gets '604'. The ids stay distinct as long as
      // companies are only appended: a shortened list would hand out an id again.
      const rentalCompanyId = String(601 + houses.rentalCompanies.length);
      houses.rentalCompanies.push({ rentalCompanyId, rentalCompanyName, commission: '' });
      return rentalCompanyId;
    },
  ),

  /** The owner's answers, for the broker who has claimed the house. */
  'GET /security/room/room/getPutRoomCheckDetail'(ask) {
    const room = claimedRoom(ask, ask.query.id);
    const { roomNo, coveredArea, price, unitPrice, commission, claimPerson, phone } = room;
    const { roomContactRelationEnum, roomContactRelationEnumDesc } = described(room);
    // The names shift on the way out: the room's price leaves as totalPrice, and its unitPrice as
    // price.
    return {
      roomNo,
      coveredArea,
      totalPrice: price,
      price: unitPrice,
      propertyFee: '18',
      includeAirConditioningFee: false,
      commission,
      contacts: claimPerson,
      phone,
      identity: roomContactRelationEnum,
      identityDesc: roomContactRelationEnumDesc,
      major: true,
    };
  },
};
