import type { ComponentProps } from 'react';

import type { EnumItem } from '../../../domain/enumItems';
import type { ChoicePath, PathTo } from '../../../domain/replies/replies';
import type { ImageUploadGrid } from '../../uploads/ImageUploadGrid';
import type { TileOptions } from '../../uploads/tiles/UploadGrid';
import type { UploadedFile, UploadedImage, UploadedVideo } from '../../uploads/uploadedFiles';
import type { Change, Depending, Entry, Field } from '../FormRow';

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
  /** Brings the keyboard as soon as the form opens. */
  autoFocus?: boolean;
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
  options?: Depending<Form, readonly EnumItem[] | undefined>;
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
  /** The field by which checks name the row. */
  field?: keyof Form & string;
  open: (form: Form, change: Change<Form>) => void;
  /** How many lines the words may take; one unless it says more. */
  lines?: number;
  /** What was chosen in words: a field of the form, or read from several. */
} & (
    | { nameField: Field<Form, string>; text?: undefined }
    | { nameField?: undefined; text: (form: Form) => string }
  );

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
  Dates<Form> & {
    kind: 'date' | 'dateTime';
    field: Field<Form, string>;
    /** Judges a chosen time in place of `minDate` and `maxDate`, and says what speaks against it. */
    faultOf?: (text: string) => string | undefined;
  };

/** Two days of which the second never lies before the first. */
type DateRangeRow<Form> = Clearable<Form> &
  Dates<Form> & {
    kind: 'dateRange';
    field: Field<Form, string>;
    upTo: Field<Form, string>;
    placeholders?: readonly [string, string];
    /** Between which days the second one lies. With it, the second is asked for once the first is known. */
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

/** The list that holds the files, and what the form says about each. */
type Tiles<Form, File> = {
  [Name in Field<Form, readonly File[]>]: { field: Name } & TileOptions<Entry<Form[Name]>>;
}[Field<Form, readonly File[]>];

/** Pictures and videos together. */
type MediaRow<Form> = { kind: 'media'; field: Field<Form, readonly UploadedFile[]> };

/** Only to be read. */
type FactRow<Form> = { kind: 'fact'; text: (form: Form) => string | undefined };

/** What the ready-made controls of a form need to know. */
export type Shape<Form> =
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
