/**
 * A line that also names what the request sends, so that the compiler finds a misspelled field in a screen and in the
 * practice back office alike: `'/security/note/deleteNote': Takes<{ id: string }, boolean>`.
 */
export type Takes<Fields extends object, Reply> = { fields: Fields; reply: Reply };
