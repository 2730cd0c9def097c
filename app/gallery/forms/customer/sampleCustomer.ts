/*
 * Supplies the customer form with its starting record and its rules for saving. The record begins
 * with one stored number and one stored picture, so locked entries can be seen at once. The checks
 * read the same fields that the rows edit, and those on `phones` look at the whole list because
 * duplicates and the main number can't be judged entry by entry.
 */
import { settings } from '../../../core/settings';
import type { Check } from '../../../widgets/forms/checks';
import { isMissing, notWhole } from '../../../widgets/forms/faults';
import type { UploadedFile, UploadedImage } from '../../../widgets/uploads/uploadedFiles';

type Phone = { phone: string; isMain: boolean };
export type Picture = UploadedImage & { cover?: boolean; isStored?: boolean };

export type Customer = {
  caller: string;
  phones: Phone[];
  /** The first `storedPhones` numbers belong to a colleague and can't be changed. */
  storedPhones: number;
  isShare: boolean;
  /**
   * Sizes, prices and the fee are kept as typed text, with an empty string for no input.
   */
  minSize: string;
  maxSize: string;
  isUnitPrice: boolean;
  minPrice: string;
  maxPrice: string;
  fee: string;
  withAir: boolean;
  from: string;
  to: string;
  pictures: Picture[];
  files: UploadedFile[];
};

const host = settings.environments.production.officeHost;

export const empty: Customer = {
  caller: '',
  phones: [{ phone: '13900000000', isMain: true }],
  storedPhones: 1,
  isShare: false,
  minSize: '',
  maxSize: '',
  isUnitPrice: false,
  minPrice: '',
  maxPrice: '',
  fee: '',
  withAir: false,
  from: '',
  to: '',
  pictures: [{ imgUrl: `${host}/pictures/room/1.svg!vmra_{size}`, cover: true, isStored: true }],
  files: [],
};

/**
 * Two to four digits, an optional hyphen or space, then six to eight digits. So 0755-12345678
 * passes as 4 + 8 and 13900000000 as 3 + 8, while seven digits in a row are too few.
 */
const PHONE = /^\d{2,4}[- ]?\d{6,8}$/;

/**
 * An empty caller fails both of its checks, so the one for missing input stands first.
 */
export const checks: Check<Customer>[] = [
  ['caller', isMissing, '请输入电话号码'],
  ['caller', (caller) => !PHONE.test(caller), '电话号码输入有误'],
  // The first fault among the further numbers.
  [
    'phones',
    (phones: Customer['phones'], { caller }) => {
      // Further numbers left empty are skipped, so an added row that was never filled in is no
      // fault here.
      for (const { phone } of phones.filter((entry) => entry.phone)) {
        if (!PHONE.test(phone)) return '请输入电话号码或电话号码输入有误';
        // The filter finds the number itself too, so a count of 1 is normal and 2 means a
        // duplicate. The caller's number counts as taken as well.
        if (phone === caller || phones.filter((other) => other.phone === phone).length > 1)
          return '该号码已存在';
      }
    },
  ],
  [
    'phones',
    (phones: Customer['phones']) => !phones.some(({ isMain, phone }) => isMain && phone),
    '必须有一个号码为主号',
  ],
  ['minSize', notWhole(6), '需求工位请输入6位以内数字'],
];
