import { practice, practiceOfficeHost } from './practiceOfficeHost';

export type EnvironmentKey = 'production' | 'testing' | 'staging';

/**
 * Everything that differs from one build to the next. The values here are for practice. docs/release.md says
 * what else a release replaces.
 */
export const settings = {
  environments: {
    production: {
      officeHost: practiceOfficeHost,
      webHost: practiceOfficeHost,
      sisterHost: practiceOfficeHost,
    },
    testing: { officeHost: practiceOfficeHost, webHost: practiceOfficeHost, sisterHost: practiceOfficeHost },
    staging: { officeHost: practiceOfficeHost, webHost: practiceOfficeHost, sisterHost: practiceOfficeHost },
  } satisfies Record<EnvironmentKey, { officeHost: string; webHost: string; sisterHost: string }>,

  versionService: { host: practiceOfficeHost, productId: practice('5b0c1d9e-0f6a-4c52-9d0e-2f1f6a7c8e10') },
  appStore: { host: practiceOfficeHost, id: practice('1000000001') },
  /**
   * The only packages that may be installed: served over HTTPS and signed with this key (public, Ed25519, base64).
   * docs/release.md says how to make it. Without it none install.
   */
  updateSigningKey: '',

  wechat: {
    appId: practice('wx0000000000000000'),
    universalLink: practice('https://broker.velmora.example/app/'),
  },
  /** What customers open: the platform's mini-program, by its WeChat account, and its mobile site. */
  miniProgram: practice('gh_000000000000'),
  publicSite: practiceOfficeHost + '/site/',
  /** The platform's logo, offered beside the photos that a broker posts in his WeChat moments. */
  logo: practiceOfficeHost + '/vmra/velmoralogo.png',

  /** Put around a password before it is digested. The server uses the same two texts. */
  passwordDigest: { prefix: practice('BROKR-VM'), suffix: practice('OFFICE-KEY') },
  reviewDeviceCode: practice('6F1D2A34-7B58-4C9E-8A10-3E5D7C9B1F42'),

  /** The answer to a registration that waits for the office's approval. */
  applicationUnderReview: practice('INFO10'),
  /** An outside site that works out the taxes on a sale. */
  taxPage: practiceOfficeHost + '/tax-fees/shenzhen?source=velmora',
  /** The city that customers look in unless the broker chooses another one. */
  homeCity: { id: practice('1'), code: 'SHENZHEN', name: '深圳' },
  hotline: practice('4000000123'),

  /** The outside service that finds what lies near a place. Real builds reach it over HTTPS. */
  placeSearch: { host: practiceOfficeHost, key: practice('PracticeKeyForFindingPlaces00001') },
  /** How this app names itself to the map app "百度地图", and what that app expects. */
  mapApp: {
    caller: 'velmora.broker',
    android: { package: 'com.davur.DavurMap', coordinates: 'bd09' },
    ios: { package: 'com.davur.DavurMap', coordinates: 'gcj02' },
  },
};
