import type { Change, FormRow } from '../FormRow';
import type { HandedOn, WorkedOut } from './lookOf';

export type AnyForm = Record<string, any>;
export type AnyRow = FormRow<AnyForm>;

type Answered<Value> = Value extends (...given: never[]) => infer Answer ? Answer : Value;
/** A row after what depends on the form has been worked out. Functions that are called later are missing. */
type Settled<Row> = Row extends unknown
  ? {
      [Name in keyof Row]: Name extends WorkedOut
        ? Answered<Row[Name]>
        : Name extends HandedOn
          ? Row[Name]
          : Exclude<Row[Name], (...given: never[]) => unknown>;
    }
  : never;

export type RowProps<Kind extends AnyRow['kind']> = {
  row: Settled<Extract<AnyRow, { kind: Kind }>>;
  /** Only the fields that belong to the row. */
  form: AnyForm;
  isLocked: boolean;
  /** Returns the row and the whole form as they are at the moment of a touch. */
  now: () => { row: Extract<AnyRow, { kind: Kind }>; form: AnyForm };
  change: Change<AnyForm>;
  onLeave: (field: string) => void;
};
