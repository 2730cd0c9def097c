import { http } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { context } from '../core/session/context';
import { type EnvironmentKey, settings } from '../core/settings';

const miniprogramTypes: Record<EnvironmentKey, number> = { production: 0, testing: 1, staging: 2 };
const isKey = (key: string): key is EnvironmentKey => key in miniprogramTypes;

/** Points the whole app at one of the three environments. An unknown key means production. */
export function setConfigParams(env = 'production') {
  const key = isKey(env) ? env : 'production';
  const { officeHost, webHost, sisterHost } = settings.environments[key];
  const baseURL = officeHost + '/qorn-kiv-api';

  Object.assign(context, {
    trizIosBaseKey: key,
    miniprogramType: miniprogramTypes[key],
    baseURL,
    // Pages of the testing host expect its address with a closing slash.
    webViewBaseURL: key === 'testing' ? webHost + '/' : webHost,
    coinWebViewURL: webHost + '/coin-detail/',
    trizH5Domain: sisterHost,
  });
  http.defaults.baseURL = baseURL;
  nativeBridge.setupEnv({ env: key, baseUrl: baseURL });
}
