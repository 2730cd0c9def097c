/*
 * Builds links that start route guidance in two map apps and lets the broker pick one from a
 * sheet. The destination goes into both links first, then the phone is asked which of them it can
 * open. The answers decide both what the sheet offers and what a choice does: open the app, or
 * tell him to install it.
 */
import { canOpenApp, openApp } from '../../core/native/other-apps/openApp';
import { isIOS } from '../../core/native/platform';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { settings } from '../../core/settings';
import { globalToast } from '../../core/toast';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';

type Coordinate = number | string | null | undefined;
type Destination = { lon?: Coordinate; lat?: Coordinate; name?: string };
type MapApp = { name: string; link: string };

/** Map apps, each with the address that makes it show the way. */
export function mapApps({ lon, lat, name }: Destination, phone: 'ios' | 'android'): MapApp[] {
  const place = encodeURIComponent(name || 'MapLinking');
  // A missing coordinate becomes empty text, so the link ends in `dlon=&dlat=` and not in the word
  // "undefined". The first app takes longitude and latitude as separate parameters, while the
  // second wants latitude first, as in `latlng:22.54,113.95`.
  const [x, y] = [lon ?? '', lat ?? ''];
  const start = { android: 'amapuri://route', ios: 'iosamap://path' }[phone];
  const { caller, [phone]: other } = settings.mapApp;
  return [
    {
      name: '高德地图',
      link: `${start}?sourceApplication=appname&dev=1&m=0&t=0&dlon=${x}&dlat=${y}&dname=${place}`,
    },
    {
      name: '百度地图',
      link:
        `baidumap://map/direction?destination=name:${place}|latlng:${y},${x}&mode=transit` +
        `&coord_type=${other.coordinates}&src=${caller}#Intent;scheme=bdapp;package=${other.package};end`,
    },
  ];
}

/** Lets the broker choose one of the map apps on his phone, and opens it. */
export async function planRoute(destination: Destination) {
  if (!takeTap()) return;
  const apps = mapApps(destination, isIOS ? 'ios' : 'android');
  // The answers come in the order of `apps`, which the filter below relies on. If one check fails,
  // there is no list at all and no sheet opens.
  const isThere = await Promise.all(apps.map(({ link }) => canOpenApp(link))).catch(() => undefined);
  if (!isThere) return;

  const installed = apps.filter((_, index) => isThere[index]);
  const offered = installed.length ? installed : apps;
  void ActionSheet.showActionSheetWithOptions(
    {
      title: installed.length ? '请选择其中一个地图应用' : '未安装任何第三方地图应用，请选择其中一个应用',
      options: ['取消', ...offered.map(({ name }) => name)],
      cancelButtonIndex: 0,
    },
    (row) => {
      // Row 0 is the cancel button, so the apps start at row 1. If only the second app is
      // installed, `offered` holds just that one, and row 1 opens it as `offered[0]`.
      if (row < 1) return;
      const { name, link } = offered[row - 1];
      if (installed.length) openApp(link).catch(() => globalToast.show(`无法打开${name}`));
      else globalToast.show(`请先安装${name}`);
    },
  );
}
