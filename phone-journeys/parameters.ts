/*
 * Turns the records of a practice office into a function that gives, for the name of a route, the
 * parameters to open its screen with. `parametersFrom` waits for the records once and derives two
 * things from them: a table with entries of their own for some routes, and a set of common names
 * for the rest. The function it returns no longer waits, and looks into the table first. An entry
 * replaces the common set as a whole, so it has to name everything its screen needs. Entries share
 * objects with each other and with the records.
 */
import type { Routes } from '../app/routes.ts';
import type { PracticeOffice } from './office.ts';
import { findRecords, type Records } from './records.ts';

/**
 * Both levels are optional: a route may have no entry, and an entry may leave out what its screen
 * declares. A key that is no route fails the type check, but values read from `me`, `house` or
 * `order` are `any` and pass unchecked.
 */
type Parameters = { [Name in keyof Routes]?: Partial<Routes[Name]> };

/** What to open each screen with. */
export async function parametersFrom(office: PracticeOffice) {
  // A record that can't be found rejects here, and then there are no parameters for any route, not
  // even for those that need no record.
  const records = await findRecords(office);
  // Widened to plain strings, because callers hold route names as `string`. `MapSearch`, for
  // example, gets `event`, `leaseTypeEnum` and `actualUseEnum`, and nothing of the usual set.
  const own: Record<string, object | undefined> = parametersOf(records);
  // `usualOf` is a `const` further down, so it exists only once the module has loaded. Calling
  // `parametersFrom` from the top level of this module, above that line, would throw.
  const usual = usualOf(records);
  // Pickers answer on an event.
  return (route: string): object => ({ event: 'answer', ...(own[route] ?? usual) });
}

/** Most details and forms find theirs here. */
const usualOf = ({ me, house, order, shared, appointment, visitor }: Records) => ({
  personInfo: me,
  roomId: house.roomId,
  roomKivDetail: house,
  detail: house,
  detailsItem: house,
  gardenId: house.gardenId,
  cityCode: house.cityCode,
  mapType: 'HOUSE',
  shareRoomId: shared.shareRoomId,
  orderId: order.orderId,
  orderDetail: order,
  appointId: appointment.appointId,
  visitorId: visitor.visitorId,
});

/**
 * Takes the records apart, prepares what several screens have in common, and returns the entries
 * by route. It asks the office for nothing, so whatever an entry needs must already be in
 * `findRecords`.
 */
