import type { Change, FormRow } from '../FormRow';

export type AnyForm = Record<string, any>;
export type AnyRow = FormRow<AnyForm>;

export type RowProps<Kind extends AnyRow['kind']> = {
  row: Extract<AnyRow, { kind: Kind }>;
  /** To draw the row. Only the fields that it takes from here draw it again. */
  form: AnyForm;
  /** For the moment of a tap. */
  readForm: () => AnyForm;
  isLocked: boolean;
  change: Change<AnyForm>;
  onLeave: (field: string) => void;
};
