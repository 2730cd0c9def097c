import { http } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isWeb } from '../core/native/platform';
import { context } from '../core/session/context';
import { type EnvironmentKey, settings } from '../core/settings';

const miniprogramTypes: Record<EnvironmentKey, number> = { production: 0, testing: 1, staging: 2 };
const isKey = (key: string): key is EnvironmentKey => key in miniprogramTypes;
const keyOf = (env = 'production') => (isKey(env) ? env : 'production');

/** Sets all addresses for one of the three environments. Unknown keys mean production. */
export function setConfigParams(env?: string) {
  const key = keyOf(env);
  const { officeHost, webHost, sisterHost } = settings.environments[key];
  const baseURL = officeHost + '/qorn-kiv-api';

  Object.assign(context, {
    trizIosBaseKey: key,
    miniprogramType: miniprogramTypes[key],
    baseURL,
    // Pages of the testing host expect a slash at the end.
    webViewBaseURL: key === 'testing' ? webHost + '/' : webHost,
    coinWebViewURL: webHost + '/coin-detail/',
    trizH5Domain: sisterHost,
  });
  http.defaults.baseURL = baseURL;
  nativeBridge.setupEnv({ env: key, baseUrl: baseURL });
}

const isRelease = !__DEV__ && !isWeb;
/** Release builds on phones can only reach https addresses. */
const address = isRelease ? /^https:/ : /^https?:/;
/** 32 bytes in base64. Whoever only practises installs no packages. */
const signingKey = isRelease ? /^[A-Za-z\d+/]{43}=$/ : /^/;

/** The settings without a usable value. All builds but releases for phones have those of the practice office. */
export function missingSettings(env?: string) {
  const { environments, versionService, appStore, placeSearch, updateSigningKey } = settings;
  const { publicSite, logo, taxPage } = settings;
  const addresses = {
    ...environments[keyOf(env)],
    versionService: versionService.host,
    appStore: appStore.host,
    placeSearch: placeSearch.host,
    publicSite,
    logo,
    taxPage,
  };
  const missing = Object.entries(addresses)
    .filter(([, value]) => !address.test(value))
    .map(([name]) => name);
  return signingKey.test(updateSigningKey) ? missing : [...missing, 'updateSigningKey'];
}
