import type { ActualUse, LeaseType } from './houses.ts';

/** The kind of houses that a tab, a search or the map shows. Shared offices have no `actualUseEnum`. */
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

export type SearchKind = Readonly<{
  value: 'GARDEN_NAME' | 'WEBSITE_NAME' | 'COMPANY_NAME' | 'ROOM_NO' | 'EXPAND_NAME';
  label: string;
  /** The field of the list's query for what was found or typed. */
  field: string;
  /** The field that holds a suggestion's id. */
  key: string;
  /** Several suggestions can be chosen at once. */
  multiple?: boolean;
}>;

export const searchKinds: readonly SearchKind[] = [
  { value: 'GARDEN_NAME', label: '大厦名', field: 'gardenIds', key: 'gardenId', multiple: true },
  { value: 'WEBSITE_NAME', label: '网点名', field: 'websiteIds', key: 'gardenId', multiple: true },
  { value: 'COMPANY_NAME', label: '公司名', field: 'companyName', key: 'companyName' },
  { value: 'ROOM_NO', label: '房源编码', field: 'roomNo', key: 'roomNo' },
  { value: 'EXPAND_NAME', label: '拓房人', field: 'expandName', key: 'expandName' },
];
