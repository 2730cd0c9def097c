/** For records of the server: it leaves out facts that it doesn't know, or sends null. */
export type Nullable<Facts> = { readonly [Field in keyof Facts]?: Facts[Field] | null };
