const { withMainActivity } = require('expo/config-plugins');

const insertInto = require('./insertInto');

/**
 * Android 12 and 13 can crash if an app animates the end of its start picture, as expo-splash-screen does. Any later
 * than here, the picture could stay for good.
 */
module.exports = (config) =>
  withMainActivity(config, (android) => {
    insertInto(android, 'without-start-animation', {
      after: /super\.onCreate\(null\)/,
      code: '    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()',
    });
    return android;
  });
