import { createApp } from './app.ts';
import { Refusal } from './answers.ts';
import type { House } from './houses/stock/house.ts';
import { answers, type Office, openOffice } from './office.ts';
import { askAs } from './testing/askAs.ts';

type Broker = Awaited<ReturnType<typeof askAs>>;
type Request = [path: string, fields: object];

const ORDER = '/security/order/order/';
const ROOM = '/security/room/room/';
const NOTE = '/security/room/roomNote/';
const COMPLAINT = '/security/business/complaint/';
const COMMITTEE = '/security/sale/committee/';
const PLAN = '/security/lookRoomPlan/lookRoomPlan/';
const files = { images: [{ imgUrl: 'a.png', committeeImageTypeEnum: 'REVOKE' }] };

/** Records of 13800000001, and who else may read them. */
const records: [name: string, readers: 'colleagues' | 'nobody', shown: Request, change: Request][] = [
  [
    'customer',
    'nobody',
    [`${ORDER}getOrderDetail`, { orderId: '600001' }],
    [
      '/security/followinfo/followinfo/saveOrderFollowInfo',
      { orderId: '600001', orderFollowStatusEnum: 'TALKING', orderRequirementTypeEnum: 'URGENCY' },
    ],
  ],
  [
    'viewing',
    'nobody',
    [`${ORDER}pageBandLook`, { orderId: '600004' }],
    [`${ORDER}cancelBandLook`, { bandLookId: '6000041' }],
  ],
  [
    'report',
    'nobody',
    [`${ORDER}getBandReportById`, { bandReportId: '60001400' }],
    [`${ORDER}cancelBandReport`, { bandReportId: '60001400' }],
  ],
  [
    'plan',
    'nobody',
    [`${PLAN}getLookRoomPlanDetail`, { id: '600014' }],
    [`${PLAN}updateLookRoomPlan`, { planId: '8600014', roomIds: [{ roomId: '100001' }] }],
  ],
  [
    'lead that he has bought',
    'nobody',
    ['/security/portproduct/clueManagement/selectPackageDetail', { id: '4101' }],
    ['/security/clue/clue/saveClueContactRecord', { clueManagementId: '101' }],
  ],
  [
    'visitor',
    'nobody',
    ['/security/visitor/visitor/selectVisitorFollowList', { visitId: '700001' }],
    ['/security/visitor/visitor/saveVisitorFollows', { visitId: '700001', content: '已联系' }],
  ],
  [
    'complaint against him by one of them',
    'colleagues',
    [`${COMPLAINT}getComplaintDetail`, { id: '5041' }],
    [`${COMPLAINT}saveComplaintAppeal`, { complaintId: '5041', remark: '不实' }],
  ],
  [
    'house',
    'colleagues',
    [`${ROOM}getRoomKivDetail`, { roomId: '100317' }],
    [`${ROOM}confirmRoomApplyInValid`, { applyInvalidId: '7100317', operationType: 0 }],
  ],
  [
    'key',
    'colleagues',
    [`${ROOM}getRoomKivDetail`, { roomId: '100010' }],
    [`${ROOM}uploadRoomKey`, { roomId: '100010', keyTypeEnum: 'PASSWORD', keyRemark: '1234' }],
  ],
  [
    'entrustment',
    'colleagues',
    ['/security/room/saleRoom/getRoomEntrust', { id: '101043' }],
    [
      '/security/room/saleRoom/editRoomEntrust',
      {
        newForm: {
          roomNo: '101043',
          entrustPrice: '100',
          entrustStartime: '2026-01-01',
          entrustEndtime: '2026-06-01',
          entrustImages: [{ imgUrl: 'a.png', entrustImageTypeEnum: 'PROPERTY' }],
        },
      },
    ],
  ],
  [
    'sales contract',
    'colleagues',
    [`${COMMITTEE}getSaleCommitteeDetail`, { id: '6100914' }],
    [`${COMMITTEE}saveSaleCommittee`, { roomId: '100914', revoke: true, revokeRemark: '不再出售', ...files }],
  ],
  [
    'proof that a house is real',
    'nobody',
    ['/security/verify/room/getVerifyDetailByRoomId', { id: '100991' }],
    ['/security/verify/room/sendVerifySms', { roomId: '100991' }],
  ],
  [
    'survey',
    'colleagues',
    ['/security/changeinfo/pageAppointChangeInfo', { appointId: '5100038' }],
    ['/security/appoint/appoint/cancelAppoint', { appointId: '5100038', cancelReason: '业主改期' }],
  ],
  [
    'note',
    'colleagues',
    [`${NOTE}getRoomNoteDetail`, { roomNoteId: '1000031001' }],
    [`${NOTE}deleteRoomNoteOfSelf`, { roomNoteId: '1000031001' }],
  ],
  [
    'recorded call',
    'colleagues',
    ['/security/followinfo/followinfo/pageRoomFollowInfo', { roomId: '100009' }],
    ['/security/followinfo/followinfo/changeShareAudio', { id: '100009-10', shareAudio: true }],
  ],
  [
    'house that he has claimed from its owner',
    'nobody',
    [`${ROOM}getPutRoomCheckDetail`, { id: '500001' }],
    ['/security/room/claimRoom/claimRoomDisable', { id: '500001' }],
  ],
];

