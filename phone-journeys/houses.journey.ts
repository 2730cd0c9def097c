/*
 * Walks a broker through his dealings with houses, such as calling about one, adding one, claiming
 * one, saving a photo and looking at the map. His steps name the words on the screen, while the
 * practice office behind the app supplies facts to compare with, prepares a refusal and logs what
 * was asked. Some tests hold for one system and skip the other.
 */
import { expect } from '@playwright/test';

import { openPhoto } from './savePhoto.ts';
import { test } from './test.ts';

test('finds a house by its price and calls about it', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('价格');
  await broker.types('最低', '100');
  await broker.taps('确定');
  await broker.taps(/平米/);

  await broker.taps('联系房源');
  await broker.taps('业主小号');
  await broker.taps('确认');
  // Comparing with a list of one also proves that the call was not started twice. The number is
  // 170 and eight more digits.
  expect(broker.handset.opened).toEqual([expect.stringMatching(/^tel:170\d{8}$/)]);
});

test('is told nothing if he gives up a call when his iPhone asks him', async ({ broker, phone }) => {
  test.skip(phone.system === 'android');
  const { handset } = broker;
  handset.isWilling = false;
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('联系房源');
  await broker.taps('业主小号');
  await broker.taps('确认');
  await broker.sees('联系房源');
  // This compares once and doesn't wait, so the page has to be back in sight first.
  expect(handset.toasts).toEqual([]);
});

test('goes on with a house that he had begun, and lets the one that is stored at its address again', async ({
  broker,
}) => {
  const chooses = async (row: string, choice: string) => {
    await broker.taps(row);
    await broker.taps(choice);
  };
  // An office in 鹭屿海景大厦 that was let.
  const look = { roomId: '100126', roomRentSaleTypeEnum: 'RENT' } as const;
  // The floor and the room number come from the office's record of that house, so what he enters
  // below leads to the same address.
  const house = await broker.office.asks('/security/room/room/lookRoomNumberAndFloorRecord', look);
  const [{ name: floor }] = house!.floors!;
  await broker.taps('房源');
  await broker.taps('拓房');
  await chooses('产权类型', '个人产权');
  await broker.taps('下一步');
  await broker.taps('楼盘');
  await broker.types('搜索楼盘名称', '鹭屿');
  await broker.taps('鹭屿海景大厦(蛇口)');
  await chooses('楼栋', '1栋');
  await chooses('楼层', floor);
  await broker.taps('返回');

  await broker.taps('拓房');
  // The question names the building, the block and the floor, so it shows that the draft kept his
  // choices.
  await broker.sees(`上次有未保存的房源（鹭屿海景大厦-1栋-${floor}），是否继续填写？`);
  await broker.taps('确定');
  await broker.taps('下一步');
  await broker.types('房号', house!.roomNumber!);
  // The question comes while he is in the next box.
  await broker.taps('建筑面积');
  await broker.sees(/^已存在无效房源/);
  await broker.taps('确定');
  await broker.sees('编辑房源');
  for (let step = 0; step < 3; step++) await broker.taps('下一步');
  await broker.taps('提交');
  await broker.sees('[写字楼-出租]鹭屿海景大厦 1栋');
});

test('reads which house has gone to a colleague', async ({ broker }) => {
  const { office } = broker;
  await broker.opens('ClaimHouse');
  const refusal = { path: '/security/room/claimRoom/claimRoom', status: 'E0001', message: '该房源已被认领' };
  await office.practice('answers', refusal);
  await broker.taps('认领');
  await broker.taps('确认');
  // The log is what tells which house he tapped. Its names are then looked up among the unclaimed
  // ones, so it must still be listed there.
  const asked = await office.lastAsked(refusal.path);
  const free = { claimRoomTypeEnum: 'RENT', claimRoomStatusEnum: 'UNCLAIMED' } as const;
  const { items } = await office.asks('/security/room/claimRoom/pageClaimRoom', free);
  const house = items.find(({ roomId }) => roomId === asked?.body.id)!;
  await broker.sees(new RegExp(`^${house.gardenName}-${house.buildingName}-.*：该房源已被认领$`));
});

test('has a photo once in his album, though he goes back while it is being saved, and taps again', async ({
  broker,
}) => {
  const { office } = broker;
  // An iPhone covers the app until it is saved.
  test.skip(broker.handset.system === 'ios');
  await openPhoto(broker);
  const { fetch } = office;
  const held: (() => void)[] = [];
  office.fetch = async (request) => {
    // Keeps the photo's request waiting until its `goOn` is called, so that saving lasts as long
    // as the test needs. Other requests pass through at once.
    if (request.url.endsWith('1080x800')) await new Promise<void>((goOn) => held.push(goOn));
    return fetch(request);
  };
  await broker.taps('下载');
  await broker.sees('已下载0%，请耐心等待...');
  // First the bar goes, then the photo.
  await broker.pressesBackKey();
  await broker.pressesBackKey();
  await broker.sees('客户管理');

  await openPhoto(broker);
  await broker.taps('下载');
  await broker.sees('已下载0%，请耐心等待...');
  // Two taps but one request: the second tap waits for the first one's photo.
  expect(held).toHaveLength(1);
  held[0]();
  await broker.sees('保存成功');
  await broker.seesNoMore(/^已下载/);
});

test('copies the number of a house', async ({ broker }) => {
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('复制');
  await broker.sees('已复制到剪切板');
  // The number is the house's `roomId` with ZB before it.
  expect(broker.handset.clipboard).toBe('ZB100002');
});

test('moves the map to a district that he taps', async ({ broker }) => {
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  await broker.sees('10公里');
  await broker.taps(/^南山区，/);
  await broker.sees('2公里');
});

test('opens the houses of a building nearby by a second tap', async ({ broker }) => {
  // Androids show the surroundings in a web page.
  test.skip(broker.handset.system === 'android');
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('查看周边地图');
  await broker.sees('楼盘周边');
  await broker.taps(/^启澜软件大厦/);
  // The first tap must leave him on this page; the second one opens the houses.
  await broker.sees('楼盘周边');
  await broker.taps(/^启澜软件大厦/);
  await broker.sees('写字楼出租');
});
