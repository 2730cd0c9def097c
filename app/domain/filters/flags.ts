import { options } from '../enumItems.ts';
import type { FilterField } from './FilterForm.ts';

/**
 * Fields of a house filter that are either on or off, with the texts of their buttons. A list offers those that
 * `optionLists.ts`, `forms.ts`, `quickChips.ts` or `older-house-lists/lists/moreForm.ts` name for it.
 */
export const flagLabels = {
  nonRole: '非角色房源',
  MY_EXPAND_ROOM: '我的拓房房源',
  MY_APPOINT_ROOM: '我的实勘房源',
  MY_COMMITTEE_ROOM: '我的委卖房源',
  MY_ENTRUST_ROOM: '我的委托房源',
  MY_KEY_ROOM: '我的钥匙房源',
  MY_ROLE_ROOM: '我的角色',

  primaryAgent: '一手代理',
  noPrimaryAgent: '非一手代理',
  protectRoom: '保护期内',
  noProtectRoom: '保护期外',
  havingImg: '有图片',
  noImg: '无图片',
  hasVideo: '有视频',
  hasPlaneImg: '有平面图',
  hasGardenVideo: '有大厦视频',
  roomNote: '有笔记',
  noNote: '无笔记',
  meNote: '我的笔记',
  havingKey: '有钥匙',
  newRoom: '24小时新上',
  HAVE_ENTRUST: '有委托',

  record: '可备案',
  water: '上下水',
  directRent: '业主直租',
  metro: '地铁口',
  elevator: '电梯口',
  doubleStructure: '复式结构',
  highQualityRoom: '优选好房',

  transferShop: '转角铺',
  flame: '明火',
  upWater: '上水',
  downWater: '下水',
  naturalGas: '天然气',
  outArea: '外摆区',
  high380V: '380V',
  evidence: '房本在手',

  division: '可分割',

  incStation: '可增加工位',
  haveVmrPrice: '有Velmora价',
  haveImage: '有图片',
  myExtension: '我的拓房',
  saasRoom: 'saas房源',
} satisfies { [Field in FilterField | `MY_${string}_ROOM`]?: string };
export type Flag = keyof typeof flagLabels;

export const flags = (...names: Flag[]) => options(flagLabels, ...names);
