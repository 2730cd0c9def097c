const { CodeGenerator, withAppDelegate } = require('expo/config-plugins');

/** An iPhone keeps answers in a file, in clear text, unless they forbid it themselves. With this they stay in memory. */
module.exports = (config) =>
  withAppDelegate(config, (ios) => {
    ios.modResults.contents = CodeGenerator.mergeContents({
      tag: 'without-answer-file',
      src: ios.modResults.contents,
      newSrc: '    URLCache.shared.diskCapacity = 0',
      anchor: /let delegate = ReactNativeDelegate\(\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return ios;
  });
