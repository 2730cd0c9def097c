// A browser always loads the newest scripts.
export const isScriptUpdate = false;
