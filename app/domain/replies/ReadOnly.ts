type Plain = string | number | boolean | null | undefined;

/** Read-only on every level, because screens share what the server has answered. To sort a list, copy it. */
export type ReadOnly<Data> = {
  readonly [Field in keyof Data]: Data[Field] extends Plain ? Data[Field] : ReadOnly<Data[Field]>;
};
