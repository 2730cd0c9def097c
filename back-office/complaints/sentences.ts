import type { ComplaintType } from '../../app/domain/complaints/complaints.ts';

/** What complainants write, by the reason that they have chosen. */
export const statements: Record<string, string[]> = {
  ROOM_FALSE: ['到现场看过，和登记的对不上，业主说没有同意过登记。'],
  ROOM_PRIVATE_PHONE: ['登记的电话打不通，问他要业主的号码，他说只能由他来约。'],
  ROOM_INFO_NO_TIMELY: ['业主说登记的价格不对，请他改，他不改，客户到了现场才知道。'],
  ROOM_VIOLATIONS_COVER: ['这位业主一直是我在联系，他没有问过就把房源登记到自己名下。'],
  APPOINT_FALSE: ['照片拍的不是这一套，窗外的景和门的位置都对不上。'],
  APPOINT_UNQUALIFIED: ['几张照片都很暗，看不出格局，客户没法判断。'],
  ENTRUST_FALSE: ['业主说没有签过这份委托书，上面的签名也不像他的。'],
  ENTRUST_UNQUALIFIED: ['委托书没有写清期限，业主自己也说不准到什么时候。'],
  KEYREMARK_PRIVATE: ['登记了能开门，问他怎么开却不回，看房只能等他有空。'],
  KEYREMARK_FALSE: ['登记说随时能开门，物业却说从来没有人留过。'],
  KEYREMARK_INVALID: ['按登记的方式开不了门，客户在门口等了半小时。'],
  CHANGEINFO_FALSE: ['问过业主，这条跟进写的事情没有发生过。'],
  CHANGEINFO_UNQUALIFIED: ['这条跟进看不出和谁谈、谈到哪一步，别人没法接着做。'],
  NOTE_PLAGIARISM: ['和我上个月写的几乎一样，只换了几个字。'],
  NOTE_FALSE: ['带客户去过现场，笔记里写的和看到的不一样。'],
  NOTE_IRRELEVANT: ['写的像是隔壁那栋楼，和这套没有关系。'],
  BANDLOOK_FALSE: [
    '业主说那天没有人来看过，大堂也没有访客登记。',
    '报告写着看了四十分钟，保安说他们没有上楼。',
    '客户说那天人在外地，没有看过这套。',
  ],
  COOPERATION_MIX: ['客户是我先约的，他知道后又另外约了一次，还答应少收佣金。'],
  COOPERATION_DISPUTE: ['说好一起带看、平分佣金，客户看完后他不再回消息。'],
  TRANSACTION_LATE: ['签约十天后才录交易报告，佣金也跟着拖。'],
  TRANSACTION_NO_REGULATIONS: ['多收了客户一笔服务费，没有开票，也没有入账。'],
  LINE_RED: ['客户看完房以后，对方直接打电话给客户，绕开了我们。'],
  LINE_YELLOW: ['约好时间看房，到了现场没有人接待，也没有提前说一声。'],
  ABNORMAL_NUMBER_EMPTY_NUMBER: ['分三个时段打过，都提示是空号。'],
};

/** What the accused answer. */
export const defences: Partial<Record<ComplaintType, string>> = {
  ROOM: '业主当时同意登记，附上和他的聊天记录。',
  APPOINT: '照片是当天在现场拍的，附上和业主约时间的聊天记录。',
  KEYREMARK: '门锁是业主自己换的，知道后当天就更新了登记。',
  CHANGEINFO: '当天确实联系过业主，附上聊天记录。',
  NOTE: '笔记是带看以后自己写的，附上当时发给客户的原文。',
  BANDLOOK: '当天从地库直接上楼，附上和客户的聊天记录。',
  COOPERATION: '客户先联系的是我，附上当时的聊天记录。',
};
