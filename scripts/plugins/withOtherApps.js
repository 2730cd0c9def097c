const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const VIEW = 'android.intent.action.VIEW';

/** A phone only says whether it has an app for an address or a kind of file if that was declared. */
module.exports = (config, { schemes, files }) =>
  withAndroidManifest(
    withInfoPlist(config, (ios) => {
      ios.modResults.LSApplicationQueriesSchemes = schemes;
      return ios;
    }),
    (android) => {
      const { manifest } = android.modResults;
      const shown = [
        ...schemes.map((scheme) => ({ 'android:scheme': scheme })),
        ...files.map((type) => ({ 'android:scheme': 'content', 'android:mimeType': type })),
      ];
      const intent = shown.map((data) => ({
        action: [{ $: { 'android:name': VIEW } }],
        data: [{ $: data }],
      }));
      manifest.queries = [...(manifest.queries ?? []), { intent }];
      return android;
    },
  );
