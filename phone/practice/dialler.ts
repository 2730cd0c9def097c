import { tellPractice } from './tellPractice';

/** A browser has no dialler: says what a phone would call. */
export function openDialler({ address }: { address: string }) {
  tellPractice('手机会打开拨号盘', address.replace('tel:', ''));
  return true;
}
