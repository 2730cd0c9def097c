/** An entry of a form's list: the stored value and its name. */
export type EnumItem<Id = string | number | boolean> = Readonly<{
  id: Id;
  name: string;
  /** A city's code. */
  code?: string;
  /** A building's use. */
  more?: string;
  /** A line of explanation under the name. */
  desc?: string;
  disabled?: boolean;
}>;

/** The answer of a screen on which one entry is picked. */
export type PickerSelection = {
  id: EnumItem['id'];
  name: string;
  /** Returned as the opener has given it, so that one listener can serve several fields. */
  type?: string;
  index: number;
  code?: string;
  actualUse?: string;
};

type Labels<Value extends string> = Readonly<Record<Value, string>>;

const named = <Value extends string>(labels: Labels<Value>, values: Value[]) =>
  values.length ? values : (Object.keys(labels) as Value[]);

/** Entries of a form from a table of labels: all of them, or only `ids` in that order. */
export const items = <Id extends string>(
  labels: Labels<Id>,
  ...ids: NoInfer<Id>[]
): readonly EnumItem<Id>[] => named(labels, ids).map((id) => ({ id, name: labels[id] }));

/** Options of a filter from a table of labels: all of them, or only `values` in that order. */
export const options = <Value extends string>(
  labels: Labels<Value>,
  ...values: NoInfer<Value>[]
): readonly Readonly<{ value: Value; label: string }>[] =>
  named(labels, values).map((value) => ({ value, label: labels[value] }));
