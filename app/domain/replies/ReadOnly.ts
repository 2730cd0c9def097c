type Plain = string | number | boolean | null | undefined;

/** Data that nobody may change, however deep. Whoever wants a list in another order takes a copy. */
export type ReadOnly<Data> = {
  readonly [Field in keyof Data]: Data[Field] extends Plain ? Data[Field] : ReadOnly<Data[Field]>;
};