function parametersOf(records: Records): Parameters {
  const { me, authcode, scanCode, house, order, viewing, plan, notice, leadPackage, outlet } = records;
  const { unproved, entrusted, contracted, noted, note } = records;
  // All from one house, so that ids which an entry combines belong together, as `cityCode` and
  // `buildingId` do for the list of floors.
  const { roomId, leaseTypeEnum, actualUseEnum, gardenId, gardenName, buildingId, cityCode } = house;
  // `findRecords` looked for the viewing, the report and the plan with the id by which it fetched
  // this order. That is why entries may combine them with `orderId`.
  const { orderId } = order;
  const { visitorId } = records.visitor;
  // There is at least one complaint by now, as `findRecords` takes the appeal from the same list
  // and throws if it finds none. The appeal may belong to another complaint than this first one.
  const complaintId = records.complaint.id;

  const kind = { leaseTypeEnum, actualUseEnum };
  // Name and id are those of the house's own garden, so text and filter agree. `as const` keeps
  // the word from widening to `string`, which a route that declares certain words would not
  // accept.
  const search = {
    ...kind,
    searchEnum: 'GARDEN_NAME' as const,
    keyword: gardenName,
    historyKeyword: gardenName,
    gardenIds: [gardenId],
    title: '写字楼租',
  };
  const choices = { title: '装修', url: '/openapi/combo/enums/queryRoomDecorationEnum' } as const;
  const gardens = {
    title: '楼盘',
    url: '/openapi/combo/garden/queryGardensForLocalPerfect',
    type: 'garden',
  } as const;
  /** Finds nothing. */
  const wordSearch = {
    key: ['gardenId'],
    desc: ['gardenName'],
    placeholder: '大厦名/房源编号',
    // Resolves at once whatever was typed, without asking the office, and brings no list. The two
    // functions below therefore have no rows to handle.
    onChange: async () => ({ status: 'C0000' }),
    onPress() {},
    renderListItem: () => null,
  };
  // Some sharing screens take this as it is, while `MakePoster` and `MakePuzzle` spread it and add
  // their pictures.
  const sharing = { sharePageType: 'ROOM', shareData: house, personInfo: me, wechatCard: {} } as const;
  // Written out here, since `findRecords` looks for no chats. `EditRemark` takes the title as the
  // remark to edit.
  const chat = { imUserId: 'S-U-1003', title: '周先生 商铺' };
  // A path that starts with a slash replaces the whole path of `photoUrl` and keeps its host and
  // port, so the film comes from where the photo does. `photoUrl` has to be absolute, or the
  // constructor throws.
  const film = new URL('/files/tour.mp4', me.photoUrl).href;
  // The whole table is built even if a caller wants one route. Where a house has no
  // `appointImageModel`, `?.` leaves `selectPic` undefined; of five pictures, the slice takes the
  // first three.
  return {
    FaceVerification: { status: 'E0082' },
    InvitePage: { authcode },
    ApplicationPage: { authcode },
    InviteCode: {
      teamName: me.orgName,
      parentOrgName: me.parentOrgName,
      userName: me.name,
      teamInvitationCodeUrl: me.photoUrl,
    },
    ScanCodeLogin: scanCode,
    ScanCodeError: { status: 'L2001' },

    SelectMorePage: kind,
    MapSearch: kind,
    HouseSearchPage: { pageType: 'house', title: search.title, params: search },
    BuildingSearchPage: { params: search, narrowing: {} },
    SellHouseDetails: { roomId: records.houseForSale.roomId },
    AddKey: { roomId, roomNo: house.roomNo, roomTypeEnum: 'RENT', pageType: 'add' },
    AddHouse: { roomId, pageType: 'edit', leaseType: 'RENT', title: '编辑房源', isExpander: true },
    CheckboxPickerFloor: {
      title: '楼层',
      url: '/openapi/combo/garden/queryFloorList',
      params: { cityCode, buildingId },
      type: 'floor',
      multiple: true,
    },
    AddContact: { type: 'add', contactData: [], leaseTypeEnum },

    ContractDetais: { orderId: records.tenant.orderId },
    ShareRecommendList: { data2: [outlet] },
    FollowInfo: order,
    SortFom: { orderId, type: 'FOLLOW', title: '转无需求', orderFollowType: 'NO_NEED' },
    AuditCancel: { title: '审核不通过', item: { jsonStr: { orderFollowId: '970001' } }, eventName: 'answer' },
    MessageList: { msgItem: { type: 'ROOM', name: '房源动态' }, eventName: 'refreshMsgMenu' },
    NoticeList: { type: 'IMPORTANT_NOTICE' },
    NoticeDetail: { id: notice.id, result: notice },
    PersonSearch: { orgLongNumber: me.cityCompanyLongNumber },

    Reservation: {
      title: '变更带看',
      type: 'EDIT',
      orderDetail: order,
      bandLookId: viewing.bandLookId,
      guideImg: 'close',
    },
    HouseCheckboxTab: { orderDetail: order, checkedList: [], hasLen: 0 },
    AddAccompany: { title: '带看人', placeholder: '请输入带看人名字' },
    DavurMapSearch: { locations: viewing.bandLookRoomDetailVOS, selectLocation: null },
    ViewingPlan: {
      draft: { ...plan, orderId, planId: plan.id, isNew: false, isChanged: false },
      planDetail: {},
      navigationKey: '',
    },
    ReportFrom: { listings: records.listings, dateTime: '' },
    ExitReport: { orderId, bandReportId: records.report.bandReportId },
    ExitCooperation: {
      type: 'add',
      title: '发起合作',
      orderId,
      orderPersonId: me.id,
      orderPersonName: me.name,
    },
    SelectedOwner: { title: '选择合作人' },

    PosterList: sharing,
    MakePoster: { ...sharing, posterUrls: ['1'], posterIndex: 0 },
    PuzzleList: sharing,
    MultiList: sharing,
    MakePuzzle: { ...sharing, selectPic: house.appointImageModel?.slice(0, 3) },
    EditPuzzle: { title: '拼图', selectPic: house.appointImageModel?.slice(0, 3) },
    Toucha: { uri: me.photoUrl },

    LeadManagement: { personInfo: me, permissionPackge: true },
    TurnInvalid: { item: records.lead },
    BundledCluesDetail: { detail: leadPackage.orderPackageRelationId },
    BundledRuleDetail: {
      detail: { name: '潜客包', title: '潜客包', children: [{ desc: '每条线索只推送给一位经纪人' }] },
    },
    BatchList: { navTitle: '请选择访客', data: { black: false }, personInfo: me },
    SettingTag: { visitorId: [visitorId], single: true, personInfo: me },
    VisitorDetail: { visitorId, orderData: { visitorId }, personInfo: me },

    MobileChatIos: { detail: chat },
    UserProfileViewIos: { detail: chat },
    EditRemark: { remark: chat.title, imUserId: chat.imUserId },

    NoteForm: { roomKivDetail: house, pageType: 'ADD' },
    NoteFormItem: {
      roomId,
      title: '笔记标题',
      type: 'noteTitle',
      size: 30,
      placeholderText: '突出特色、核心亮点',
    },
    NotePreview: { ...kind, noteForm: note },
    NoteExamine: { roomId: noted.roomId, roomNoteId: note.roomNoteId },
    NoteList: { roomKivDetail: noted },
    NoteCheckBoxList: { ...kind, roomKivDetail: noted },
    ReserveForm: { appointData: house, type: 'update' },
    MyUploadFile: { fileType: 'photo', appointData: house, saveData: { ...house, appointVideoModel: {} } },
    AuditDetails: { msgItem: records.rejection },
    ReserveLook: { roomKivDetail: records.surveyed },
    VideoPlayModal: { fileData: [{ accessoryUrl: film }] },
    ReserveCancel: { appointData: records.appointment },

    EntrustForm: { roomKivDetail: entrusted, pageType: 'EDIT' },
    EntrustLook: { roomKivDetail: entrusted },
    CommissionForm: { roomKivDetail: contracted, pageType: 'EDIT' },
    RovekForm: { roomKivDetail: contracted, key: 'answer' },
    ShortLetter: { roomKivDetail: unproved },
    AdduceEvidence: { roomKivDetail: unproved },
    RoomApplyInValidForm: { data: { applyInvalidId: roomId, operationType: 1 }, roomKivDetail: house },

    ComplainForm: { isAddComplain: true },
    ComplainDetail: { id: complaintId },
    ApplicationDetail: records.appeal,
    ApplicationForm: { title: '申诉', complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE', complaintId },
    SelectSurvey: { appointImageModels: house.appointImageModel, appointVideoModels: [] },
    SelectComplainant: { title: '被投诉人', placeholder: '请输入被投诉人名字' },
    SelectClue: { packgeDetail: leadPackage },
    SearchHouse: gardens,

    OutletsDetails: { detailsItem: outlet },
    PosterView: { score: { uri: me.photoUrl, id: '1' } },
    UserSearch: wordSearch,
    RentHouseSearch: wordSearch,
    SellHouseSearch: wordSearch,
    GardenList: { roomRentPageTypeEnum: 'HOUSE' },
    HouseSearch: { pageType: 'HOME' },
    GardenResult: { pick: { gardenId, gardenName, queryComplete: gardenName, pageType: 'HOUSE' } },

    SelectPicker: choices,
    CheckboxPicker: choices,
    CheckBoxSearchGarden: gardens,
    RadioSearchGarden: gardens,
    PhotoLookModal: { fileData: [{ imgUrl: me.photoUrl }], curentIndex: 0 },
    LookPhotoModal: { imageData: [me.photoUrl], curentIndex: 0 },
    VideoLookModal: { fileData: [{ videoUrl: film }], curentIndex: 0 },
    AudioLookModal: { fileData: [{ url: film }], curentIndex: 0 },
    PdfWebView: { url: me.photoUrl },
    previewFileModal: {
      imageData: { all: [{ imgUrl: me.photoUrl }] },
      tabs: [{ id: 'all', name: '全部' }],
      activeTabName: 'all',
      curentIndex: 0,
    },
  };
}
