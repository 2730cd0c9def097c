import axios from 'axios';

import type { ApiResponse } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/platform';
import { context } from '../core/session/context';
import { appVersion } from '../core/session/device';
import { settings } from '../core/settings';
import type { Upgrade } from '../domain/replies/phones';
import type { Replies } from '../domain/replies/replies';

const VERSION_PATH = '/api/navigation/queryAppProductNewVersion';

type Answer = Upgrade | 'offered' | 'none';
let running: Promise<Answer> | undefined;

/**
 * Asks the version service, with one request at a time. Returns an upgrade that the app itself has to offer,
 * "offered" if the phone has offered it, or "none" if there is none. Fails if the service can't tell, or with the
 * phone's reason if that can't update.
 */
export const checkVersion = () => (running ??= check());

async function check(): Promise<Answer> {
  // The phone may never tell what has become of its offer. The broker can ask again all the same.
  const answer = await askService().finally(() => (running = undefined));
  if (isIOS || answer === 'none') return answer;
  await offerOnAndroid(answer);
  return 'offered';
}

async function askService(): Promise<Upgrade | 'none'> {
  const { host, productId } = settings.versionService;
  const { data } = await axios.get<ApiResponse<Replies[typeof VERSION_PATH]>>(host + VERSION_PATH, {
    params: { productId, osType: isIOS ? 'IOS' : 'Android', version: appVersion },
    timeout: 300_000,
  });
  const upgrade = data.status === 'C0000' ? data.result : null;
  if (!upgrade) throw new Error('The version service has refused to answer');
  if (!upgrade.needUpdate) return 'none';
  return isIOS ? { ...upgrade, downloadUrl: await findInStore() } : upgrade;
}

const offerOnAndroid = ({ downloadUrl = '', forceUpdate, newVersion = '', updateTips = '' }: Upgrade) =>
  nativeBridge.showUpdate({
    apkUrl: downloadUrl,
    force: forceUpdate === 'FORCE',
    version: newVersion,
    message: updateTips,
  });

/** The app's page in the store. Also stores whether the store is still reviewing this version. */
async function findInStore() {
  try {
    const { host, id } = settings.appStore;
    const { data } = await axios.get<Replies['/cn/lookup']>(host + '/cn/lookup', { params: { id } });
    const [entry] = data.results;
    if (!entry) return '';
    if (isOlder(entry.version, appVersion)) context.showRegister = true;
    return entry.trackViewUrl;
  } catch {
    return '';
  }
}

/** Compares the parts as numbers: 1.9.10 is older than 1.10.0. */
export function isOlder(version: string, other: string) {
  const [parts, others] = [version, other].map((text) => text.split('.').map(Number));
  for (let i = 0; i < Math.max(parts.length, others.length); i++) {
    const difference = (parts[i] ?? 0) - (others[i] ?? 0);
    if (difference) return difference < 0;
  }
  return false;
}
