/*
 * Checks house entry from outside, by posting forms as a broker or a colleague and reading the
 * result back through other requests. Most tests start with `enter`, which saves one complete
 * house and hands out the people and readers that they share; the others take houses that the app
 * already has. Steps within a test build on each other, so their order counts. A status of 'C0000'
 * means success, and the other codes tell the refusals apart.
 */
import { saveFormOf } from '../../app/domain/house-entry/saveForm.ts';
import { houseFrom } from '../../app/domain/house-entry/storedHouse.ts';
import { completeHouse } from '../../app/domain/house-entry/testing/completeHouse.ts';
import { createApp } from '../app.ts';
import { minuteOf } from '../calendar.ts';
import { developers } from '../houses/stock/companies.ts';
import { askAs, practice } from '../testing/askAs.ts';

const room = '/security/room/room/';
const sale = '/security/room/saleRoom/';
const { gardenId, buildingId, floors, roomNumber } = completeHouse;
/**
 * The form of a complete house to let. Tests spread it and override only the fields they are
 * about.
 */
const office = saveFormOf(completeHouse);

/**
 * Enters the house as the broker, whose id is '1001'. The colleague is '1004', and later checks of
 * `expandId` and of key keepers rely on these ids.
 */
async function enter() {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const colleague = await askAs(app, '13800000004');
  const listed = async (query: object) =>
    (await broker.get(`${room}pageRoom`, { gardenIds: [gardenId], ...query })).result.recordCount;
  // Counted before the save, so the check doesn't depend on how many houses the garden already
  // has.
  const before = await listed({ roomStatusEnums: ['RENT'] });
  const roomId = (await broker.post(`${room}saveRoom`, office)).result;
  expect(await listed({ roomStatusEnums: ['RENT'] })).toBe(before + 1);
  // With `edit` the record comes as the form needs it, with plain values; without it, as brokers
  // read it.
  const detail = async (edit = false) =>
    (await broker.get(`${room}getRoomKivDetail`, { roomId, edit })).result;
  return { app, broker, colleague, listed, detail, roomId };
}

it('shows an entered house with texts for brokers, and its form with what was typed', async () => {
  const { detail } = await enter();
  // The price agrees with the area: 150 at 100 each is 15000. An elevator nobody answered for
  // reads as null, not as false. The first contact is the broker himself, the second the owner
  // with his number masked.
  expect(await detail()).toMatchObject({
    roomNumber: '5099',
    coveredArea: 150,
    elevator: null,
    officePattern: null,
    openPattern: null,
    propertyFee: '18元/㎡·月',
    roomRentInfoModel: { price: 15000, unitPrice: 100 },
    roomContactModels: [{ roomContactRelationEnumDesc: '拓房人' }, { phone: '139****5678', major: true }],
  });
  // The unit belongs to the text for readers only. If it came back into the form, the next save
  // would get it as typed input.
  expect((await detail(true)).propertyFee).toBe('18');
});

it('tells whether an address is free, taken, on the other side of the market, or off it', async () => {
  const { broker, colleague, roomId } = await enter();
  // Asks about the entered house's own address, except for what the argument overrides.
  const check = async (address: object) =>
    colleague.post(`${room}checkRoomExist`, { gardenId, buildingId, floors, roomNumber, ...address });
  // A null result means a free address; a text or an id in `result` tells of a house there that
  // doesn't block the request.
  expect((await check({ roomNumber: '5098' })).result).toBeNull();
  expect((await check({ sale: true })).result).toMatch('正在出租');
  expect((await check({})).status).toBe('G2010');
  // Saving has to refuse by itself, as a client may post without checking first.
  expect((await colleague.post(`${room}saveRoom`, office)).status).toBe('G2010');
  await broker.post(`${room}saveRoom`, { ...office, roomNumber: '101-A' });
  // Room numbers are compared without regard to case: '101-a' meets '101-A'.
  expect((await check({ roomNumber: '101-a' })).status).toBe('G2010');

  await broker.post(`${room}editRoomForExpand`, { ...office, roomId, roomStatusEnum: 'RENTED' });
  // Once the house is rented, the check gives its id instead of a refusal, so that whoever asks
  // can bring that same house back.
  expect((await check({})).result).toBe(roomId);
  const revived = await colleague.post(`${room}editRoomForInformation`, { ...office, roomId });
  expect(revived.result).toBe(roomId);
  // Reviving a house makes the one who does it its broker, so `expandId` goes from '1001' to
  // '1004'.
  expect((await colleague.get(`${room}getRoomKivDetail`, { roomId })).result.expandId).toBe('1004');
});

