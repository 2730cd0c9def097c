const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getStyleParent } = AndroidConfig.Styles;

/**
 * Some phones invert the colours of apps in their dark mode. The app's own theme is also a light one, or date pickers
 * turn dark after the first web page. Stands before expo-splash-screen in app.json: the first plugin works last.
 */
module.exports = (config) =>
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
