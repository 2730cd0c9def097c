/*
 * Tables that tell `readForm` how to convert the body sent to each path. It looks up the path in
 * `forms` and walks body and table together: a named field is read as its kind, an unnamed simple
 * value becomes a text, and an unnamed list or record is dropped. The constants above `forms` are
 * shapes that several paths or records share, so a change to one reaches each place that uses it.
 * A path without an entry is read as if its table were empty, while 'any' passes the whole body
 * through unconverted.
 */
import type { Path, Sent } from '../../app/domain/replies/replies.ts';
import type { Form } from './readForm.ts';

/**
 * A flag may come as true or 'true' and is stored as a boolean; '' becomes null, and something
 * like 'yes' refuses the whole request. A number works alike: '1' becomes 1.
 */
const photo = { cover: 'flag', diabled: 'flag', deleteFlag: 'number' } as const;
const contact = { major: 'flag' } as const;
const accessory = { sequence: 'number' } as const;
const floor = { more: 'number' } as const;
/**
 * `[{}]` is a list of records that hold nothing but texts. The empty record still has to be there,
 * since without the name the whole list would be left out.
 */
const files = { imageModels: [{}], videoModels: [{}] } as const;

/**
 * These keep the type they were sent with: 88 stays 88 and '88' stays '88'. Without 'plain' the
 * number would turn into a text. Lists and records are refused.
 */
const card = {
  coveredArea: 'plain',
  minPrice: 'plain',
  maxPrice: 'plain',
  coveredAreaMin: 'plain',
  coveredAreaMax: 'plain',
  unitPrice: 'plain',
} as const;
/**
 * `phrase` has only texts, yet it is named because an unnamed record would be dropped. Inside
 * `message`, `house` is read by the card's own table.
 */
const chatChange = {
  message: { time: 'number', house: card },
  facts: { isBlocked: 'flag' },
  phrase: {},
} as const;

/**
 * `appointVideoModel` is one record, not a list, so a list sent there is refused. If it isn't sent
 * it stays absent, whereas the three lists are filled in as [].
 */
const survey = {
  appointImageModel: [photo],
  appointVideoModel: {},
  save: 'flag',
  addAppointImageLog: [photo],
  removeAppointImageLog: [photo],
} as const;

/**
 * Saving, updating and the status change of a lead share this. A list that wasn't sent arrives as
 * [], so an answer can't tell "left out" from "emptied".
 */
const customer = {
  orderPriceEnum: 'number',
  gardens: [{}],
  orderContactSaveFormList: [contact],
  phoneBrokerNumber: [contact],
  phoneFromBrokerNumber: ['text'],
} as const;

const plan = { roomIds: [{ isOrder: 'flag' }], updateTime: 'number' } as const;

const report = { allRoomDetailVOS: [{}] } as const;
/**
 * Missing lists are filled in at each level: an item {} of `appointBandReportSaveFormList` becomes
 * one with three empty lists. Items of a text list are converted one by one, so roomIds [12, '13']
 * becomes ['12', '13'].
 */
const viewing = {
  roomIds: ['text'],
  bandLookRoomNames: ['text'],
  bandLookOperatorIds: ['text'],
  latitude: 'number',
  longitude: 'number',
  bandLookPeopleForms: [{}],
  appointBandReportSaveFormList: [{ bandReportRoomInfoList: [{}], roomIds: ['text'], roomNames: ['text'] }],
  delRooms: ['text'],
  delBandReport: [{ ...report, roomIds: ['text'] }],
} as const;

/**
 * Also used twice within one request, as `newForm` and `oldForm` of editRoomForMaintain, so both
 * sides are converted alike and can be compared field by field. The two `{}` records are named
 * only to be kept; their simple fields become texts.
 */
const house = {
  floors: [floor],
  includeAirConditioningFee: 'flag',
  shopIndustryTypeEnum: ['text'],
  shopFeaturesTypeEnum: ['text'],
  roomContactSaveForms: [contact],
  operationType: 'number',
  elevator: 'flag',
  water: 'flag',
  transferShop: 'flag',
  smokePipe: 'flag',
  sewagePipe: 'flag',
  division: 'flag',
  fireControl: 'flag',
  factoryElevator: 'flag',
  record: 'flag',
  expandTime: 'number',
  auditTime: 'number',
  roomRentSaveForm: {},
  roomShareOfficeForm: {},
  contactForSave: [contact],
  contactForEdit: [contact],
  contactForDelete: [contact],
} as const;
const application = { images: ['text'], videos: ['text'] } as const;
/**
 * An empty `operationType` becomes null and not 0, although Number('') would give 0, because '' is
 * dealt with before the conversion.
 */
const decision = { operationType: 'number', fileModels: [{}] } as const;
const claim = { claimType: 'number' } as const;

/**
 * Names are matched with their case, so `cardIdData` and `CardIdData` are two lists. Each is
 * filled in as [] on its own, and what is sent under one doesn't show up under the other.
 */
const entrustment = {
  exclusiveEntrust: 'flag',
  entrustImages: [{}],
  propertyData: [{}],
  evaluationData: [{}],
  cardIdData: [{}],
  checkRecordData: [{}],
  powerContractData: [{}],
  CardIdData: [{}],
} as const;
/**
 * editSaleCommittee spreads this and adds two lists of its own, so a field added here is taken
 * there too.
 */
const committee = { reasonTypeEnumList: ['text'], images: [{}], revoke: 'flag' } as const;
const proof = { ...files, roomIds: ['text'], audioModels: [{}] } as const;