describe("a broker's own records", () => {
  let owner: Broker, colleague: Broker, assistant: Broker;
  beforeAll(async () => {
    const app = createApp();
    owner = await askAs(app, '13800000001');
    colleague = await askAs(app, '13800000004');
    assistant = await askAs(app, '13800000002');
  });

  it.each(records)('%s: others may not change it, %s may read it', async (_name, readers, shown, change) => {
    const before = (await owner.get(...shown)).result;
    expect(before).toBeTruthy();
    expect((await colleague.get(...shown)).status).toBe(readers === 'colleagues' ? 'C0000' : 'E0007');
    expect((await assistant.get(...shown)).status).toBe('E0007');

    for (const other of [colleague, assistant]) expect((await other.post(...change)).status).toBe('E0007');
    expect((await owner.get(...shown)).result).toEqual(before);
    expect(await owner.post(...change)).toMatchObject({ status: 'C0000' });
  });
});

it('lets companions of a viewing read about its customer, and his leader and partners change things for him', async () => {
  const app = createApp();
  const [leader, companion, partner] = await Promise.all(
    ['13800000001', '13800000004', '13800000006'].map((phone) => askAs(app, phone)),
  );
  const orderId = '600009';
  const { result: viewings } = await companion.get(`${ORDER}pageBandLook`, { orderId });
  const read = [
    companion.get(`${ORDER}getBandReportById`, { bandReportId: '60000900' }),
    companion.get(`${PLAN}getLookRoomPlanDetail`, { id: orderId }),
  ];
  for (const { result } of await Promise.all(read)) expect(result).toBeTruthy();
  const roomIds = [{ roomId: '100001' }];
  const changes: Request[] = [
    [`${ORDER}cancelBandReport`, { bandReportId: '60000900' }],
    [`${ORDER}cancelBandLook`, { bandLookId: viewings.items[0].bandLookId }],
    [`${PLAN}updateLookRoomPlan`, { planId: '8600009', roomIds }],
    [`${PLAN}saveLookRoomPlan`, { orderId, roomIds }],
  ];
  for (const change of changes) expect((await companion.post(...change)).status).toBe('E0007');

  // The customer belongs to a member of his team.
  expect((await leader.post(`${ORDER}cancelBandReport`, { bandReportId: '60010400' })).result).toBe(true);

  const shared = { orderId: '600007' };
  expect((await partner.get(`${ORDER}getOrderDetail`, shared)).result.myEnabledOrder).toBe(true);
  const [{ bandLookId }] = (await partner.get(`${ORDER}pageBandLook`, shared)).result.items;
  expect((await partner.post(`${ORDER}cancelBandLook`, { bandLookId })).result).toBe(true);
});

