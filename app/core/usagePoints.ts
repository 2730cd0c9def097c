/** What the company counts: the events of each function of a product. */
type UsagePoints = {
  /**
   * Keys and event strings are posted as they stand, as `productModule`, `functionalModule` and
   * `event`. Renaming one here, even together with its callers, changes what is sent.
   */
  ROOM: {
    ROOM_QUERY:
      | 'CHANGE_SORT'
      | 'CLICK_HISTORY_SEARCH'
      | 'CLICK_PERIPHERY_NAVIGATION'
      | 'DELETE_HISTORY_SEARCH'
      | 'ENTER_ROOM_DETAIL'
      | 'ENTER_ROOM_LIST'
      | 'FAST_FILTER'
      | 'FILTER'
      | 'QUERY_MORE_ROOM_INFO'
      | 'QUERY_PERIPHERY_DETAIL'
      | 'QUERY_ROOM_PHOTO_VIDEO'
      | 'SEARCH'
      | 'SWITCH_TABS';
    /**
     * Much like ROOM_QUERY, but FAST_FILTER and QUERY_ROOM_PHOTO_VIDEO are missing and
     * COPY_ROOM_INFO is added. If a caller's function may be either of the two, `EventOf` accepts
     * the events of both, so the caller has to pick one that suits.
     */
    DATA_DISK:
      | 'CHANGE_SORT'
      | 'CLICK_HISTORY_SEARCH'
      | 'CLICK_PERIPHERY_NAVIGATION'
      | 'COPY_ROOM_INFO'
      | 'DELETE_HISTORY_SEARCH'
      | 'ENTER_ROOM_DETAIL'
      | 'ENTER_ROOM_LIST'
      | 'FILTER'
      | 'QUERY_MORE_ROOM_INFO'
      | 'QUERY_PERIPHERY_DETAIL'
      | 'SEARCH'
      | 'SWITCH_TABS';
    GARDEN: 'COPY_GARDEN_INFO' | 'QUERY_GARDEN_DETAIL' | 'QUERY_GARDEN_PLANE';
    CONTACT_ROOM: 'CLICK_CONTACT_ROOM' | 'QUERY_REAL_NUMBER' | 'QUERY_SMALL_NUMBER';
    ROOM_FOLLOW:
      | 'ENTER_FOLLOW_LIST'
      | 'PLAY_ROOM_RECORDING'
      | 'SAVE_ROOM_FOLLOW'
      | 'SHARE_RECORDING'
      | 'SWITCH_FOLLOW_PERSON'
      | 'SWITCH_TABS';
    ROOM_NOTE:
      | 'DELETE_ROOM_NOTE'
      | 'ENTER_ALL_NOTE_LIST'
      | 'FABULOUS_ROOM_NOTE'
      | 'FILTER_NOTE'
      | 'SAVE_ROOM_NOTE'
      | 'SAVE_ROOM_NOTE_FAILED'
      | 'SWITCH_NOTE_SORT';
    /**
     * A failure is an event of its own beside the success, such as SAVE_ROOM_FAILED beside
     * SAVE_ROOM. `sendBuryingAllDetailPoint` accepts any event of the function with its reason, so
     * the caller must name the failing one.
     */
    ROOM_OPERATION:
      | 'COPY_ROOM_INFO'
      | 'DOWN_PERIPHERY_PHOTO'
      | 'EDIT_EXPAND_ROOM_FAILED'
      | 'EDIT_ROOM'
      | 'SAVE_ROOM'
      | 'SAVE_ROOM_FAILED';
    APPOINT: 'CLEAR_APPOINT' | 'UPDATE_APPOINT' | 'UPLOAD_APPOINT' | '进入投诉举报页面';
    /**
     * The ending is `_FAIL` here and in OPERATION_CUSTOMER, but `_FAILED` in ROOM_NOTE and
     * ROOM_OPERATION. The name of a failure can't be derived from a pattern.
     */
    COMPLAINTS: 'COMPLAINTS_FAIL' | 'SUBMIT_COMPLAINTS';
    ROOM_INVALID_TRANSFER: 'CLICK_TURN_INVALID' | '确认转无效';
    CLAIM_ROOM: 'CONFIRM_CLAIM_ROOM' | 'JUMP_MY_ROOM' | 'SWITCH_LIST' | 'SWITCH_TABS';
  };
  CUSTOMER_MANAGEMENT: {
    VIEW_CUSTOMER:
      | 'CHANGE_SORT'
      | 'ENTER_CUSTOMER_DETAIL'
      | 'ENTER_CUSTOMER_LIST'
      | 'ENTER_RECOMMENDED_ALLOCATION_LIST'
      | 'FAST_FILTER'
      | 'FILTER'
      | 'SEARCH'
      | 'SWITCH_DETAIL_TABS'
      | 'SWITCH_TABS';
    OPERATION_CUSTOMER:
      | 'ADD_CUSTOMER'
      | 'ADD_CUSTOMER_FAIL'
      | 'CONFIRM_RECLASSIFICATION'
      | 'DIAL_CUSTOMER_PHONE'
      | 'EDIT_CUSTOMER'
      | 'EDIT_CUSTOMER_FAIL'
      | 'RECLASSIFICATION';
    PLAN_ROOM: '更改方案房源排序' | '进入创建看房方案';
    TAKE_LOOK: '补录带看' | '补录带看失败' | '预约带看' | '预约带看失败';
  };
  MARKETING: {
    SMALL_CARD: 'CONFIRM_SHARE' | 'ENTER_CARE_MENU' | '选择模板';
    FRIEND_ASSISTANT: 'CONFIRM_SHARE' | 'COPY' | 'ENTER_FRIEND_ASSISTANT';
    /**
     * This function and the next two have the same events, so code that serves all three can take
     * the function as a parameter and pass one event.
     */
    ROOM_SHARE: 'CONFIRM_SHARE' | 'DISPLAY_MODE' | 'SHARE_PAGE';
    GARDEN_SHARE: 'CONFIRM_SHARE' | 'DISPLAY_MODE' | 'SHARE_PAGE';
    WEBSITES_SHARE: 'CONFIRM_SHARE' | 'DISPLAY_MODE' | 'SHARE_PAGE';
  };
  MY: {
    MY_ROOM:
      | 'CHANGE_SORT'
      | 'CLICK_HISTORY_SEARCH'
      | 'DELETE_HISTORY_SEARCH'
      | 'FILTER'
      | 'SEARCH'
      | 'SWITCH_TABS'
      | '进入我的模块';
    MY_COLLECTION: 'SWITCH_TABS' | '搜索收藏房源' | '进入我的收藏';
    MY_COMPLAINT: '提交申诉' | '提交补充证据' | '进入我的投诉' | '进入投诉详情' | '进入申诉' | '进入补充证据';
    SET_UP: '点击清除缓存' | '进入修改密码' | '进入设置';
    HOTLINE: '确认拨打服务热线';
  };
  HOME_PAGE: {
    HOME_TODO: 'TODO_OPERATION';
    CAROUSEL: 'CLICK_CAROUSEL';
    HOTLINE: '确认拨打服务热线';
  };
  NOTICE: {
    NOTICE: 'ENTER_NOTICE_DETAIL' | 'ENTER_NOTICE_LIST' | 'FABULOUS_NOTICE' | 'SWITCH_TABS';
  };
  NEWS: {
    NEWS: '点击全部标已读' | '点击消息' | '进入消息模块';
  };
  DATA_MODULE: {
    RECENT_VISITORS:
      | 'ENTER_RECENT_VISITORS'
      | 'FILTER_BLACKLIST_VISITORS'
      | 'FILTER_VISITOR_TIME'
      | 'QUERY_VISITOR_DETAIL'
      | 'VISITOR_OPERATION';
  };
  INTERNAL_TOOLS: {
    MAIL_LIST: 'MAIL_LIST_MENU' | 'QUERY_NUMBER';
    MORTGAGE_CALCULATOR: 'ENTER_MORTGAGE_CALCULATOR';
  };
  BASIC_MODULE: {
    BASIC_MODULE: 'APP_AROUSAL';
  };
  消息: {
    IM微聊: '发送我的收藏' | '发送更多房源' | '进入聊天模块' | '进入黑名单';
    消息: '点击全部已读';
  };
  客户管理: {
    看房方案: '关联客户' | '发给客户' | '新建客户' | '进入看房方案';
  };
  营销工具: {
    /**
     * 客户管理 has a function and an event of the same names. Only the product tells them apart, and
     * the compiler accepts either.
     */
    看房方案: '进入看房方案';
    微名片: '微名片序号';
  };
  我的: {
    我的数据: '进入我的数据';
    意见反馈: '进入意见反馈';
  };
  房源: {
    地图找房: '删除历史搜索' | '搜索' | '搜索历史' | '筛选' | '进入地图找房';
    画圈找房: '筛选';
    角色信息: '拨打角色电话' | '查看角色信息';
    普通房源操作:
      | '拓房校验'
      | '收藏房源'
      | '新增包租公司'
      | '编辑容纳工位'
      | '选择产权类型'
      | '选择包租公司'
      | '选择品牌名称'
      | '选择网点名称';
    普通房源委托: '上传委托' | '上传独家' | '修改委托' | '查看录入说明';
    普通房源委卖: '上传委卖' | '修改委卖';
    普通房源实勘: '全部删除实勘' | '查看实勘指引';
    普通房源钥匙: '新增钥匙' | '编辑钥匙';
  };
  房源管理: {
    房源验真: '关联更多房源' | '提交审核' | '发送短信' | '重新发送';
  };
  线索管理: {
    潜客包: '发起投诉' | '转私' | '进入潜客包模块';
    我的线索: '查询我的线索' | '线索转无效' | '线索转私';
    共享线索: '查询共享线索';
    /**
     * Here and in 我的线索 the event is 线索转私, in 潜客包 just 转私.
     */
    潜客池:
      '呼叫电话' | '查看号码' | '标记客户' | '筛选业务类型' | '筛选入池方式' | '筛选线索级别' | '线索转私';
  };
};

// Given one of several products, these are the functions and events of them all.
export type Product = keyof UsagePoints;
/**
 * The condition holds for every P; it is there to make TypeScript go through a union member by
 * member. Plain `keyof` on the union would give only the keys that all members share: for 'MY' |
 * 'HOME_PAGE' just HOTLINE, whereas this also gives MY_ROOM, HOME_TODO and the others.
 */
export type FunctionOf<P extends Product> = P extends Product ? keyof UsagePoints[P] : never;
export type EventOf<P extends Product, F> = P extends Product
  ? F extends keyof UsagePoints[P]
    ? UsagePoints[P][F]
    : never
  : never;
