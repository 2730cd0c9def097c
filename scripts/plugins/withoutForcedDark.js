const { AndroidConfig, withAndroidStyles, withMainApplication } = require('expo/config-plugins');

const insertInto = require('./insertInto');

const { assignStylesValue, getStyleParent } = AndroidConfig.Styles;

const withLightStyles = (config) =>
  withAndroidStyles(config, (android) => {
    for (const name of ['AppTheme', 'Theme.App.SplashScreen']) {
      const theme = getStyleParent(android.modResults, { name });
      if (!theme) throw new Error(`The Android project has no theme ${name}`);
      if (name === 'AppTheme') theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
      const forbidden = { add: true, parent: { name }, name: 'android:forceDarkAllowed', value: 'false' };
      assignStylesValue(android.modResults, forbidden);
    }
    return android;
  });

/** Otherwise a phone in its dark mode draws a grey band behind its three buttons, under white pages. */
const withoutNightMode = (config) =>
  withMainApplication(config, (android) => {
    const { modResults } = android;
    const imports = ['androidx.appcompat.app.AppCompatDelegate'];
    modResults.contents = AndroidConfig.CodeMod.addImports(modResults.contents, imports, false);
    insertInto(android, 'without-night-mode', {
      before: /^ *loadReactNative\(this\)/,
      code: '    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)',
    });
    return android;
  });

/**
 * Some phones invert the colours of apps in their dark mode. The app's own theme is also a light one, or date pickers
 * turn dark after the first web page. Stands before expo-splash-screen in app.json: the first plugin works last.
 */
module.exports = (config) => withLightStyles(withoutNightMode(config));
