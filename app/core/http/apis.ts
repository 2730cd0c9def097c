/**
 * Builds `APIS`, a flat object that leads from an operation's name to its path, out of short lists
 * of words that share a prefix. `under` splits the lists when the module loads, and the types here
 * split them in the same way for the compiler, so each name is checked and each path is known as a
 * literal. Both sides rely on one small grammar: a single space between words and at most one "="
 * in a word. All groups are spread into the same object, so their names share one space, which
 * `known` watches over.
 */
type Words<Text extends string> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text;
/**
 * Takes what stands before the first "=", or the whole word if there is none.
 * "getCity=queryCitiesForAppFilter" gives "getCity", and "pageRoom" stays "pageRoom".
 */
type NameOf<Word extends string> = Word extends `${infer Name}=${string}` ? Name : Word;
/**
 * The counterpart of `NameOf`: takes what follows the first "=", or the whole word. A second "="
 * would part the types from the code: for "a=b=c" this gives "b=c", while `under` goes on with
 * "b".
 */
type EndOf<Word extends string> = Word extends `${string}=${infer End}` ? End : Word;
/**
 * Describes the object that one call of `under` returns. Several lines arrive as a union, and
 * `Words` works through each member of it, so the words of all lines end up as keys of one type.
 */
type Under<Prefix extends string, Line extends string> = {
  /**
   * Goes through whole words and renames only the key, because the value still needs the part
   * after the "=". Under "/security/collect/sale/", the word "isMyCollectSale=isMyCollect" becomes
   * the key `isMyCollectSale` with the path "/security/collect/sale/isMyCollect". This type
   * doesn't refuse a name that comes twice; that is left to the check in `under`.
   */
  [Word in Words<Line> as NameOf<Word>]: `${Prefix}${EndOf<Word>}`;
};

/**
 * Outlives a single call of `under`, so that it also finds a name that two different groups use.
 * It has to stand above `APIS`, whose groups are built while the module loads. It holds names, not
 * paths: two names may share a path, as `getGardenImgCount` and `getHoursAttrDataCount` do.
 */
const known = new Set<string>();

/** As a rule an operation is named like the end of its path; "name=end" says otherwise. */
function under<const Prefix extends string, const Line extends string>(prefix: Prefix, ...lines: Line[]) {
  // Where one line ends and the next begins has no meaning; they are joined by a space and split
  // again. A doubled space, or one at the end of a line, would yield an empty word, and with it an
  // operation without a name whose path is the bare prefix.
  const entries = lines.join(' ').split(' ');
  // Makes a pair of name and path from each word, in the order of the lists. A name that is
  // already taken throws here, and as this runs while `APIS` is being built, the module then fails
  // to load at all, instead of one request going to the wrong path later.
  const paths = entries.map((entry) => {
    // The default applies only if the word has no "=". "pageRoom" gives "pageRoom" for both parts,
    // and "addKey=uploadRoomKey" gives "addKey" and "uploadRoomKey". A word that ends in "=" would
    // keep an empty end, not fall back to its name.
    const [name, end = name] = entry.split('=');
    // The later one would quietly win.
    if (known.has(name)) throw new Error(`Two operations are called ${name}.`);
    // Has to follow the check, or each name would find itself taken. Since `isMyCollect` is
    // entered by the group for rooms, the later groups whose paths end alike must choose another
    // name, such as `isMyCollectShare`.
    known.add(name);
    // Nothing is put between the two parts, so a prefix has to end with its own slash.
    // "/security/room/room/" and "uploadRoomKey" make "/security/room/room/uploadRoomKey", found
    // under `addKey`.
    return [name, prefix + end];
  });
  // The compiler can't follow the splitting above, so the cast tells it which keys and paths come
  // out. It doesn't compare the two: whoever changes how words are split or joined here has to
  // change `Words`, `NameOf`, `EndOf` and `Under` along with it, or the types will promise paths
  // that the object doesn't hold.
  return Object.fromEntries(paths) as Under<Prefix, Line>;
}

