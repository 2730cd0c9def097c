import type { OrderChannel, OrderSource } from '../../domain/customers/customers';

type Row = readonly [id: string, name: string];
const table = (rows: readonly Row[]) => rows.map(([id, name]) => ({ id, more: '', name }));

/** Where customers come from. */
export const orderChannelList = table([
  ['VMRA', 'Velmora'],
  ['LINEFOR400', 'Ostrel'],
  ['WUBA', '58'],
  ['NESTLE_CUSTOMER', '安居客'],
  ['THE_ROOM', '房天下'],
  ['TELEMARKETING', '电销'],
  ['REGULAR_CUSTOMER', '老客户'],
  ['OTHERS_INTRODUCTION', '他人介绍'],
  ['MEDIUM', '中介/同行/包租客'],
  ['MARKETING', '营销工具'],
  ['MARKETING_TOOL', '营销工具'],
  ['HOTLINE', '服务热线'],
  ['OTHER', '其他'],
  ['IMPORT_DATA', '导入数据'],
]);

/** The site or app through which they came. */
export const orderSourceList = table([
  ['PC', 'PC'],
  ['WAP', 'WAP'],
  ['EXTRANET_PC', 'PC'],
  ['EXTRANET_WAP', 'WAP'],
  ['EXTRANET_KIV', 'APP'],
  ['MIN_PROGRAM', '小程序'],
  ['MPWEIXIN', '微信小程序'],
  ['SUBSCRIPTIO', '微信公众号'],
  ['OTHER', '其他'],
]);

/** The same with the names of the chat service. */
export const orderIMSourceList = table([
  ['PC', 'PC'],
  ['WAP', 'WAP'],
  ['MPWEIXIN', '微信小程序'],
  ['MPDOUYIN', '抖音小程序'],
  ['MPTOUTIAO', '头条小程序'],
  ['MPTOUTIAOSPEED', '头条极速小程序'],
  ['APP', 'APP'],
]);

export const labelIn = (list: typeof orderSourceList, id: string | null | undefined) =>
  list.find((row) => row.id === id)?.name;

const sources: Record<string, OrderSource> = {
  PC: 'EXTRANET_PC',
  WAP: 'EXTRANET_WAP',
  MPWEIXIN: 'MIN_PROGRAM',
  MPDOUYIN: 'DOUYIN_APPLET',
  MPTOUTIAO: 'HEADLINES_APPLET',
  MPTOUTIAOSPEED: 'HEADLINES_SPEED_APPLET',
};

/** Turns a source of the chat service into a customer's. Unknown ones stay as they are. */
export const setEnum = (source: string | null | undefined) =>
  (sources[source ?? ''] ?? source) as OrderSource | null | undefined;

const channels: Record<string, OrderChannel> = {
  PAY_BOOTH_VMRA: 'VMRA',
  EXTENSION_ROOM_VMRA: 'VMRA',
  PAY_BOOTH_TRIZ: 'TRIZ',
  EXTENSION_ROOM_TRIZ: 'TRIZ',
};

/**
 * Turns a channel of the chat service into a customer's: booths and promoted houses become their platform.
 */
export const setChannelEnum = (channel: string | null | undefined) =>
  (channels[channel ?? ''] ?? channel) as OrderChannel | null | undefined;
