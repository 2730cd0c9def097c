import * as Updates from 'expo-updates';

/** Whether the scripts that run here didn't come with the app, but were loaded later. */
export const isScriptUpdate = !__DEV__ && Updates.isEnabled && !Updates.isEmbeddedLaunch;
