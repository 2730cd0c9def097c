/** A browser fetches the newest scripts by itself. */
export const ScriptUpdate = () => null;
