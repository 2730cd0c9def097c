import type { Change, FormRow } from '../FormRow';
import type { CalledLater, HandedOn } from './lookOf';

export type AnyForm = Record<string, any>;
export type AnyRow = FormRow<AnyForm>;

type Answered<Value> = Value extends (...given: never[]) => infer Answer ? Answer : Value;
/** A row after its functions have been replaced by what they return for the form. */
type Settled<Row> = Row extends unknown
  ? {
      [Name in keyof Row as Name extends CalledLater ? never : Name]: Name extends HandedOn
        ? Row[Name]
        : Answered<Row[Name]>;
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
