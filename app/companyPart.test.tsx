/*
 * Runs screens of the app against a `companyPart` that plays the native side and an office that
 * answers requests. The tests send events as the phone would, then look at the calls that reached
 * the phone, the open routes or the props of native views. Answers of the office can be forced or
 * held back, which fixes the order in which things happen.
 */
import { companyPart } from './testing/companyPart';

import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PermissionsAndroid } from 'react-native';

import { emit, listen } from './core/events';
import { httpSetup } from './core/http/client';
import { goBack, navigate, navigationRef, push } from './core/navigation/navigation';
import { greetPhone, signIn } from './core/session/session';
import { storage } from './core/storage/storage';
import { setConfigParams } from './start-up/environment';
import { getPrivacyRemind } from './start-up/firstScreen';
import { checkVersion } from './start-up/versionCheck';
import { practiceOffice } from './testing/practiceOffice';
import { showScreen } from './testing/showScreen';
import { pickPdfs } from './widgets/uploads/picking/pickPdfs';

/**
 * The routes from the lowest to the one in front, so `at(-1)` is what the user sees.
 */
const open = () => navigationRef.getRootState()!.routes;
/**
 * Props of the first native view of this type, or undefined while none is drawn.
 */
const viewOf = (name: string) => screen.container.queryAll(({ type }) => type === name)[0]?.props;

/** A double tap reaches the app as two events: its own buttons have not been touched. */
const doubleTap = (event: string, payload: unknown) =>
  act(async () => {
    // Nothing is awaited between the two, so the second event comes before the app has drawn its
    // answer to the first.
    companyPart.tell(event, payload);
    companyPart.tell(event, payload);
  });

it('signs the phone in at once, although push messages never get their id', async () => {
  const office = practiceOffice();
  setConfigParams();
  httpSetup.initInterceptors();
  const managerSid = await office.sessionOf('13800000001');

  const userInfo = { id: '1001', imeiCode: 'PHONE-1', managerSid, userId: expect.stringMatching(/./) };
  // With this answer held back, signing in has to go on without the id for chats.
  await office.force({ path: '/security/im/userBindIM', isHeld: true });
  await signIn({ managerSid, imeiCode: 'PHONE-1' }, '13800000001', new AbortController().signal);
  // The phone is told twice: first without the chat id, and again with it once the answer is
  // released.
  const withoutChats = { userInfo: { ...userInfo, userId: '' } };
  await waitFor(() => expect(companyPart.lastParam('login')).toMatchObject(withoutChats));
  await office.release();
  await waitFor(() => expect(companyPart.lastParam('login')).toMatchObject({ userInfo }));

  // At the next start it needs no answer of the office. What is opened before would stay empty.
  companyPart.calls.length = 0;
  // The calls are cleared and this answer is held, so a login found below belongs to this start
  // and used only data that was already at hand.
  await office.force({ path: '/security/personal/pickPersonInfo', isHeld: true });
  await storage.save({ key: 'managerSid', data: managerSid });
  await storage.save({ key: 'isPrivacyRemind', data: 'READ' });
  await getPrivacyRemind();
  expect(companyPart.lastParam('login')).toMatchObject({ userInfo });
});

/**
 * The same chat comes once as the bare event and once wrapped in `goToRNPage`. Both have to end on
 * the same screen.
 */
const chat = { id: 7, title: '陈总', imUserId: 8, lastMessage: { id: 9 } };
it.each([
  ['TapImDetailPage', chat],
  ['goToRNPage', { target: 'TapImDetailPage', params: chat }],
])('opens a chat once, and hands it back as it came: %s', async (event, payload) => {
  await showScreen('TabHome');
  // This shows the list of conversations within TabHome, so it adds no route of its own.
  await act(() => companyPart.tell('openImPage'));
  await waitFor(() => expect(viewOf('ConversationListView')).toBeDefined());

  await doubleTap(event, payload);
  await waitFor(() => expect(viewOf('ChatView')).toBeDefined());
  expect(open().map(({ name }) => name)).toEqual(['TabHome', 'MobileChatIos']);
  // The ids are still numbers, and `imAgentId` is all that was added.
  expect(viewOf('ChatView').conversationItem).toEqual({ ...chat, imAgentId: '1001' });
});

