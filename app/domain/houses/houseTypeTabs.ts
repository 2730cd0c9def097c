import type { ActualUse, LeaseType } from './houses.ts';

/** Which houses a tab, a search or the map is about. Shared offices have no use. */
export type HouseKind = { leaseTypeEnum: LeaseType; actualUseEnum?: ActualUse };

export type HouseTypeTab = Readonly<HouseKind & { tabLabel: string }>;

export const houseTypeTabs: readonly HouseTypeTab[] = [
  { tabLabel: '写字楼租', leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' },
  { tabLabel: '写字楼售', leaseTypeEnum: 'SALE', actualUseEnum: 'BUILDING' },
  { tabLabel: '共享办公', leaseTypeEnum: 'SHARE' },
  { tabLabel: '商铺租', leaseTypeEnum: 'RENT', actualUseEnum: 'SHOP' },
  { tabLabel: '商铺售', leaseTypeEnum: 'SALE', actualUseEnum: 'SHOP' },
  { tabLabel: '厂房租', leaseTypeEnum: 'RENT', actualUseEnum: 'FACTORY' },
  { tabLabel: '厂房售', leaseTypeEnum: 'SALE', actualUseEnum: 'FACTORY' },
];

export const isSameKind = (one: HouseKind, other: HouseKind) =>
  one.leaseTypeEnum === other.leaseTypeEnum && one.actualUseEnum === other.actualUseEnum;

/** What houses can be searched by. */
export type SearchKind = Readonly<{
  value: 'GARDEN_NAME' | 'WEBSITE_NAME' | 'COMPANY_NAME' | 'ROOM_NO' | 'EXPAND_NAME';
  label: string;
  /** The field of the list's query that carries what was found or typed. */
  field: string;
  /** The field of a suggestion that tells it from others. */
  key: string;
  /** Several suggestions may be searched together. */
  multiple?: boolean;
}>;

export const searchKinds: readonly SearchKind[] = [
  { value: 'GARDEN_NAME', label: '大厦名', field: 'gardenIds', key: 'gardenId', multiple: true },
  { value: 'WEBSITE_NAME', label: '网点名', field: 'websiteIds', key: 'gardenId', multiple: true },
  { value: 'COMPANY_NAME', label: '公司名', field: 'companyName', key: 'companyName' },
  { value: 'ROOM_NO', label: '房源编码', field: 'roomNo', key: 'roomNo' },
  { value: 'EXPAND_NAME', label: '拓房人', field: 'expandName', key: 'expandName' },
];
