/*
 * Plays proofs and contracts through the routes of the app, with an app of its own for each test.
 * Brokers act by `get` and `post`, the office decides through the practice route `act`, and the
 * outcome is read back from the house, the contract or the newest notification. The tests rely on
 * the houses that the app starts with, so a change to that data can break them.
 */
import { createApp } from '../app.ts';
import { askAs, practice } from '../testing/askAs.ts';

const VERIFY = '/security/verify/room/';

async function open() {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const act = (what: string, fields: object) => practice(app, 'POST', 'act', { what, ...fields });
  const house = async (roomId: string) => {
    // Rooms to let and rooms for sale have different detail routes, and the id tells which to use:
    // 100036 is below the bound and read as a let, 101009 as a sale.
    const lease = Number(roomId) < 100_900 ? 'room/getRoomKivDetail' : 'saleRoom/getSaleRoomKivDetail';
    return (await broker.get(`/security/room/${lease}`, { roomId })).result;
  };
  // Asks for a page of one, so it relies on the list beginning with the latest notification.
  const newest = async () =>
    (await broker.get('/security/notify/notify/pageNotify', { pageSize: 1 })).result.items[0].notifyTypeEnum;
  return { app, broker, act, house, newest };
}

it('proves a house by the code that its contact gets, and by nothing else', async () => {
  const { app, broker, house } = await open();
  const room = { roomId: '100036', roomNo: 'ZB100036', roomRentSaleTypeEnum: 'RENT' };
  expect((await broker.get(`${VERIFY}checkVerifyPhone`, { roomId: '100114' })).message).toMatch('不支持');
  await broker.post(`${VERIFY}sendVerifySms`, room);
  const [{ code }] = await practice(app, 'GET', 'sms');
  expect(code).toMatch(/^\d{5}$/);

  // `00000` has the right form but has to differ from the code that was sent, or this would prove
  // the house.
  const wrong = await broker.post(`${VERIFY}verifyRoomSms`, { ...room, code: '00000' });
  // A wrong code leaves the house waiting, and the code sent before still works afterwards.
  expect([wrong.message, (await house(room.roomId)).verifyStatusEnum]).toEqual(['验证码错误', 'TO_VERIFY']);
  await broker.post(`${VERIFY}verifyRoomSms`, { ...room, code });
  expect(await house(room.roomId)).toMatchObject({ verifyStatusEnum: '', toVerify: false });
});

it('takes one proof for several houses of the same owner, and can ask for more evidence', async () => {
  const { broker, act, house, newest } = await open();
  const { items } = (await broker.get(`${VERIFY}pageVerifyRoomByContact`, { roomId: '100036', type: 'RENT' }))
    .result;
  // The list begins with the house itself; the second entry shares its contact.
  const [roomId, relatedId] = items.map((item: { roomId: string }) => item.roomId);
  expect(roomId).toBe('100036');
  const files = { imageModels: [{ url: 'a.png', fileTypeEnum: 'IMAGE' }], videoModels: [], audioModels: [] };
  const prove = (roomIds: string[]) => broker.post(`${VERIFY}verifyRoomProof`, { roomId, roomIds, ...files });
  // One unfit house, here 100001, refuses the whole proof. The related house must still be waiting
  // afterwards, which shows that nothing is written before all are checked.
  expect((await prove([relatedId, '100001'])).message).toMatch(/关联房源“\S+ .+”/);
  expect((await house(relatedId)).verifyStatusEnum).toBe('TO_VERIFY');
  await prove([relatedId]);
  expect((await house(relatedId)).verifyStatusEnum).toBe('TO_AUDIT');

  // A remark asks for more evidence instead of deciding.
  await act('auditProof', { roomId, remark: '看不清门牌' });
  expect([await newest(), (await house(roomId)).verifyStatusEnum]).toEqual([
    'LACK_OF_EVIDENCE',
    'LACK_OF_EVIDENCE',
  ]);
  const known = (await broker.get(`${VERIFY}getVerifyDetailByRoomId`, { id: roomId })).result;
  expect(known).toMatchObject({ verifyRemark: '看不清门牌', roomVOS: [{ roomId: relatedId }] });
  // Further evidence has to name the proof it adds to, hence the id that was just read.
  const more = { id: known.id, roomId, roomIds: [], ...files };
  expect((await broker.post(`${VERIFY}complaintRoomProof`, more)).result).toBe(true);
  // Without a remark, `passes` falls back to true and the proof is accepted.
  await act('auditProof', { roomId });
  expect([await newest(), (await house(roomId)).verifyStatusEnum]).toEqual(['VERIFY_PASS', '']);
});

