import type { ComponentProps, ComponentType, ReactElement } from 'react';

import type { EnumItem } from '../../domain/enumItems';
import type { ChoicePath, PathTo } from '../../domain/replies/replies';
import type { ImageUploadGrid } from '../uploads/ImageUploadGrid';
import type { TileOptions } from '../uploads/tiles/UploadGrid';
import type { UploadedFile, UploadedImage, UploadedVideo } from '../uploads/uploadedFiles';

/** Takes the fields that have changed. */
export type Change<Form> = (part: Partial<Form>) => void;

/** The same for every form, or read from what has been entered. */
export type Depending<Form, Value> = Value | ((form: Form) => Value);

export type DrawTools<Form> = { change: Change<Form>; isLocked: boolean };

/**
 * Draws a piece of the form's own. It is drawn again when the element's properties differ, so hand it the values
 * that it shows and `change` as it is, and let it make its own functions.
 */
export type Draw<Form> = (form: Form, tools: DrawTools<Form>) => ReactElement | null | false;

/** The fields of a form that can hold such a value. */
type Field<Form, Value> = {
  [Name in keyof Form]-?: NonNullable<Form[Name]> extends Value ? Name : never;
}[keyof Form] &
  string;

/** Rows without a label, and with one that others have or that changes, are told apart by their key. */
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

type Typed<Form> = {
  maxLength?: number;
  /** Stands after the box. */
  unit?: Depending<Form, string | undefined>;
  /** Turns what is typed into what the form keeps. Without it, blanks around it go. */
  clean?: (typed: string) => string;
};

type TextRow<Form> = Typed<Form> & {
  /** `number` brings the keys with digits and a point, `digits` those without. */
  kind: 'text' | 'number' | 'digits';
  field: Field<Form, string | number>;
};

/** A box of several lines under its label, with a count of the characters. */
type LongTextRow<Form> = Typed<Form> & {
  kind: 'longText';
  field: Field<Form, string>;
  maxLength: number;
};

/** Two numbers, as a rule from and to. */
type RangeRow<Form> = Typed<Form> & {
  kind: 'range';
  field: Field<Form, string | number>;
  upTo: Field<Form, string | number>;
  keys?: 'number' | 'digits';
  separator?: string;
  placeholders?: readonly [string, string];
};

type Clearable<Form> = {
  /** With it a cross empties the row, and the form takes this. */
  cleared?: Partial<Form>;
};

type Source<Form> = {
  options?: Depending<Form, readonly EnumItem[]>;
  /** The path of a list of the server, in place of `options`. */
  url?: Depending<Form, ChoicePath | undefined>;
};

/** One entry of a list, from a sheet or, with `onScreen`, from a screen of its own. */
type SelectRow<Form> = Clearable<Form> &
  Source<Form> & {
    kind: 'select';
    field: Field<Form, string | number | boolean>;
    /** Where the form keeps the entry's name; needed when `options` is no ready list. */
    nameField?: Field<Form, string>;
    /** Without it, the label. */
    title?: string;
    onScreen?: boolean;
    canChoose?: (option: EnumItem) => boolean;
  };

/** Whatever another screen answers. `open` opens it and hands the answer to `change`. */
type PickRow<Form> = Clearable<Form> & {
  kind: 'pick';
  /** By which the checks know the row. */
  field?: keyof Form & string;
  nameField: Field<Form, string>;
  open: (form: Form, change: Change<Form>) => void;
};

type RadioRow<Form> = {
  kind: 'radio';
  field: Field<Form, string | number | boolean>;
  options: Depending<Form, readonly EnumItem[]>;
  /** A tap on the chosen answer takes it back. */
  canClear?: boolean;
};

/** Any number of answers, as buttons under the label. The form keeps their ids. */
type MultiRow<Form> = {
  kind: 'multi';
  field: Field<Form, readonly unknown[]>;
  options: Depending<Form, readonly EnumItem[]>;
};

type Dates<Form> = {
  minDate?: Depending<Form, Date | string | undefined>;
  maxDate?: Depending<Form, Date | string | undefined>;
};

type DateRow<Form> = Clearable<Form> &
  Dates<Form> & { kind: 'date' | 'dateTime'; field: Field<Form, string> };

/** Two days of which the second never lies before the first. */
type DateRangeRow<Form> = Clearable<Form> &
  Dates<Form> & {
    kind: 'dateRange';
    field: Field<Form, string>;
    upTo: Field<Form, string>;
    placeholders?: readonly [string, string];
  };

type ImageGrid = ComponentProps<typeof ImageUploadGrid>;

type ImagesRow<Form> = Pick<
  ImageGrid,
  'imgType' | 'typeList' | 'showSelect' | 'kindField' | 'from' | 'picks'
> & {
  kind: 'images';
  url: Depending<Form, PathTo<string>>;
  maximum?: Depending<Form, number>;
} & Tiles<Form, UploadedImage>;

type VideosRow<Form> = { kind: 'videos'; maximum?: Depending<Form, number> } & Tiles<Form, UploadedVideo>;

/** The list that holds the files, and what the form says about each. */
type Tiles<Form, File> = {
  [Name in Field<Form, readonly File[]>]: { field: Name } & TileOptions<Entry<Form[Name]>>;
}[Field<Form, readonly File[]>];

/** Pictures and videos together. */
type MediaRow<Form> = { kind: 'media'; field: Field<Form, readonly UploadedFile[]> };

/** Only to be read. */
type FactRow<Form> = { kind: 'fact'; text: (form: Form) => string | undefined };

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

type Entry<List> = NonNullable<List> extends readonly unknown[] ? NonNullable<List>[number] : never;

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
export type FormRow<Form> = Always<Form> &
  (
    | TextRow<Form>
    | LongTextRow<Form>
    | RangeRow<Form>
    | SelectRow<Form>
    | PickRow<Form>
    | RadioRow<Form>
    | MultiRow<Form>
    | DateRow<Form>
    | DateRangeRow<Form>
    | ImagesRow<Form>
    | VideosRow<Form>
    | MediaRow<Form>
    | FactRow<Form>
    | EachRow<Form>
    | CustomRow<Form>
  );