it('leaves the houses of primary agents to them, also off the market', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const query = { roomStatusEnums: ['RENTED'], primaryAgent: true };
  // Takes the first match, so the app must have at least one rented house with a primary agent.
  const [{ roomId }] = (await broker.get(`${room}pageRoom`, query)).result.items;
  const kept = async () => (await broker.get(`${room}getRoomKivDetail`, { roomId })).result;
  const before = await kept();
  const form = { ...office, roomId, roomStatusEnum: 'RENTED' };
  expect((await broker.post(`${room}editRoomForInformation`, form)).status).toBe('E0007');
  // Compares the whole record, to show that the refusal came before anything was changed.
  expect(await kept()).toEqual(before);
});

it('lets a broker maintain every house that he is asked to maintain, also those of the platform', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const query = {
    roomStatusEnums: ['RENT'],
    roomProcessStatusEnum: 'TO_MAINTAIN',
    roomPropertyEnum: 'COMPANY',
  };
  const { items } = (await broker.get(`${room}pageMyMaintain`, query)).result;
  // With an empty list the loop below would pass without checking anything.
  expect(items).not.toHaveLength(0);
  for (const { roomId } of items) {
    // The maintenance form travels inside `newForm`, and here brings neither contacts nor a key.
    const newForm = { ...office, roomId, roomContactSaveForms: [], keyTypeEnum: null };
    // Compares the message rather than the status, so a failure shows the reason for the refusal.
    expect((await broker.post(`${room}editRoomForMaintain`, { newForm })).message).toBe('');
  }
});

it('keeps a number that comes back masked', async () => {
  const { broker, detail, roomId } = await enter();
  // Skips the first contact, which is the broker's own entry.
  const [, owner] = (await detail(true)).roomContactModels;
  // Only the name changes. The contact's id goes back with it, since the known number is found by
  // that id, and the phone is still the masked one.
  const contacts = [{ ...owner, name: '林总' }];
  await broker.post(`${room}editRoomForExpand`, { ...office, roomId, roomContactSaveForms: contacts });
  const call = { roomId, id: owner.contactId, roomContactTypeEnum: 'REAL_NUMBER' };
  const { result } = await broker.post(`${room}saveRoomContactRecord`, call);
  // Asking for the real number shows what is stored. Had the masked text been saved, the number
  // would be lost for good.
  expect(result.virtualNumber).toBe('13912345678');
});

it('asks the broker before his house leaves the market, and takes one request at a time', async () => {
  const { broker, colleague, detail, roomId, listed } = await enter();
  const ask = { roomId, remark: '已签约', roomStatusEnum: 'INFORMATION' };
  expect((await colleague.post(`${room}roomApplyForInvalid`, ask)).result).toBe(true);
  // The first request still stands on the house, and that blocks a second one, whoever asks.
  expect((await colleague.post(`${room}roomApplyForInvalid`, ask)).status).not.toBe('C0000');
  const { items } = (await broker.get('/security/todo/todo/pageTodo', { pageSize: 50 })).result;
  // The to-do refers to the house by `commonId`.
  expect(items).toContainEqual(expect.objectContaining({ commonId: roomId }));

  const { applyInvalidId } = (await detail()).roomApplyInvalidForRoomDetailVO;
  // Counted only now, after the request, so the rise by one comes from the broker's confirmation
  // alone.
  const before = await listed({ roomStatusEnums: ['INFORMATION'] });
  // Operation type 0 agrees that the house has left the market; 1, used in the next test,
  // contradicts it.
  await broker.post(`${room}confirmRoomApplyInValid`, { applyInvalidId, operationType: 0 });
  expect(await listed({ roomStatusEnums: ['INFORMATION'] })).toBe(before + 1);
  // `apply` looks at the house's state before it looks for a standing request, hence this message.
  expect((await colleague.post(`${room}roomApplyForInvalid`, ask)).message).toBe(
    '该房源已转无效，无需再申请',
  );
});

