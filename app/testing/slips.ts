import type { Answers } from '../../back-office/answers';
import { APIS } from '../core/http/apis';
import { get, insist, post } from '../core/http/request';
import { callsTo } from '../core/native/calls';
import { openPicker } from '../core/navigation/openPicker';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import type { Screens } from '../core/navigation/Screens';
import { checkPermission, guard } from '../core/session/permissions';
import { storage } from '../core/storage/storage';
import { IconFont } from '../core/theme/IconFont';
import { sendBuryingPointAndSave } from '../core/usage';
import type { Complete } from '../domain/replies/replies';
import { useRecord } from '../widgets/details/useRecord';
import { usePages } from '../widgets/lists/usePages';
import { pickOption } from '../widgets/pickers/pickOption';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';

// Mistakes that the type check must find. It fails here if it accepts one of them. This code never runs.

export function usePickerSlips({ route }: ScreenProps<'SelectTeam'>) {
  // @ts-expect-error -- not a picker
  openPicker('Setting', {}, () => {});
  // @ts-expect-error -- a parameter that the picker doesn't know
  openPicker('SelectTeam', { team: '1' }, () => {});
  // @ts-expect-error -- a parameter is missing
  openPicker('SelectPicker', { url: APIS.getRegions }, () => {});
  // @ts-expect-error -- a team has no `name`
  openPicker('SelectTeam', {}, ({ name }) => name);
  // @ts-expect-error -- a team has more fields
  void usePickerAnswer(route.params.event)({ teamId: '1' });
}

export async function replySlips() {
  // @ts-expect-error -- a path that is missing in `domain/replies`
  void get('/security/room/room/pageRooms');
  const { items } = await get(APIS.pageRoom);
  // @ts-expect-error -- the field is called `regionId`
  void get(APIS.pageRoom, { regionID: '1' });
  // @ts-expect-error -- a path that takes no fields
  void get('/security/order/order/canChangeCity', { id: '1' });
  // @ts-expect-error -- the required fields are missing
  void get(APIS.getOrderDetail);
  // @ts-expect-error -- a house has more fields
  void post(APIS.saveRoom, { roomNumber: '101' });
  // @ts-expect-error -- houses have no `title`
  void items.map(({ title }) => title);
  // @ts-expect-error -- answers are read only: sort a copy
  void items.sort();
  // @ts-expect-error -- answers are read only
  items[0].gardenName = '';
  // @ts-expect-error -- callers can't choose the type of an answer
  void get<{ title: string }>(APIS.pageRoom);
  // @ts-expect-error -- a picker can't offer a page of houses
  void pickOption({ url: APIS.pageRoom });
}

export function useFieldSlips() {
  const place = { cityCode: 'SHENZHEN', regionID: '1' };
  // @ts-expect-error -- the field is called `regionId`, also in fields that were put together before
  void get(APIS.pageRoom, place);
  // @ts-expect-error -- the same in a part of them
  usePages({ path: APIS.pageRoom, fields: { pageSize: 10, ...place } });
  const tag = { type: 'CUSTOM', visitIdList: ['1'], highlight: true, tagId: '1' };
  // @ts-expect-error -- the field is called `id`
  void insist('post', APIS.bindVisitorTag, tag);
  const which = { orderId: '1', isEdit: true };
  // @ts-expect-error -- the field is called `edit`, also where there may be nothing to ask for
  useRecord(APIS.getOrderDetail, place.regionID ? which : undefined);
}

export const answerSlips: Answers[] = [
  // @ts-expect-error -- the app reads `balanceSum`
  { 'GET /security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': () => ({ balance: 7 }) },
  // @ts-expect-error -- a path that is missing in `domain/replies`
  { 'GET /security/vcnPersonAccount/getBalance': () => 7 },
  // @ts-expect-error -- the app sends `id`
  { 'GET /security/notify/notice/getHomePageNoticeById': ({ query }) => query.noticeId },
];

// @ts-expect-error -- an entry without the fields of its request
export type LineSlip = Complete<{ '/samples/slow': string[] }>;

type SampleRoutes = { Setting: undefined };
const load = () => () => null;

export const screenSlips = [
  // @ts-expect-error -- a screen without a loader
  { load: {}, swipeBack: [] } satisfies Screens<SampleRoutes>,
  // @ts-expect-error -- a loader without a screen
  { load: { Setting: load, Settings: load }, swipeBack: [] } satisfies Screens<SampleRoutes>,
  // @ts-expect-error -- a swipe-back screen that isn't there
  { load: { Setting: load }, swipeBack: ['Settings'] } satisfies Screens<SampleRoutes>,
];

export function nameSlips() {
  // @ts-expect-error -- the server spells it "SLAE"
  void checkPermission('KIV_SALE_ROOM_CLAIM');
  // @ts-expect-error -- there is no message for a broker who lacks this right
  void guard('KIV_ORDER_ADD', () => {});
  // @ts-expect-error -- the glyph is called "xiala-down"
  IconFont({ name: 'xiala_down' });
  // @ts-expect-error -- the event is called "CLICK_CAROUSEL"
  sendBuryingPointAndSave('HOME_PAGE', 'CAROUSEL', 'CLICK_CAROUSELL');
  // @ts-expect-error -- the phone calls it "previewPDF"
  callsTo({ execute() {} }).fire('previewPdf');
  const { ask, fire } = callsTo({ execute() {} });
  // @ts-expect-error -- the phone reads the file's "url"
  fire('previewPDF', { address: '' });
  // @ts-expect-error -- the phone answers a "code"
  void ask('openScan').then(({ text }) => text);
  // @ts-expect-error -- a misspelt key: the session id would miss secure storage
  void storage.save({ key: 'managerSId', data: '' });
}