it('opens a chat that the phone tells of above another screen, but no second copy of it', async () => {
  await showScreen('TabHome');
  await act(() => navigate('HouseDetails', { roomId: '100001' }));
  const moment = jest.spyOn(Date, 'now');
  // The pairs are [0, 1], [1, 1] and [2, 2]: contact 1 twice, then contact 2.
  for (const [time, imUserId] of [1, 1, 2].entries()) {
    // The mocked clock builds on itself: it shows T, then T + 1000, then T + 3000 ms. Events so
    // far apart are no double tap, so the second one for contact 1 has to be recognised by the
    // contact.
    moment.mockReturnValue(Date.now() + 1000 * time);
    await act(async () => companyPart.tell('TapImDetailPage', { imUserId }));
  }
  moment.mockRestore();
  // Skips TabHome and HouseDetails, which were open before.
  const chats = open().slice(2);
  expect(chats).toMatchObject(
    [1, 2].map((imUserId) => ({ name: 'MobileChatIos', params: { detail: { imUserId } } })),
  );
});

it('tells only the chat of a contact that he became a customer, whether or not it names him', async () => {
  const told = () => companyPart.calls.filter(({ method }) => method === 'convertedToPrivate');
  const chatWith = (imUserId?: number) => ({ detail: { title: '陈总', imUserId } }) as never;
  await showScreen('MobileChatIos', { params: chatWith() });
  // The first chat was opened without an id and learns from this tap that it is with contact 8.
  // The tap also opens a second route.
  await act(() => companyPart.tell('TapCluePrivateButton', { imUserId: 8, callerNumber: [], orderId: 7 }));
  await waitFor(() => expect(open()).toHaveLength(2));
  await act(() => push('MobileChatIos', chatWith(9)));

  const becomes = (imUserId: string) => ({ phones: [], clueId: '7', imUserId });
  // Contact 10 has no open chat. Three events therefore lead to two calls, one from each chat.
  for (const imUserId of ['8', '9', '10']) await act(() => emit('privateSuccess', becomes(imUserId)));
  expect(told().map(({ param }) => param)).toMatchObject([becomes('8'), becomes('9')]);
});

it('sends houses into a chat as the office describes them', async () => {
  const office = await showScreen('MobileChatIos', { params: { detail: { title: '陈总' } } });
  await act(() => navigate('RoomListToImTab'));
  await userEvent.press((await screen.findAllByRole('checkbox'))[0]);
  const path = '/security/im/getRoomDetailByRoomId';
  const send = async (cards: object[]) => {
    await office.force({ path, result: cards });
    await userEvent.press(screen.getByText('发 送(1)'));
  };
  // An empty answer leaves the list of houses open, so the same button can be pressed again.
  await send([]);
  // The request names the chosen house. The card for the second try is built from that id, but as
  // a number, to see that it isn't changed on the way.
  const { roomIds } = (await office.lastQuery(path)) as { roomIds: string[] };
  const card = { extranetId: Number(roomIds[0]), gardenId: 7, video: {} };
  await send([card]);
  // One route is left: the list has closed, and the chat is in front again.
  await waitFor(() => expect(open()).toHaveLength(1));
  // The card arrives with its number ids and its empty `video`, and gains nothing but the lease
  // type.
  expect(companyPart.lastParam('sendIMHouseMessage')).toEqual({
    roomList: [{ ...card, leaseTypeEnum: 'RENT' }],
  });
});

const bought = { orderPackageRelationId: 7 };
// A row holds the event, its payload, the screen that opens and the params it gets. In the second
// and third row numbers become texts: 100001 arrives as '100001', and the id 7 as '7'.
it.each([
  ['TapClueDetailButton', bought, 'BundledCluesDetail', { detail: bought }],
  ['TapClueOrderDetailButton', 100001, 'CustomerDetails', { orderId: '100001' }],
  ['TapCluePrivateButton', { id: 7, imUserId: null }, 'AddAndModifyCustomer', { item: { id: '7' } }],
  ['TapClueComplain', bought, 'ComplainForm', { entrance: 'STALKER' }],
])('opens one screen after a double tap in lead packages: %s', async (event, payload, name, params) => {
  const personInfo = { buyCustomerOrder: true };
  await showScreen('LeadManagement', {
    params: { entrance: 'STALKER', permissionPackge: true, personInfo },
  });
  await doubleTap(event, payload);
  // `toMatchObject` compares the length of an array too, so a second copy of the screen would fail
  // here.
  expect(open()).toMatchObject([{ name: 'LeadManagement' }, { name, params }]);
});