it('tells a broker of the new price of his house, and colleagues what has become of their request to end it', async () => {
  const { app, broker, colleague, detail, roomId } = await enter();
  // Reads the first notification in the list, so each check has to follow directly on the event it
  // is about.
  const heardBy = async (one: typeof broker) =>
    (await one.get('/security/notify/notify/pageNotify', { notifyPageTypeEnum: 'ROOM' })).result.items[0];
  // The unit price stays as it was although it no longer fits: both are kept as typed, and neither
  // is worked out from the other.
  const roomRentSaveForm = { ...office.roomRentSaveForm, price: '12000' };
  await colleague.post(`${room}editRoomForExpand`, { ...office, roomId, roomRentSaveForm });
  const { price, unitPrice } = roomRentSaveForm;
  expect((await detail()).roomRentInfoModel).toMatchObject({
    price: Number(price),
    unitPrice: Number(unitPrice),
  });
  // The edit was the colleague's, and the news goes to the house's broker.
  const told = await heardBy(broker);
  expect(told).toMatchObject({ title: '房源信息变更', relateInfo: expect.stringContaining(roomId) });

  const ask = { roomId, remark: '已签约', roomStatusEnum: 'INFORMATION' };
  // Makes a request and has the broker deny it, which leaves the decision to the office. It can
  // run twice only if the first request is gone by then.
  const contradict = async () => {
    await colleague.post(`${room}roomApplyForInvalid`, ask);
    const { applyInvalidId, applyInvalidCreateTimeDesc } = (await detail()).roomApplyInvalidForRoomDetailVO;
    const { items } = (await broker.get('/security/todo/todo/pageTodo', { pageSize: 50 })).result;
    const { createTime } = items.find(({ commonId }: { commonId: string }) => commonId === roomId);
    // The to-do holds a time and the detail a text, so they are compared to the minute.
    expect(minuteOf(createTime)).toBe(applyInvalidCreateTimeDesc);
    await broker.post(`${room}confirmRoomApplyInValid`, { applyInvalidId, operationType: 1 });
  };
  await contradict();
  // Plays the office's part. `ends: false` turns the request down and the house stays on the
  // market; without it, as below, the request is granted.
  await practice(app, 'POST', 'act', { what: 'auditApplication', roomId, ends: false });
  expect((await heardBy(colleague)).title).toBe('转无效申请未通过');
  await contradict();
  await practice(app, 'POST', 'act', { what: 'auditApplication', roomId });
  expect((await heardBy(colleague)).title).toBe('转无效申请已通过');
  // The house ends in the state that the request named.
  expect((await detail()).roomStatusEnum).toBe('INFORMATION');
});

it('shows nothing of a new house but what was entered', async () => {
  const { broker, detail, roomId } = await enter();
  const follows = await broker.get('/security/followinfo/followinfo/pageRoomFollowInfo', { roomId });
  expect(follows.result.recordCount).toBe(0);
  const roles = (await broker.get(`${room}queryRoomRoleInfo`, { roomId })).result;
  // The one who entered the house is the only one with a role in it, since no key, photos or
  // contracts exist yet.
  expect(roles.map(({ roomRoleTypeEnum }: { roomRoleTypeEnum: string }) => roomRoleTypeEnum)).toEqual([
    'EXPAND',
  ]);
  // A field that nobody filled in is absent, not 0.
  expect((await detail()).insideArea).toBeUndefined();
});

it('leaves alone what the maintenance form and an edit do not ask for', async () => {
  const { broker, detail, roomId } = await enter();
  const more = {
    roomId,
    roomPropertyRightTypeEnum: 'DEVELOPER',
    developerId: developers[0].id,
    remark: '可注册',
  };
  await broker.post(`${room}editRoomForExpand`, { ...office, ...more, usageRate: '70' });
  // Takes `usageRate` out of the form, so that the second save leaves it undefined rather than
  // empty.
  const { usageRate, ...edited } = { ...office, ...more };
  await broker.post(`${room}editRoomForExpand`, edited);
  // The 70 from the first save survives, because a field left out keeps its known value.
  expect(await detail()).toMatchObject({ usageRate: 70 });

  // Drops the remark and the developer and sends no contacts, while the area does change.
  const { remark, developerId, ...kept } = { ...edited, roomContactSaveForms: [], coveredArea: '160' };
  const newForm = { ...kept, usageRate: '80' };
  expect((await broker.post(`${room}editRoomForMaintain`, { newForm })).result).toBe(true);
  expect(await detail()).toMatchObject({
    coveredArea: 160,
    usageRate: 80,
    remark,
    developerName: developers[0].name,
  });
  // The empty list of contacts removed nobody: the broker's own entry and the owner are both still
  // there.
  expect((await detail()).roomContactModels).toHaveLength(2);
});