it('leaves a contract as it is until its revocation is granted', async () => {
  const { broker, act, house } = await open();
  const roomId = '101009';
  const contract = async () =>
    (await broker.get('/security/sale/committee/getSaleCommitteeDetailByRoomId', { id: roomId })).result;
  const before = await contract();
  const images = [{ imgUrl: 'a.png', committeeImageTypeEnum: 'REVOKE' }];
  const revocation = { roomId, revoke: true, revokeRemark: '业主不再出售', images };
  const path = '/security/sale/committee/saveSaleCommittee';
  expect((await broker.post(path, revocation)).status).toBe('C0000');
  // The first request is still open, so the same one is refused now.
  expect((await broker.post(path, revocation)).message).toMatch('请勿重复提交');
  expect(await contract()).toEqual(before);
  // `passes` is left out and defaults to true, which grants the revocation.
  await act('auditRevocation', { roomId });
  expect([await contract(), (await house(roomId)).havingCommittee]).toEqual([null, false]);
});

it('reads the kind of a file that joins a contract under the name that entrustments use, too', async () => {
  const { broker } = await open();
  const roomId = '101009';
  const contract = async () =>
    (await broker.get('/security/sale/committee/getSaleCommitteeDetailByRoomId', { id: roomId })).result;
  const { images, ...before } = await contract();
  // The form sends days as text, so these take the place of the dates read from the contract.
  const dates = { committeeStarttime: '2026-01-01', committeeEndtime: '2026-06-01' };
  const saveImages = [{ imgUrl: 'new.pdf', entrustImageTypeEnum: 'CONTRACT' }];
  // The new file stands in `images` as well, but the route puts its list together from the stored
  // files, `deleteImages` and `saveImages`.
  const change = { ...before, ...dates, images: [...images, ...saveImages], saveImages, deleteImages: [] };
  expect((await broker.post('/security/sale/committee/editSaleCommittee', change)).status).toBe('C0000');
  const now = (await contract()).images.at(-1);
  // The comparison covers the whole file, so it also fails if `entrustImageTypeEnum` is stored
  // along with the other name.
  expect(now).toEqual({ id: expect.anything(), imgUrl: 'new.pdf', committeeImageTypeEnum: 'CONTRACT' });
});

it("leaves a colleague's entrustment in force when an exclusive one is refused", async () => {
  const { app, broker, act, house } = await open();
  const colleague = await askAs(app, '13800000004');
  const roomId = '100985';
  const { roomNo } = await house(roomId);
  const entrust = async () =>
    (await broker.get('/security/room/saleRoom/getRoomEntrust', { id: roomNo })).result;
  const before = await entrust();
  const dates = { entrustStartime: '2026-01-01', entrustEndtime: '2026-06-01' };
  const exclusive = { ...before, ...dates, exclusiveEntrust: true };
  await colleague.post('/security/room/saleRoom/saveRoomEntrust', exclusive);
  // Days count from midnight in China: 2026-01-01 is stored as 16:00 UTC on 2025-12-31.
  expect(await entrust()).toMatchObject({
    operatorId: '1004',
    entrustStatusEnum: 'TO_AUDIT',
    entrustStartime: Date.parse('2026-01-01T00:00:00+08:00'),
  });
  await act('auditEntrust', { roomId, passes: false });
  // Compares the whole record, so operator, status and dates must all be the colleague's again.
  expect(await entrust()).toEqual(before);
});

it("lets an exclusive entrustment take the place of a colleague's ordinary one, and nothing else of his", async () => {
  const { app, house } = await open();
  const colleague = await askAs(app, '13800000004');
  const roomId = '100985';
  const form = {
    roomNo: roomId,
    entrustPrice: '100',
    entrustStartime: '2026-01-01',
    entrustEndtime: '2026-06-01',
    entrustImages: [{ imgUrl: 'a.png', entrustImageTypeEnum: 'PROPERTY' }],
  };
  const save = (exclusiveEntrust: boolean) =>
    colleague.post('/security/room/saleRoom/saveRoomEntrust', { ...form, exclusiveEntrust });
  const check = { roomId, typeEnum: 'ENTRUST' };
  // The role check is not told which kind of entrustment is meant, so it lets him through. Only
  // saving tells the two apart: the ordinary one is refused, the exclusive one accepted.
  expect((await colleague.get('/security/room/room/roomRoleCheck', check)).status).toBe('C0000');
  expect((await save(false)).status).toBe('E0007');
  expect((await save(true)).status).toBe('C0000');
  expect(await house(roomId)).toMatchObject({ entrustOperatorId: '1004', exclusiveEntrust: true });
});
