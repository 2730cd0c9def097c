/** An entry that a form offers: what is stored and what is shown. */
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

/** What a screen that picks one entry answers. */
export type PickerSelection = {
  id: EnumItem['id'];
  name: string;
  /** As the opener gave it, so that one listener can serve several fields. */
  type?: string;
  index: number;
  code?: string;
  actualUse?: string;
};

type Labels<Value extends string> = Readonly<Record<Value, string>>;

const named = <Value extends string>(labels: Labels<Value>, values: Value[]) =>
  values.length ? values : (Object.keys(labels) as Value[]);

/** A table of labels as entries of a form: all of them, or those named, in that order. */
export const items = <Id extends string>(
  labels: Labels<Id>,
  ...ids: NoInfer<Id>[]
): readonly EnumItem<Id>[] => named(labels, ids).map((id) => ({ id, name: labels[id] }));

/** The same as options of a filter. */
export const options = <Value extends string>(
  labels: Labels<Value>,
  ...values: NoInfer<Value>[]
): readonly Readonly<{ value: Value; label: string }>[] =>
  named(labels, values).map((value) => ({ value, label: labels[value] }));