// Each row has the lease, a closed state, the paths to list, read and edit, and the ending of the
// edit path for open houses. That ending is empty for sales, where the bare path edits an open
// house.
it.each([
  ['RENT', 'RENTED', `${room}pageRoom`, `${room}getRoomKivDetail`, `${room}editRoomFor`, 'Expand'],
  ['SALE', 'SOLD', `${sale}pageSaleRoom`, `${sale}getSaleRoomKivDetail`, `${sale}editSaleRoom`, ''],
])('keeps what the form of a house doesn’t ask for (%s)', async (lease, closed, list, record, edit, open) => {
  const broker = await askAs(createApp(), '13800000001');
  const load = async (query: object) => (await broker.get(record, query)).result;
  // Picks what a save could lose unnoticed: fields that the form for some use or lease lacks, and
  // the key with those who look after the house.
  const seen = async (roomId: string) => {
    const { roomRentInfoModel: terms, ...house } = await load({ roomId });
    const { roomStructureEnum, elevator, water, keyTypeEnum, dutyMaintainerVOS } = house;
    // The defaults make an absent term equal to a null one, so a save may turn one into the other.
    const { saleRoomPriceTypeEnum = null, roomPaymentWayEnum = null } = terms;
    return [
      { saleRoomPriceTypeEnum, roomPaymentWayEnum },
      { roomStructureEnum, elevator, water, keyTypeEnum, dutyMaintainerVOS },
    ];
  };

  for (const use of ['BUILDING', 'SHOP', 'FACTORY'])
    for (const state of [lease, closed]) {
      const query = { actualUseEnumList: [use], roomStatusEnums: [state], pageSize: 20 };
      // Refused saves are skipped below, so this count is needed to show that some houses of each
      // use and state were really tested.
      let saved = 0;
      for (const { roomId } of (await broker.get(list, query)).result.items) {
        const before = await seen(roomId);
        // Goes the whole way round: the record for editing becomes a house, and that the form to
        // post, with nothing changed in between.
        const form = saveFormOf(houseFrom(await load({ roomId, edit: true })));
        // A closed house goes through the request that can revive it: `editRoomForInformation` for
        // rentals, `editSaleRoomForInformation` for sales.
        const act = state === lease ? open : lease === 'SALE' ? 'ForInformation' : 'Information';
        // Some belong to others, or lack a main contact.
        if ((await broker.post(edit + act, form)).status !== 'C0000') continue;
        saved++;
        expect(await seen(roomId)).toEqual(before);
      }
      expect(saved).toBeGreaterThan(0);
    }
});

it('counts the seats again for another area, but not where a broker has typed them', async () => {
  const { broker, detail, roomId } = await enter();
  const seats = async () => {
    const { minStation, maxStation } = await detail();
    return [minStation, maxStation];
  };
  const maintain = (coveredArea: string) =>
    broker.post(`${room}editRoomForMaintain`, { newForm: { ...office, roomId, coveredArea } });
  await maintain('300');
  // Nobody typed any seats, so they follow the area, which went from 150 to 300.
  expect(await seats()).toEqual([25, 38]);
  await broker.post(`${room}editRoomForExpand`, { ...office, roomId, minStation: '8', maxStation: '12' });
  await maintain('160');
  // The area changes once more, but 8 and 12 were typed, so they stay.
  expect(await seats()).toEqual([8, 12]);
});

it('keeps no words that no list offers, and no fields that a form does not have', async () => {
  const { broker, detail, roomId } = await enter();
  const edit = (form: object) => broker.post(`${room}editRoomForExpand`, { ...office, roomId, ...form });
  const terms = { ...office.roomRentSaveForm, roomPaymentWayEnum: 'WHAT' };
  // 'SOLD' is a known word, but it closes a sale. A house to let may only be RENT or in one of the
  // closed states of a rental.
  for (const form of [
    { roomStatusEnum: 'WHAT' },
    { roomStatusEnum: 'SOLD' },
    { roomDecorationEnum: 'WHAT' },
    { roomRentSaveForm: terms },
  ])
    expect(await edit(form)).toMatchObject({ status: 'E0001', message: expect.stringMatching('有误') });

  const before = await detail();
  // Only the brand belongs in this part of the form. The broker's id and the garden's name are
  // smuggled in to show that they aren't copied onto the house.
  const roomShareOfficeForm = { brandName: '栖云', expandId: '1004', gardenName: '别处' };
  expect((await edit({ roomShareOfficeForm })).status).toBe('C0000');
  const { expandId, gardenName } = before;
  expect(await detail()).toMatchObject({ brandName: '栖云', expandId, gardenName });
});

