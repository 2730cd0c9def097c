/** Browsers always load the newest scripts. */
export const ScriptUpdate = () => null;
