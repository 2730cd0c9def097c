const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const VIEW = 'android.intent.action.VIEW';

/** A phone only says whether it has an app for an address if the address was declared. */
module.exports = (config, { schemes }) =>
  withAndroidManifest(
    withInfoPlist(config, (ios) => {
      ios.modResults.LSApplicationQueriesSchemes = schemes;
      return ios;
    }),
    (android) => {
      const { manifest } = android.modResults;
      const intent = schemes.map((scheme) => ({
        action: [{ $: { 'android:name': VIEW } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }));
      manifest.queries = [...(manifest.queries ?? []), { intent }];
      return android;
    },
  );
