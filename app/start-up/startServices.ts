import { nativeBridge } from '../core/native/nativeBridge';
import { registerApp } from '../core/native/other-apps/wechat';
import { isIOS } from '../core/native/platform';
import { settings } from '../core/settings';

/** Starts what may tell others about the phone. Only for a broker who has agreed to the privacy notice. */
export function startServices() {
  if (!isIOS) nativeBridge.initThirdPartySDK();
  registerApp(settings.wechat.appId, settings.wechat.universalLink);
}
