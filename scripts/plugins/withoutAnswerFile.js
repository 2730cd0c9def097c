const { withAppDelegate } = require('expo/config-plugins');

const insertInto = require('./insertInto');

/** An iPhone keeps answers in a file, in clear text, unless they forbid it themselves. With this they stay in memory. */
module.exports = (config) =>
  withAppDelegate(config, (ios) => {
    insertInto(ios, 'without-answer-file', {
      before: /let delegate = ReactNativeDelegate\(\)/,
      code: '    URLCache.shared.diskCapacity = 0',
    });
    return ios;
  });
