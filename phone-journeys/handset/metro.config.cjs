const { dirname } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');
const asInTests = require('react-native-reanimated/jest/resolver');

const config = getDefaultConfig(process.cwd());

/** A handset can't play animations. It gets what their makers take in tests, where each is over at once. */
const standIns = {
  'react-native-reanimated': require.resolve('./animations/reanimated.cjs'),
  'react-native-worklets': require.resolve('./animations/worklets.cjs'),
};

config.resolver.resolveRequest = (context, request, platform) => {
  const from = dirname(context.originModulePath);
  if (standIns[request] && !from.includes(request))
    return { type: 'sourceFile', filePath: standIns[request] };
  return asInTests(request, {
    basedir: from,
    extensions: ['native'],
    defaultResolver: (name, { extensions }) =>
      context.resolveRequest(
        { ...context, preferNativePlatform: extensions.includes('native') },
        name,
        platform,
      ),
  });
};

module.exports = config;