it("leaves a house's state, its key and known contacts to its broker, whoever edits the rest", async () => {
  const { broker, colleague, detail, roomId } = await enter();
  await broker.post(`${room}uploadRoomKey`, { roomId, keyTypeEnum: 'PASSWORD', keyRemark: '1234' });
  const added = { ...office.roomContactSaveForms[0], name: '王女士' };
  // The colleague's form has no key and lacks the known owner. Neither may be taken as a wish to
  // remove them.
  const edited = { ...office, roomId, keyTypeEnum: null, keyRemark: '', roomContactSaveForms: [added] };
  const edit = (form: object) => colleague.post(`${room}editRoomForExpand`, { ...edited, ...form });

  expect((await edit({ roomStatusEnum: 'RENTED' })).status).toBe('E0007');
  // Reviving is for houses off the market. This one is still on it, so the colleague gets the same
  // status as for a taken address.
  expect((await colleague.post(`${room}editRoomForInformation`, edited)).status).toBe('G2010');
  expect((await edit({ coveredArea: '160' })).status).toBe('C0000');
  // The new area and the new contact are accepted. The known owner stays but is no longer the main
  // contact, as the added one is.
  expect(await detail()).toMatchObject({
    coveredArea: 160,
    expandId: '1001',
    keyRemark: '1234',
    roomContactModels: [
      { roomContactRelationEnumDesc: '拓房人' },
      { name: '林先生', major: false },
      { name: '王女士', major: true },
    ],
  });

  await broker.post(`${room}editRoomForExpand`, { ...office, roomId, roomStatusEnum: 'RENTED' });
  // Now that the broker has closed the house, even an ordinary edit by the colleague is refused,
  // so it can't put the house back on the market by its RENT state.
  expect((await edit({})).message).toMatch('不在市场上');
  expect((await detail()).roomStatusEnum).toBe('RENTED');
});

it('knows who keeps the key: whoever brings the first one, until it is gone', async () => {
  const { broker, colleague, detail, roomId } = await enter();
  const keepers = async () =>
    (await detail()).dutyMaintainerVOS.map(({ maintainerId }: { maintainerId: string }) => maintainerId);
  const key = { keyTypeEnum: 'KEY', keyRemark: '前台' };
  const edit = (form: object) => broker.post(`${room}editRoomForExpand`, { ...office, roomId, ...form });

  expect(await keepers()).toEqual([]);
  await edit(key);
  expect(await keepers()).toEqual(['1001']);
  await edit({});
  // The broker's form without a key takes the key away, and its keeper with it.
  expect(await keepers()).toEqual([]);
  await colleague.post(`${room}editRoomForMaintain`, { newForm: { ...office, roomId, ...key } });
  // The key was gone, so the colleague who brings one, here through the maintenance form, becomes
  // the new keeper.
  expect(await keepers()).toEqual(['1004']);
  await edit({ ...key, keyRemark: '物业前台' });
  // A new remark on a key that is already there doesn't make the editor its keeper.
  expect(await keepers()).toEqual(['1004']);
});

it('tells for every house to let whether its owner lets it himself', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const { items } = (await broker.get(`${room}pageRoom`, { pageSize: 1000 })).result;
  // Collects the distinct right types among houses with the given answer; the empty array drops
  // the others.
  const typesOf = (isDirect: boolean) =>
    new Set(items.flatMap((one: any) => (one.directRent === isDirect ? one.roomPropertyRightTypeEnum : [])));
  // The two sets share no type, so for a house to let the right type alone settles `directRent`.
  expect(typesOf(true)).toEqual(new Set(['PERSONAL', 'COMPANY', 'DEVELOPER']));
  expect(typesOf(false)).toEqual(new Set(['RENTAL', 'SHAEWDOFFICE']));
});