/** The ids of all records that a request may name. Many paths call theirs `id`. */
function* idsIn({ houses, customers, surveys, notes, complaints, leads, viewings }: Office) {
  const sale = houses.list.find(({ committee, entrust }) => committee && entrust)!;
  const appeal = complaints.list.find((complaint) => complaint.appeal)!.appeal!;
  const deal = customers.list.find(({ orderFollowTypeEnum }) => orderFollowTypeEnum === 'DEAL')!;
  const { orderId } = viewings.list[0];
  const ids = {
    roomId: houses.list.find(({ keyRemark, contacts }) => keyRemark && contacts.length)!.roomId,
    roomNo: sale.roomNo,
    committeeId: sale.committee!.committeeId,
    shareRoomId: houses.products[0].shareRoomId,
    putRoomId: houses.putRooms[0].roomId,
    orderId,
    contractId: `${deal.orderId}1`,
    bandLookId: viewings.list[0].bandLookId,
    bandReportId: viewings.reports[0].bandReportId,
    cooperationGroupId: viewings.groups[0].cooperationGroupId,
    appointId: surveys.appointments.find(({ rejection }) => rejection)!.appointId,
    roomNoteId: notes.list[0].roomNoteId,
    complaintId: complaints.list[0].id,
    appealId: appeal.appealId,
    shareClueId: leads.pool[0].id,
    packageId: leads.packages[0].orderPackageRelationId,
    visitorId: leads.visitors[0].visitorId,
  };
  for (const id of Object.values(ids)) yield { ...ids, id, visitId: ids.visitorId };
  for (const lease of ['RENT', 'SALE']) {
    const isFalse = ({ leaseTypeEnum, roomStatusEnum }: House) =>
      leaseTypeEnum === lease && roomStatusEnum === 'INVALID_DATA';
    const { roomId, roomNo } = houses.list.find(isFalse)!;
    yield { id: roomId, commonId: roomId, roomId, roomNo };
  }
  // Lists in full.
  yield { pageSize: '500' };
  yield { roomStatusEnums: ['INVALID_DATA'], roomStatusEnum: 'INVALID_DATA', pageSize: '500' };
}

/** What a broker may not learn, whatever he asks for. */
const secrets: [who: string, what: string, number: number, secretsIn: (office: Office) => unknown[]][] = [
  [
    'an assistant',
    'houses and customers',
    1,
    ({ houses, customers, leads }) => [
      ...houses.list.flatMap(({ roomNo, contacts }) => [roomNo, ...contacts.map(({ number }) => number)]),
      ...customers.list.flatMap(({ orderNo, contacts }) => [orderNo, ...contacts.map(({ phone }) => phone)]),
      ...[...leads.own, ...leads.pool].map(({ callerNumber }) => callerNumber),
    ],
  ],
  [
    'a photographer',
    'the data pool',
    2,
    ({ houses }) =>
      houses.list
        .filter(({ roomStatusEnum }) => roomStatusEnum === 'INVALID_DATA')
        .map(({ roomNo }) => roomNo),
  ],
  [
    'a broker',
    "the papers of colleagues' owners",
    3,
    ({ houses: { list } }) => [
      ...list
        .filter(({ entrustOperatorId }) => entrustOperatorId !== '1004')
        .flatMap(({ entrust }) => [
          entrust?.ownersCardId,
          entrust?.businessLicense,
          entrust?.roomPropertyNumber,
          entrust?.realEstateNumber,
          ...(entrust?.entrustImages ?? []).map(({ id }) => id),
        ]),
      ...list
        .filter(({ committeeOperatorId }) => committeeOperatorId !== '1004')
        .flatMap(({ committee }) => (committee?.images ?? []).map(({ id }) => id)),
    ],
  ],
];

it.each(secrets)(
  'tells %s nothing about %s, whatever he asks for',
  async (_who, _what, number, secretsIn) => {
    const office = openOffice();
    const person = office.account.persons[number];
    const hidden = new Set(secretsIn(office).filter(Boolean));

    const told = new Set<string>();
    for (const [key, answer] of Object.entries(answers)) {
      if (!key.startsWith('GET /security/')) continue;
      for (const query of idsIn(office)) {
        let result: unknown;
        try {
          result = await answer({ office, person, query, body: {}, headers: {} });
        } catch (error) {
          // Many answers find no record under these ids.
          if (!(error instanceof Refusal || error instanceof TypeError)) throw error;
        }
        const words = JSON.stringify(result ?? '').match(/\w+/g) ?? [];
        if (words.some((word) => hidden.has(word))) told.add(key);
      }
    }
    expect([...told]).toEqual([]);
  },
);
