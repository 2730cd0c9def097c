/** The server leaves out what it doesn't know, or sends null. */
export type Told<Facts> = { readonly [Field in keyof Facts]?: Facts[Field] | null };
