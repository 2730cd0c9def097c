/*
 * Searches the practice office for one set of records that fit together, and throws if a search
 * finds no match. Lists are searched by `first`, and some rows are then exchanged for their
 * details. The order, the house with a note and the complaints come first, because later requests
 * need their ids or numbers.
 */
import type { Path } from '../app/domain/replies/replies.ts';
import type { PracticeOffice } from './office.ts';

const ROOM = '/security/room/room';
const SALE = '/security/room/saleRoom';
const ORDER = '/security/order/order';
const COMPLAINT = '/security/business/complaint';

/** Records that have much to show, for the broker who is signed in. */
export async function findRecords({ asks, practice }: PracticeOffice) {
  // The casts switch off the check of paths and fields, and answers are `any`. A mistyped path
  // shows only when it runs.
  const get = (path: string, fields?: object): Promise<any> => asks(path as Path, fields as never);
  /** The first row that fits. */
  async function first(path: string, fields: object = {}, fits: (row: any) => unknown = () => true) {
    // `fields` come last, so a caller can raise the page size, as `surveyed` does with 300.
    // Further pages are not read.
    const { items } = await get(path, { currentPage: 1, pageSize: 50, ...fields });
    const found = items.find(fits);
    // Printing `fits` shows the source of the condition, which tells apart searches of the same
    // path.
    if (!found) throw new Error(`The practice office has no such record: ${path} ${String(fits)}`);
    return found;
  }
  // Takes a row of a list and fetches the details by its `roomId`.
  const houseOf = ({ roomId }: any) => get(`${ROOM}/getRoomKivDetail`, { roomId, imgSize: '750x556' });
  const houseForSaleOf = ({ roomId }: any) => get(`${SALE}/getSaleRoomKivDetail`, { roomId });

  const me = await get('/security/personal/pickPersonInfo');
  // Takes the role first, so that the result can serve as a condition: `isOwn('expandId')` fits
  // rooms whose `expandId` is the id of `me`.
  const isOwn = (role: string) => (room: any) => room[role] === me.id;
  const offices = { roomStatusEnums: ['RENT'], actualUseEnumList: ['BUILDING'] };
  const noted = await first(`${ROOM}/pageRoom`, {}, ({ hasNote }) => hasNote);

  // Needs a plan, a report and a viewing all at once, since those are looked up by its id below.
  // Loosening a condition can make one of these later searches fail.
  const order = await first(
    `${ORDER}/pageOrderKiv`,
    { orderFollowTypeEnum: 'FOLLOWING' },
    (one) =>
      one.myEnabledOrder &&
      one.planStatus &&
      one.bandReportStatusCount &&
      one.bandLookStatusEnum === 'APPOINT_BAND_LOOK',
  );
  const { orderId } = order;
  const viewing = await first(
    `${ORDER}/pageBandLook`,
    { orderId },
    ({ bandLookStatus }) => bandLookStatus === 'APPOINT_BAND_LOOK',
  );
  // The listings for the report are requested for the very rooms of this viewing.
  const roomIds = viewing.bandLookRoomDetailVOS.map(({ roomId }: any) => roomId);

  const { items: complaints } = await get(`${COMPLAINT}/pageComplaintList`, { respondentId: me.id });
  // Promises, not details: the requests start here and are awaited together for `appeal`.
  const details = complaints.map(({ id }: any) => get(`${COMPLAINT}/getComplaintDetail`, { id }));

  // The awaits in this object run one after another, in the order of its fields.
  return {
    me,
    authcode: await get('/security/transaction/getTrizAuthCode', me),
    scanCode: await practice('act', { what: 'showScanCode' }),

    /** The platform's own agents keep up some others of his. */
    house: await houseOf(
      await first(
        `${ROOM}/pageRoom`,
        offices,
        (room) => isOwn('expandId')(room) && room.roomPropertyEnum === 'PERSONAL',
      ),
    ),
    houseForSale: await first(`${SALE}/pageSaleRoom`),
    /** One that he has to prove real, and one that asks him to confirm its survey. */
    unproved: await houseOf(
      await first(`${ROOM}/pageRoom`, {}, (one) => one.toVerify && isOwn('expandId')(one)),
    ),
    surveyed: await first(
      `${ROOM}/pageRoom`,
      { pageSize: 300 },
      (one) => one.confirmAppoint === 'NON_CONFIRM',
    ),
    entrusted: await first(`${SALE}/pageSaleRoom`, {}, isOwn('entrustOperatorId')),
    contracted: await houseForSaleOf(await first(`${SALE}/pageSaleRoom`, {}, isOwn('committeeOperatorId'))),
    noted,
    note: await first(`${ROOM}Note/pageRoomNote`, { roomNo: noted.roomNo }),
    shared: await first('/security/shareRoom/shareOffice/pageQueryShareRoom'),
    outlet: await first('/security/website/shareOffice/pageKivWebsite'),
    appointment: await first('/security/appoint/appoint/pageAppoint', {
      cityId: '1',
      appointDataAuthTypeEnum: 'APPOINT_PERSONAL',
      appointStatusEnum: 'TO_SHOOT',
    }),

    order: await get(`${ORDER}/getOrderDetail`, { orderId }),
    tenant: await first(`${ORDER}/pageOrderKiv`, { orderFollowTypeEnum: 'DEAL' }),
    viewing,
    report: await first(
      `${ORDER}/pageBandReport`,
      { orderId },
      ({ bandReportStatus }) => bandReportStatus === 'APPOINT_BAND_REPORT_LOOK',
    ),
    listings: await get(`${ORDER}/appointBandReport`, { roomIds }),
    plan: await get('/security/lookRoomPlan/lookRoomPlan/getLookRoomPlanDetail', { id: orderId }),

    lead: await first('/security/clue/clue/pageClue'),
    visitor: await first('/security/visitor/visitor/pageVisitor'),
    leadPackage: [await get('/security/portproduct/clueManagement/selectPackageClueManagement')].flat()[0],

    notice: await first('/security/notify/notice/queryHomePageNotice', { type: 'IMPORTANT_NOTICE' }),
    rejection: await first(
      '/security/notify/notify/pageNotify',
      { pageSize: 200 },
      ({ notifyTypeEnum }) => notifyTypeEnum === 'APPOINT_AUDIT_REJECT',
    ),
    complaint: complaints[0],
    appeal: (await Promise.all(details)).find(({ complaintAppeal }) => complaintAppeal).complaintAppeal,
  };
}

/**
 * Follows from what is returned above, so a new field needs no second declaration.
 */
export type Records = Awaited<ReturnType<typeof findRecords>>;
