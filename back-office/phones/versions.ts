import type { Acts, Answers } from '../answers.ts';

type Update = { newVersion: string; forceUpdate: string; updateTips: string; downloadUrl: string };

export const openVersions = () => ({
  update: undefined as Update | undefined,
  /** A phone with a higher version has one that the app store is still reviewing. */
  storeVersion: '1.0.0',
});

export const versionAnswers: Answers = {
  'GET /api/navigation/queryAppProductNewVersion'({
    office: {
      phones: { update },
    },
    query: { version },
  }) {
    return { needUpdate: !!update && update.newVersion !== version, ...update };
  },

  'GET /cn/lookup': ({ office, query: { id } }) =>
    Response.json({
      resultCount: 1,
      results: [
        { version: office.phones.storeVersion, trackViewUrl: `https://store.velmora.example/app/id${id}` },
      ],
    }),
};

export const versionActs: Acts = {
  /** A new version comes out. With `force` the broker has to install it. */
  offerUpdate(
    office,
    { newVersion = '2.0.0', force = false, updateTips = '1. 找房更快\n2. 修复已知问题', downloadUrl },
  ) {
    office.phones.update = {
      newVersion,
      forceUpdate: force ? 'FORCE' : 'OPTIONAL',
      updateTips,
      downloadUrl: downloadUrl ?? `https://download.velmora.example/broker-${newVersion}.apk`,
    };
  },
  withdrawUpdate(office) {
    office.phones.update = undefined;
  },
  publishInStore(office, { version }) {
    office.phones.storeVersion = version;
  },
};
