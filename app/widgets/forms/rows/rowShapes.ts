import type { ComponentProps } from 'react';

import type { EnumItem } from '../../../domain/enumItems';
import type { ChoicePath, PathTo } from '../../../domain/replies/replies';
import type { ImageUploadGrid } from '../../uploads/ImageUploadGrid';
import type { TileOptions } from '../../uploads/tiles/UploadGrid';
import type { UploadedFile, UploadedImage, UploadedVideo } from '../../uploads/uploadedFiles';
import type { Change, Depending, Entry, Field } from '../FormRow';

type Typed<Form> = {
  maxLength?: number;
  /** Shown after the box. */
  unit?: Depending<Form, string | undefined>;
  /** Turns the typed text into the stored one. By default blanks around it are removed. */
  clean?: (typed: string) => string;
};

type TextRow<Form> = Typed<Form> & {
  /** `number` opens a keyboard with digits and a point, `digits` one without the point, `phone` one with a dash. */
  kind: 'text' | 'number' | 'digits' | 'phone';
  field: Field<Form, string | number>;
};

/** A box of several lines below its label, with a count of its characters. */
type LongTextRow<Form> = Typed<Form> & {
  kind: 'longText';
  field: Field<Form, string>;
  maxLength: number;
  /** Opens the keyboard together with the form. */
  autoFocus?: boolean;
};

/** Two numbers, usually the ends of a range. */
type RangeRow<Form> = Typed<Form> & {
  kind: 'range';
  field: Field<Form, string | number>;
  upTo: Field<Form, string | number>;
  keys?: 'number' | 'digits';
  separator?: string;
  placeholders?: readonly [string, string];
};

type Clearable<Form> = {
  /** Shows a cross that clears the row by setting these fields. */
  cleared?: Partial<Form>;
};

type Source<Form> = {
  options?: Depending<Form, readonly EnumItem[] | undefined>;
  /** Loads the options from this path, in place of `options`. */
  url?: Depending<Form, ChoicePath | undefined>;
};

/** One entry of a list, chosen in a sheet or, with `onScreen`, on a screen of its own. */
type SelectRow<Form> = Clearable<Form> &
  Source<Form> & {
    kind: 'select';
    field: Field<Form, string | number | boolean>;
    /** The field for the name of the entry. Needed unless `options` is a ready list. */
    nameField?: Field<Form, string>;
    /** By default the label. */
    title?: string;
    onScreen?: boolean;
    canChoose?: (option: EnumItem) => boolean;
  };

/** A value that is chosen on another screen. `open` opens that screen and passes its answer to `change`. */
type PickRow<Form> = Clearable<Form> & {
  kind: 'pick';
  /** The field that checks of this row name. */
  field?: keyof Form & string;
  open: (form: Form, change: Change<Form>) => void;
  /** How many lines the text may take; by default one. */
  lines?: number;
  /** The text to show: a field of the form, or a function that makes it from several. */
} & (
    | { nameField: Field<Form, string>; text?: undefined }
    | { nameField?: undefined; text: (form: Form) => string }
  );

type RadioRow<Form> = {
  kind: 'radio';
  field: Field<Form, string | number | boolean>;
  options: Depending<Form, readonly EnumItem[]>;
  /** A second tap on the chosen option clears it. */
  canClear?: boolean;
};

/** Any number of options, as buttons below the label. The form stores their ids. */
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
  Dates<Form> & {
    kind: 'date' | 'dateTime';
    field: Field<Form, string>;
    /** Checks a chosen time in place of `minDate` and `maxDate`. Returns why it can't be taken. */
    faultOf?: (text: string) => string | undefined;
  };

/** Two days, the second not before the first. */
type DateRangeRow<Form> = Clearable<Form> &
  Dates<Form> & {
    kind: 'dateRange';
    field: Field<Form, string>;
    upTo: Field<Form, string>;
    placeholders?: readonly [string, string];
    /** The limits of the second day. With them it can be chosen only after the first. */
    ends?: Depending<Form, { minDate?: string; maxDate?: string; outsideText?: string }>;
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

/** The field with the list of files, and the options for each of them. */
type Tiles<Form, File> = {
  [Name in Field<Form, readonly File[]>]: { field: Name } & TileOptions<Entry<Form[Name]>>;
}[Field<Form, readonly File[]>];

/** Pictures and videos together. */
type MediaRow<Form> = { kind: 'media'; field: Field<Form, readonly UploadedFile[]> };

/** A text that can't be changed. */
type FactRow<Form> = { kind: 'fact'; text: (form: Form) => string | undefined };

/** All kinds of rows with a ready-made control. */
export type KnownRow<Form> =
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
  | FactRow<Form>;