/** The back office's operations with their paths. */
export const APIS = {
  // Uploads, images and codes
  ...under('/security/upload/', 'file image imageSafe'),
  ...under('/security/image/', 'getOriginalImage'),
  ...under('/business/public/', 'queryAppletQRCode'),
  ...under('/openapi/combo/qr/', 'createQrCode=createQrCodeBase64'),

  // Dictionaries and lookups
  ...under(
    '/openapi/combo/enums/',
    'queryRoomRentWayEnum queryRoomSourceEnum queryRoomDecorationEnum queryRoomStructureEnum',
    'queryRoomDirectionEnum queryRoomLeaseTaxEnum queryKeyTypeEnum queryRoomPaymentWayEnum',
    'queryRoomPaymentMoneyEnum queryRoomTenancyTypeEnum queryRoomContactRelationEnum',
    'queryAppointImageTypeEnum queryAppointImageTypeShopEnum queryAppointImageTypeFactoryEnum',
    'queryShopDetailTypeEnum queryShopIndustryTypeEnum queryFactoryTypeEnum queryFloorStructureEnum',
    'queryNewOldDegreeEnum queryPropertyRightStatusEnum queryBankArrearEnum querySaleRoomPriceTypeEnum',
    'querySaleRoomStatusEnum queryRoomSourceTypeEnumEnum',
    'queryRoomStatusEnum=queryRoomStatusEnumKiv getAppointEnum=queryNewAppointStatusEnum',
    'querySharedFacilityEnum=queryShareOfficeAreaTypeEnum getShopTypeEnum=queryShopTypeEnum',
    'getFactoryUseTypeEnum=queryFactoryUseTypeEnum getShopFeaturesTypeEnum=queryShopFeaturesTypeEnum',
  ),
  ...under(
    '/openapi/combo/order/',
    'queryBusinessSegmentsEnum queryRequirementTypeEnum queryOrderChannelEnum queryOrderSourceEnum',
  ),
  ...under('/openapi/combo/area/', 'queryCitiesForCityCompany', 'queryBusiness=queryBusinessAreaByRegionIds'),
  ...under(
    '/openapi/combo/metro/',
    'getitieX=selectMetroLineByCityCode getitieZ=selectMetroStationByCityCode',
  ),
  ...under(
    '/openapi/combo/garden/',
    'queryGardensForLocalPerfect queryFloorList queryBuildingUnitByGardenId signA1Token getA1SignCount',
  ),
  ...under('/openapi/combo/notice/', 'queryNoticeTypeEnum'),
  ...under('/openapi/combo/person/', 'checkSaasPerson'),

  // Houses
  ...under(
    '/security/room/room/',
    'saveRoom editRoomForExpand getRoomKivDetail getGardenBasicKivDetail pageMyMaintain',
    'editRoomForMaintain getMyMaintainAmount confirmRoomApplyInValid checkRoomInApplyInvalidByRoomId',
    'roomApplyForInvalid pageRoomKivForRecommend checkRoomAbandonByRoomId havingPrivilege',
    'queryBandLookRoomGarden queryBandLookRoomBuilding canSaveRentalCompanyForRoom',
    'saveRentalCompanyForRoom selectBrandWithPage pageBandLookRoom checkThirdRentalCompany',
    'saveRoomContactRecord pageRoom checkRoomExist getPutRoomCheckDetail confirmRoomAppoint',
    'editRoomForInformation getRoomActualUse checkDialParameter showA1Data getContactCountDesc',
    'isMyCollect getRoomContactRecordCount lookRoomNumberAndKeyRecord getParameterSwitch',
    'getRoomStatusCount getRoomStatisticsForTop updateGoodRoomStatusByRoomId getSurroundingRoomInfo',
    'queryRoomRoleInfo queryMapRoomByKeyWord lookRoomNumberAndFloorRecord lookRoomKeyRemarkRecord',
    'getMyCount getGardenBasicStatisticalInfo pageRoomListForGroup queryRoomKivCountForCoveredArea',
    'getRoomKivCountForStationByBusinessCenterId selectRoomImgForGroup',
    'getCity=queryCitiesForAppFilter getRegions=queryRegionsByCityIds',
    'getGardenImgCount=queryRoomImageParameter getHoursAttrDataCount=queryRoomImageParameter',
    'newSearch=roomSearchStatistics queryRoomRoleCheck=roomRoleCheck addKey=uploadRoomKey',
  ),
  ...under(
    '/security/room/saleRoom/',
    'pageSaleRoom getSaleRoomKivDetail saveSaleRoom editSaleRoom getRoomEntrust saveRoomEntrust',
    'editRoomEntrust editSaleRoomForInformation',
    'confirmRoomApplyInValidSale=confirmRoomApplyInValid roomApplyForInvalidSale=roomApplyForInvalid',
  ),
  ...under(
    '/security/room/claimRoom/',
    'claimRoom claimRoomDisable',
    'putRoomExpand=claimRoomExpand claimRoomPage=pageClaimRoom',
  ),
  ...under(
    '/security/room/roomNote/',
    'updateRoomNote saveRoomNote saveRoomNoteComment getRoomNoteCommentDetail deleteRoomNote',
    'deleteRoomNoteOfSelf pageTodoForRoomNoteAudit auditRoomNote checkHavingRoomNote pageDeleteRoomNote',
    'pageNoteList=pageRoomNote selectRoomNoteCollect=getRoomNoteDetail',
  ),
  ...under(
    '/security/garden/garden/',
    'queryBuildingList getGardenDetail pageBuilding getDeveloperList queryGardenImageForPlane',
    'queryGardenImageForAll queryGardenVideoForAll buildingTotalAmount',
  ),
  ...under(
    '/security/company/rentcompany/',
    'queryRentalCompanyForRoomKiv queryTrusteeshipCompanyForRoomByRentalCompanyId',
    'getRentalCompanyGarden',
  ),
  ...under(
    '/security/collect/collect/',
    'deleteRoomCollect saveRoomCollect pageRoomCollectForRoom isShopCollectRoom',
  ),
  ...under(
    '/security/collect/sale/',
    'pageSaleRoomCollect deleteSaleRoomCollect saveSaleRoomCollect',
    'isMyCollectSale=isMyCollect',
  ),
  ...under(
    '/security/verify/room/',
    'checkVerifyPhone sendVerifySms verifyRoomSms pageVerifyRoomByContact verifyRoomProof',
    'getVerifyDetailByRoomId complaintRoomProof checkVerifyRoomByContact',
  ),
  ...under(
    '/security/sale/committee/',
    'getSaleCommitteeDetail getSaleCommitteeDetailByRoomId saveSaleCommittee editSaleCommittee',
  ),
  ...under(
    '/security/followinfo/followinfo/',
    'pageRoomFollowInfo pageOrderFollowInfo saveOrderFollowInfo saveRoomFollowInfo',
    'pageAppointFollowInfo saveAppointFollowInfo changeShareAudio',
  ),
  ...under('/security/followinfo/', 'pageDeleteRoomFollowInfo pageDeleteShareRoomFollow'),

  // Shared offices
  ...under(
    '/security/website/shareOffice/',
    'queryWebsiteByName getWebsiteSimpleInfoByGardenId pageKivWebsite searchKivWebsite',
    'selectWebsiteById queryBusinessAreaByWebsite',
    'getByGarden=getWebsiteSimpleInfoByGardenId',
  ),
  ...under(
    '/security/shareRoom/shareOffice/',
    'queryShareRoom pageShareRoomFollow saveShareRoomFollowInfo queryShareRoomById saveShareRoomCollect',
    'deleteShareRoomCollect pageShareRoomCollect',
    'pageDetailData=pageShareRoomForWebsiteDetail',
    'getListingTypeSum=selectShareRoomAmountForWebsiteDetail isMyCollectShare=isMyCollect',
    'getShareOffice=pageQueryShareRoom',
  ),

  // Customers, viewings and leads
  ...under(
    '/security/order/order/',
    'pageBandLook cancelBandLook getOrderDetail rejectOrder changeOrderFollowType',
    'pageTodoForOrderFollowType auditOrderFollowType pageTodoForCooperation pageTodoForAppBandLook',
    'queryNotReceiveOrder pageOrderKiv getThirdPlatformAccount canChangeCity',
    'viewNumber=queryOrderContactDetail IsSassListings=appointBandReport',
    'SassUserSearch=appointBandReportSelectSaasPerson repotItemAll=bandReportList',
    'repotItem=pageBandReport cancelReportl=cancelBandReport queryDetails=getBandReportById',
    'savReports=editBandReport demandTypeData=getOrderRequirementStatistics',
  ),
  ...under('/security/lookRoomPlan/lookRoomPlan/', 'getLookRoomPlanDetail'),
  ...under(
    '/security/clue/clue/',
    'pageClue saveClueContactRecord getClueContactRecordCount checkClueDialed',
  ),
  ...under(
    '/security/shareclue/shareclue/',
    'updateShareClueByCustomerTag getShareClueCount initOrderInfoByShareClueId checkTransfer',
    'buriedpointDetailFormList=pageShareClue',
  ),
  ...under('/security/portproduct/clueManagement/', 'selectPackageClueManagement selectPackageDetail'),
  ...under(
    '/security/visitor/visitor/',
    'pageVisitor getVisitorDetail getVisitorDataAmount selectPersonVisitorTagList bindVisitorTag',
    'savePersonVisitorTag highlightVisitorTag saveVisitorFollows addBlackList deleteBlackList',
    'interactionVisitorPage selectVisitorFollowList',
  ),

  // Survey appointments
  ...under(
    '/security/appoint/appoint/',
    'getAppointDetail replenishImg cancelAppoint checkAllowReplenishImg getAppointDetailForAudit',
    'getSaleAppointDetailForAudit',
    'getBusinessArea=selectBusinessAreaAppointAmountByRegionId getPageAppoint=pageAppoint',
    'getBusinessSum=getRegionTotalAppointAmountByRegionId personSum=countAppoint',
    'selectPerson=selectBuildingNameAndAppointPersonName',
    'selectKeyTOLP=selectGardenInfoForAppointSelectByGardenNameKeyword',
    'selectIDToLD=selectBuildingInfoForAppointSelectByGardenId',
    'selectIDToLC=selectFloorInfoForAppointSelectByBuildingId',
    'selectIDToFH=selectRoomNumberForAppointSelectByFloorId',
  ),
  ...under(
    '/security/appoint/',
    'saveAppointImg saveAppointImgForPhotographer getHistoryAppointDetail removeAppoint',
  ),
  ...under('/security/changeinfo/', 'pageAppointChangeInfo'),

  // Complaints, notices and work
  ...under(
    '/security/business/complaint/',
    'getComplaintDetail pageComplaintList saveComplaint saveComplaintAppeal getComplaintAppealDetail',
    'complaintSupplement complaintAppealSupplement checkNoteVerify relationRoom getPersonSimpleModel',
    'queryPersonByName checkRoomFollowVerify',
  ),
  ...under('/security/business/advertisement/', 'pageAdvertisement queryAdvertisement'),
  ...under(
    '/security/notify/notice/',
    'queryHomePageNotice getUnreadNotice getHomePageNoticeById noticeLike getHomeRedPoint',
  ),
  ...under('/security/notify/notify/', 'allNotifyUnReadCount pageMenuNotify pageNotifyRoomTypeEnum'),
  ...under('/security/todo/todo/', 'pageTodo'),
  ...under('/security/quantitativeReport/', 'queryHomeQuantification queryQuantitativeReportInfo'),
  ...under('/security/guidanceRecord/', 'insertGuidanceRecord getGuidanceRecordByPersonId'),

  // Person, chat and account
  ...under(
    '/security/personal/',
    'pickPersonInfo selectWechatCard editWechatCard updatePersonWechatShareAmount queryInviteLink',
    'changePosition scanLogin updateScanStatus',
  ),
  ...under(
    '/security/person/faceVerify/',
    'readIdCard submitRealName faceVerifyResult',
    'uploadImageForFaceVerify=uploadImage',
  ),
  ...under(
    '/security/im/',
    'getRoomDetailByRoomId userBindIM updateImByAgentAndUserId IdTransForm getOldMsgRecord',
    'getImByAgentAndUserIds',
    'pageQueryRoomIm=pageQueryRoom pageSaleRoomIm=pageSaleRoom pageQueryShareRoomIm=pageQueryShareRoom',
  ),
  ...under('/security/vcnPersonAccount/', 'getVcnPersonAccountBalanceByPersonId'),
  ...under('/security/rechargePlan/', 'pageVcnStatementForKiv'),
  ...under('/security/transaction/', 'getTrizAuthCode'),
  ...under('/security/advice/', 'saveAdvice'),
  ...under(
    '/security/appoint/buriedpoint/',
    'insertDataBuryingPoint insertDataBuryingDetailPoint insertDataBuryingAllDetailPoint',
  ),
};
