import type { ComponentType, ReactElement } from 'react';

import type { Shape } from './rows/rowShapes';

/** Takes the fields that have changed. */
export type Change<Form> = (part: Partial<Form>) => void;

/** The same for every form, or read from what has been entered. */
export type Depending<Form, Value> = Value | ((form: Form) => Value);

type DrawTools<Form> = { change: Change<Form>; isLocked: boolean };

/**
 * Draws a part of the form's own. It is drawn again only when its properties differ: give it the values that it shows
 * and `change` itself, but no functions made in place.
 */
type Draw<Form> = (form: Form, tools: DrawTools<Form>) => ReactElement | null | false;

/** The fields of a form that can hold such a value. */
export type Field<Form, Value> = {
  [Name in keyof Form]-?: NonNullable<Form[Name]> extends Value ? Name : never;
}[keyof Form] &
  string;

/** Rows need a key when they have no label, or one that changes or occurs twice. */
type Named<Form> = { key?: string; label: string } | { key: string; label?: Depending<Form, string> };

type Always<Form> = Named<Form> & {
  /** Made by `spreadLabels`. */
  shownLabel?: Depending<Form, string>;
  required?: Depending<Form, boolean>;
  /** Leaves the row out while it answers false. */
  shown?: (form: Form) => boolean;
  /** Shows the value in grey and lets nobody change it. */
  locked?: (form: Form) => boolean;
  placeholder?: Depending<Form, string | undefined>;
  /** Stands small after the label of a high row. */
  note?: Depending<Form, string | undefined>;
  /** Stands at the end of the row: a mark, a tick box, a button. */
  end?: Draw<Form>;
};

/** The rows of every entry of a list. They take the entry for their form. */
type EachRow<Form> = {
  [Name in Field<Form, readonly object[]>]: {
    kind: 'each';
    field: Name;
    rows: (
      entry: Entry<Form[Name]>,
      around: { index: number; form: Form; change: Change<Form> },
    ) => readonly FormRow<Entry<Form[Name]>>[];
  };
}[Field<Form, readonly object[]>];

export type Entry<List> = NonNullable<List> extends readonly unknown[] ? NonNullable<List>[number] : never;

export type CustomProps<Value> = { value: Value; onChange: (value: Value) => void; isLocked: boolean };

/** A control of the form's own, for one field or, with `draw`, for as many as it likes. */
type CustomRow<Form> = {
  kind: 'custom';
  /** Puts the label above the control. */
  isHigh?: boolean;
} & (
  | {
      [Name in keyof Form & string]: { field: Name; Control: ComponentType<CustomProps<Form[Name]>> };
    }[keyof Form & string]
  | { field?: keyof Form & string; draw: Draw<Form> }
);

/** One line of a form's table. */
export type FormRow<Form> = Always<Form> & (Shape<Form> | EachRow<Form> | CustomRow<Form>);
