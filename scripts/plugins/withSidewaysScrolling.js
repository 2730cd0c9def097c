const { copyFile } = require('node:fs/promises');
const { basename, dirname, join } = require('node:path');

const { AndroidConfig, withMainApplication } = require('expo/config-plugins');

const insertInto = require('./insertInto');

const SOURCE = require.resolve('./SidewaysScrolling.kt');
const CLASS = 'SidewaysScrolling';

/**
 * An Android's sideways scroll view takes every move that goes 8 points sideways, however steep it is. Quick swipes in a
 * list would turn the tabs around it. This one leaves them to the list.
 */
module.exports = (config) =>
  withMainApplication(config, async (android) => {
    const { modResults } = android;
    await copyFile(SOURCE, join(dirname(modResults.path), basename(SOURCE)));
    modResults.contents = AndroidConfig.CodeMod.addImports(
      modResults.contents,
      [`velmora.scrolling.${CLASS}`],
      false,
    );
    insertInto(android, 'sideways-scrolling', {
      after: /PackageList\(this\)\.packages\.apply \{/,
      // The first package that knows a view makes it.
      code: `          add(0, ${CLASS}())`,
    });
    return android;
  });
