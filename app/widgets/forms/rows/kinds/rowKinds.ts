/*
 * Maps the `kind` of a row to the component that draws it. `TextRow` and `DateRow` serve several
 * kinds and look at `row.kind` again for the keyboard or the picker's mode.
 */
import { FactRow, MultiRow, PickRow, RadioRow, SelectRow } from './ChoiceRows';
import { CustomRow } from './CustomRow';
import { DateRangeRow, DateRow } from './DateRow';
import { ImagesRow, MediaRow, VideosRow } from './FileRows';
import { LongTextRow, RangeRow, TextRow } from './TextRows';

export const rowKinds = {
  text: TextRow,
  number: TextRow,
  digits: TextRow,
  phone: TextRow,
  longText: LongTextRow,
  range: RangeRow,
  select: SelectRow,
  pick: PickRow,
  radio: RadioRow,
  multi: MultiRow,
  date: DateRow,
  dateTime: DateRow,
  dateRange: DateRangeRow,
  images: ImagesRow,
  videos: VideosRow,
  media: MediaRow,
  fact: FactRow,
  custom: CustomRow,
};
