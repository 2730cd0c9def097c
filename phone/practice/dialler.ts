import { tellPractice } from './tellPractice';

/** A browser can't call, so this shows whom a phone would call. */
export function openDialler({ address }: { address: string }) {
  tellPractice('手机会打开拨号盘', address.replace('tel:', ''));
  return true;
}