/**
 * What the office takes under each path, beside texts. The compiler compares it with what the app sends, and an
 * answer can't read a list that isn't named here.
 */
export const forms = {
  '/chat/exchange': { changes: [chatChange] },
  '/security/im/IdTransForm': { roomIds: ['text'] },

  '/security/advice/saveAdvice': { images: ['text'] },
  '/security/my/invitationRegister/createQrCode': { promotion: 'flag' },
  '/security/order/order/changeOrderTakeStatus': { status: 'flag' },
  '/security/business/advertisement/queryAdvertisement': { isEffect: 'flag' },
  '/security/appoint/buriedpoint/insertDataBuryingAllDetailPoint': { attributeValue: 'any' },
  '/security/appoint/buriedpoint/insertDataBuryingDetailPoint': {
    pageStop: 'flag',
    buriedpointDetailFormList: [{ attributeValue: 'any' }],
  },

  '/security/business/complaint/saveComplaint': {
    ...files,
    complaintAppointImageModels: [photo],
    complaintAppointVideoModels: [{}],
    appointImageModels: [photo],
    appointVideoModels: [{}],
  },
  '/security/business/complaint/complaintSupplement': files,
  '/security/business/complaint/saveComplaintAppeal': files,
  '/security/business/complaint/complaintAppealSupplement': files,

  '/security/order/order/saveOrder': customer,
  '/security/order/order/saveOrderForAutomaticAllocate': customer,
  '/security/order/order/updateOrder': customer,
  '/security/clue/clue/changeClueStatus': customer,
  '/security/order/order/changeOrderFollowType': { accessoryList: [accessory] },
  '/security/order/order/rejectOrder': { imgUrl: ['text'], accessoryList: [accessory] },
  '/security/visitor/visitor/addBlackList': { ids: ['text'] },
  '/security/visitor/visitor/deleteBlackList': { ids: ['text'] },
  '/security/visitor/visitor/bindVisitorTag': { visitIdList: ['text'], highlight: 'flag' },

  '/security/lookRoomPlan/lookRoomPlan/saveLookRoomPlan': plan,
  '/security/lookRoomPlan/lookRoomPlan/updateLookRoomPlan': plan,
  '/security/order/order/appointBandLook': viewing,
  '/security/order/order/updateBandLook': viewing,
  '/security/order/order/completeBandLook': viewing,
  '/security/order/order/cancelBandLook': {
    bandLookTime: 'plain',
    roomIds: ['text'],
    bandRoomNames: ['text'],
  },
  '/security/order/order/editBandReport': { roomNames: ['text'] },
  '/security/order/order/cancelBandReport': report,
  '/security/order/order/addCooperationGroup': { cooperatorList: [{ disabled: 'flag' }] },
  '/security/order/order/cooperationAcceptOrReject': { operation: 'flag' },

  '/security/upload/file': 'any',
  '/security/upload/image': 'any',
  '/security/upload/imageSafe': 'any',
  '/security/upload/video': 'any',
  '/security/person/faceVerify/uploadImage': 'any',

  // Filters. Nothing keeps them, and `choicesIn` reads them as it reads those of a query.
  '/security/room/room/getRoomStatusCount': 'any',
  '/security/room/room/queryMapRoom': 'any',

  '/security/room/room/checkRoomExist': { floors: [floor], sale: 'flag' },
  '/security/room/room/getRoomActualUse': { floors: [floor] },
  '/security/room/room/saveRoom': house,
  '/security/room/room/editRoomForExpand': house,
  '/security/room/room/editRoomForInformation': house,
  '/security/room/room/editRoomForMaintain': { newForm: house, oldForm: house },
  '/security/room/saleRoom/saveSaleRoom': house,
  '/security/room/saleRoom/editSaleRoom': house,
  '/security/room/saleRoom/editSaleRoomForInformation': house,
  '/security/room/room/roomApplyForInvalid': application,
  '/security/room/saleRoom/roomApplyForInvalid': application,
  '/security/room/room/confirmRoomApplyInValid': decision,
  '/security/room/saleRoom/confirmRoomApplyInValid': decision,
  '/security/room/room/claimRoom': claim,
  '/security/room/saleRoom/claimRoom': claim,
  '/security/room/room/claimPutRoom': claim,
  '/security/room/room/saveRoomContactRecord': { validStatus: 'flag' },
  '/security/room/room/updateGoodRoomStatusByRoomId': { isGoodRoom: 'number' },
  '/security/room/roomNote/auditRoomNote': { updateTime: 'number' },
  '/security/followinfo/followinfo/changeShareAudio': { shareAudio: 'flag', hasShareRoom: 'flag' },

  '/security/appoint/saveAppointImg': survey,
  '/security/appoint/saveAppointImgForPhotographer': survey,

  '/security/room/saleRoom/saveRoomEntrust': entrustment,
  '/security/room/saleRoom/editRoomEntrust': {
    newForm: entrustment,
    oldForm: entrustment,
    entrustImageEditForms: [{ addCount: 'number', deleteCount: 'number' }],
  },
  '/security/sale/committee/saveSaleCommittee': committee,
  '/security/sale/committee/editSaleCommittee': { ...committee, saveImages: [{}], deleteImages: [{}] },
  '/security/verify/room/verifyRoomProof': proof,
  '/security/verify/room/complaintRoomProof': proof,
} as const satisfies { [P in Path]?: Form<Sent<P>> | 'any' };
