import { expo } from '../../app.json';
import { http } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isWeb } from '../core/native/platform';
import { context } from '../core/session/context';
import { type EnvironmentKey, settings } from '../core/settings';
import { isScriptUpdate } from './isScriptUpdate';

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

/** Addresses are told by their names. */
function isUsable([name, value]: [string, string]) {
  if (name === 'updateSigningKey') return signingKey.test(value);
  return /(host|link|site|page|logo)$/i.test(name) ? address.test(value) : !!value;
}

/** Settings with their names, such as `wechat.appId`. */
const listed = (settings: object, group = ''): [string, string][] =>
  Object.entries(settings).flatMap(([name, value]) =>
    typeof value === 'string' ? [[group + name, value]] : listed(value, `${group}${name}.`),
  );

/**
 * The settings without a usable value, and what a release still calls itself for practice. All builds but releases for
 * phones have what the practice office needs. Scripts that were loaded later always run: only then can they load better
 * ones.
 */
export function missingSettings(env?: string) {
  if (isScriptUpdate) return [];
  const { environments, ...others } = settings;
  const missing = listed({ ...environments[keyOf(env)], ...others }).filter((setting) => !isUsable(setting));
  const { ios, android, updates } = expo;
  const names = {
    'ios.bundleIdentifier': ios.bundleIdentifier,
    'android.package': android.package,
    'updates.url': updates.url,
    'updates.codeSigningCertificate': updates.codeSigningCertificate,
  };
  const invented = Object.entries(names).filter(([, value]) => isRelease && value.includes('example'));
  return [...missing, ...invented].map(([name]) => name);
}