describe('the map of houses', () => {
  const asked = () => viewOf('MapMatchHouseView').mapFilterParams;
  // The tests below act on the map or compare its filter, so they start once the native view has
  // been given one.
  beforeEach(async () => {
    await showScreen('MapIndex', { params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' } });
    await waitFor(() => expect(asked()).toBeTruthy());
  });

  it('opens a building without a city in Shenzhen, and a house once', async () => {
    await act(() => companyPart.tell('TapFindMapGarden', { cityCode: '', gardenId: 3, buildingId: 4 }));
    expect(open().at(-1)).toMatchObject({
      name: 'BuildingDetails',
      params: { cityCode: 'SHENZHEN', gardenId: '3' },
    });
    // Returning to the map closes the building, so the list of routes below starts from the map
    // alone.
    await act(() => navigate('MapIndex'));
    await doubleTap('TapFindMapRoom', { roomId: 100001 });
    expect(open().map(({ name }) => name)).toEqual(['MapIndex', 'HouseDetails']);
  });

  it('is sent to a found place only once', async () => {
    await userEvent.press(screen.getByRole('button', { name: '搜索地点' }));
    await userEvent.paste(await screen.findByPlaceholderText('你想找哪里的房源？'), '南山');
    // The answer to something that he did before he searched.
    await act(() => emit('refreshHouseList'));
    await userEvent.press(await screen.findByText('行政区'));
    await waitFor(() => expect(open()).toHaveLength(1));
    expect(asked()).toMatchObject({ searchParams: { name: '南山区' } });
    // The place is handed over once. The next refresh sets `searchParams` to null, while the map
    // keeps the rest of its filter.
    await act(() => emit('refreshHouseList'));
    expect(asked()).toMatchObject({ searchParams: null });
  });
});

it('reads the PDFs that an Android has picked, and says nothing if the picker was closed', async () => {
  // The permission counts as granted, so no question to the user comes before the picker.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  const toasts: string[] = [];
  listen('globalToastShow', ({ text }) => toasts.push(text));

  // The name holds a space, a percent sign and a hash. In an address without encoding, the hash
  // would cut the path off after '50%', and decoding that lone percent sign would throw.
  companyPart.answer('openPDFPicker', [{ path: '/storage/emulated/0/合同 50%#1.pdf', size: 9 }]);
  const [file] = await pickPdfs({});
  expect(file).toMatchObject({ name: '合同 50%#1.pdf', type: 'application/pdf' });
  expect(new URL((file as { uri: string }).uri).protocol).toBe('file:');
  expect(decodeURIComponent(new URL((file as { uri: string }).uri).pathname)).toMatch(/50%#1\.pdf$/);

  // A closed picker comes back as an error, which has to end in an empty list without a toast.
  companyPart.answer('openPDFPicker', new Error());
  expect(await pickPdfs({})).toEqual([]);
  expect(toasts).toEqual([]);
});

it('asks for a new version again although the phone never said what became of the last', async () => {
  const office = practiceOffice();
  const path = '/api/navigation/queryAppProductNewVersion';
  // Two forced answers, one for each round of the loop.
  await office.force({ path, result: { needUpdate: true, downloadUrl: 'https://a.test/b.apk' }, times: 2 });
  for (const times of [1, 2]) {
    // Not awaited, since the phone doesn't report how the update went. The test watches for the
    // call instead, and the calls add up over both rounds.
    void checkVersion();
    const offered = () => companyPart.calls.filter(({ method }) => method === 'showUpdate');
    await waitFor(() => expect(offered()).toHaveLength(times));
  }
});

it('opens each notification that has started the app once, as soon as the phone is signed in', async () => {
  await showScreen('TabHome');
  const startWith = (orderId: string) => {
    // The details travel as JSON text inside the extras, so they are packed twice.
    const relateInfoDetail = JSON.stringify({ pageType: 'ORDER_DETAIL', orderId });
    companyPart.answer('readOfflineNotification', { extras: { relateInfoDetail } });
  };
  const names = () => open().map(({ name }) => name);
  // Has to be set before the phone is greeted, because the app reads the notification after that.
  startWith('100001');
  await greetPhone();
  await waitFor(() => expect(names()).toEqual(['TabHome', 'CustomerDetails']));

  // The phone tells it again. Then another one starts the app, which Android hasn't unloaded meanwhile.
  await act(() => goBack());
  // A skipped notification leaves no trace on the screen. The test counts the readings and waits
  // for one more before it looks at the routes.
  const asked = () => companyPart.calls.filter(({ method }) => method === 'readOfflineNotification').length;
  const before = asked();
  await act(() => emit('phoneSignedIn'));
  await waitFor(() => expect(asked()).toBe(before + 1));
  expect(names()).toEqual(['TabHome']);
  // Another order makes this a different notification, so it is opened although the last reading
  // was skipped.
  startWith('100002');
  await act(() => emit('phoneSignedIn'));
  await waitFor(() => expect(names()).toEqual(['TabHome', 'CustomerDetails']));

  // Android has closed the window, and one that says the same opens it again.
  await screen.unmount();
  await showScreen('TabHome');
  await waitFor(() => expect(names()).toEqual(['TabHome', 'CustomerDetails']));
});
