/**
 * The fields and the reply of a request: `'/security/note/deleteNote': Takes<{ id: string }, boolean>`. The
 * compiler then finds misspelled fields, in the app and in the practice back office.
 */
export type Takes<Fields extends object, Reply> = { fields: Fields; reply: Reply };
