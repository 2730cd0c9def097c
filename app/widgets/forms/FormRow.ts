import type { ComponentProps, ComponentType } from 'react';

import type { EnumItem } from '../../domain/enumItems';
import type { ImageUploadGrid } from '../uploads/ImageUploadGrid';
import type { UploadedImage, UploadedVideo } from '../uploads/uploadedFiles';

/** Takes the fields that have changed. */
export type Change<Form> = (part: Partial<Form>) => void;

/** The fields of a form that can hold such a value. */
type Field<Form, Value> = {
  [Name in keyof Form]-?: NonNullable<Form[Name]> extends Value ? Name : never;
}[keyof Form] &
  string;

type Always<Form> = {
  /** Tells the rows of a form apart. */
  label: string;
  /** Made by `spreadLabels`. */
  shownLabel?: string;
  required?: boolean | ((form: Form) => boolean);
  /** Leaves the row out while it answers false. */
  shown?: (form: Form) => boolean;
  /** Shows the value in grey and lets nobody change it. */
  locked?: (form: Form) => boolean;
  placeholder?: string;
  /** Stands small after the label of a high row. */
  note?: string;
};

type Typed = {
  maxLength?: number;
  /** Stands after the box. */
  unit?: string;
  /** Turns what is typed into what the form keeps. Without it, blanks around it go. */
  clean?: (typed: string) => string;
};

type TextRow<Form> = Typed & {
  /** `number` brings the keys with digits and a point, `digits` those without. */
  kind: 'text' | 'number' | 'digits';
  field: Field<Form, string | number>;
};

/** A box of several lines under its label, with a count of the characters. */
type LongTextRow<Form> = Typed & { kind: 'longText'; field: Field<Form, string>; maxLength: number };

/** Two numbers, as a rule from and to. */
type RangeRow<Form> = Typed & {
  kind: 'range';
  field: Field<Form, string | number>;
  upTo: Field<Form, string | number>;
  placeholders?: readonly [string, string];
};

type Clearable<Form> = {
  /** With it a cross empties the row, and the form takes this. */
  cleared?: Partial<Form>;
};

type Source<Form> = {
  options?: readonly EnumItem[] | ((form: Form) => readonly EnumItem[]);
  /** The path of a list of the server, in place of `options`. */
  url?: string;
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
  nameField: Field<Form, string>;
  open: (form: Form, change: Change<Form>) => void;
};

type RadioRow<Form> = {
  kind: 'radio';
  field: Field<Form, string | number | boolean>;
  options: readonly EnumItem[];
  /** A tap on the chosen answer takes it back. */
  canClear?: boolean;
};

/** Any number of answers, as buttons under the label. The form keeps their ids. */
type MultiRow<Form> = {
  kind: 'multi';
  field: Field<Form, readonly unknown[]>;
  options: readonly EnumItem[];
};

type DateRow<Form> = Clearable<Form> & {
  kind: 'date' | 'dateTime';
  field: Field<Form, string>;
  minDate?: Date | string;
  maxDate?: Date | string;
};

type ImageGrid = ComponentProps<typeof ImageUploadGrid>;

type ImagesRow<Form> = Pick<ImageGrid, 'url' | 'maximum' | 'imgType' | 'typeList' | 'showSelect'> & {
  kind: 'images';
  field: Field<Form, readonly UploadedImage[]>;
};

type VideosRow<Form> = {
  kind: 'videos';
  field: Field<Form, readonly UploadedVideo[]>;
  maximum?: number;
};

/** Only to be read. */
type FactRow<Form> = { kind: 'fact'; text: (form: Form) => string | undefined };

export type CustomProps<Value> = { value: Value; onChange: (value: Value) => void; isLocked: boolean };

/** A control of the form's own. */
type CustomRow<Form> = {
  [Name in keyof Form & string]: {
    kind: 'custom';
    field: Name;
    Control: ComponentType<CustomProps<Form[Name]>>;
    /** Puts the label above the control. */
    isHigh?: boolean;
  };
}[keyof Form & string];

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
    | ImagesRow<Form>
    | VideosRow<Form>
    | FactRow<Form>
    | CustomRow<Form>
  );
