import { tellPractice } from './tellPractice';

/** Address schemes of the apps on this phone. Testers can change the answer. */
export const installedApps = () => ['https', 'http', 'amapuri', 'iosamap', 'baidumap'];

const names: Record<string, string> = {
  https: '浏览器',
  http: '浏览器',
  amapuri: '高德地图',
  iosamap: '高德地图',
  baidumap: '百度地图',
};

export function openApp({ address }: { address: string }) {
  const scheme = address.split(':')[0];
  tellPractice(`手机会打开${names[scheme] ?? scheme}`, decodeURIComponent(address));
}
