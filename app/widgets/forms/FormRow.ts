import type { ComponentType, ReactElement } from 'react';

import type { KnownRow } from './rows/rowShapes';

/** Called with the fields that have changed. */
export type Change<Form> = (part: Partial<Form>) => void;

/** A value, or a function that returns it for what has been entered so far. */
export type Depending<Form, Value> = Value | ((form: Form) => Value);

type DrawTools<Form> = { change: Change<Form>; isLocked: boolean };

/**
 * Draws a control of the form's own. It is drawn again only if its properties differ:
 * pass it the values that it shows and `change` itself, but no functions made in place.
 */
type Draw<Form> = (form: Form, tools: DrawTools<Form>) => ReactElement | null | false;

/** The names of the fields that can hold such a value. */
export type Field<Form, Value> = {
  [Name in keyof Form]-?: NonNullable<Form[Name]> extends Value ? Name : never;
}[keyof Form] &
  string;

/** A row needs a `key` if it has no label, or one that changes or occurs twice. */
type Named<Form> = { key?: string; label: string } | { key: string; label?: Depending<Form, string> };

type Always<Form> = Named<Form> & {
  /** Set by `spreadLabels`. */
  shownLabel?: Depending<Form, string>;
  required?: Depending<Form, boolean>;
  /** The row is hidden while this returns false. */
  shown?: (form: Form) => boolean;
  /** While this returns true, the value is grey and can't be changed. */
  locked?: (form: Form) => boolean;
  placeholder?: Depending<Form, string | undefined>;
  /** Shown in small letters after the label, in rows whose label is above the control. */
  note?: Depending<Form, string | undefined>;
  /** Drawn at the end of the row: a mark, a tick box or a button. */
  end?: Draw<Form>;
  /** Further fields that can be changed in this row, by its `end` or `draw`. */
  also?: readonly (keyof Form & string)[];
};

/** The rows for each entry of a list. For them, the entry is the form. */
type EachRow<Form> = {
  [Name in Field<Form, readonly object[]>]: {
    kind: 'each';
    field: Name;
    /** The entries in words, for a notice that somebody else has changed some. */
    said?: (form: Form) => readonly string[];
    rows: (
      entry: Entry<Form[Name]>,
      around: { index: number; form: Form; change: Change<Form> },
    ) => readonly FormRow<Entry<Form[Name]>>[];
  };
}[Field<Form, readonly object[]>];

export type Entry<List> = NonNullable<List> extends readonly unknown[] ? NonNullable<List>[number] : never;

export type CustomProps<Value> = { value: Value; onChange: (value: Value) => void; isLocked: boolean };

/** A control of the form's own: `Control` for one field, `draw` for any number of them. */
type CustomRow<Form> = {
  kind: 'custom';
  /** Puts the label above the control. */
  isHigh?: boolean;
  /** The value in words, for a notice that somebody else has changed it. Of a list, each entry. */
  said?: (form: Form) => string | readonly string[];
} & (
  | {
      [Name in keyof Form & string]: { field: Name; Control: ComponentType<CustomProps<Form[Name]>> };
    }[keyof Form & string]
  | { field?: keyof Form & string; draw: Draw<Form> }
);

/** One row of the table from which a form is drawn. */
export type FormRow<Form> = Always<Form> & (KnownRow<Form> | EachRow<Form> | CustomRow<Form>);
