/**
 * Writes the licence notices into both native projects while Expo generates them. Android packs
 * its assets folder as it is, but Xcode bundles only files that its project lists, so iOS needs a
 * second step.
 */
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const { mkdirSync } = require('node:fs');
const { join } = require('node:path');

const FILE = 'notices.txt';

async function write(folder) {
  // A CommonJS file loads this ES module with a dynamic import. It reads package-lock.json
  // relative to the working directory, which must be the project's root.
  const { writeNotices } = await import('../notices.mjs');
  mkdirSync(folder, { recursive: true });
  writeNotices(join(folder, FILE));
}

const withAndroidNotices = (config) =>
  withDangerousMod(config, [
    'android',
    async (android) => {
      await write(join(android.modRequest.platformProjectRoot, 'app/src/main/assets'));
      return android;
    },
  ]);

const withIphoneNotices = (config) =>
  withXcodeProject(config, async (ios) => {
    const { platformProjectRoot, projectName } = ios.modRequest;
    await write(join(platformProjectRoot, projectName));
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/${FILE}`,
      groupName: projectName,
      project: ios.modResults,
      isBuildFile: true,
    });
    return ios;
  });

/** Puts the notices that licences ask for into the app. */
module.exports = (config) => withIphoneNotices(withAndroidNotices(config));
