/*
 * Hands a row's own `Control` the value of its field and turns whatever it reports into a change
 * of that field alone.
 */
import { RowFrame } from './RowFrame';
import type { RowProps } from './RowProps';

export function CustomRow({ row, form, isLocked, change }: RowProps<'custom'>) {
  const { field, Control, isHigh } = row;
  return (
    <RowFrame row={row} isHigh={isHigh}>
      <Control
        value={form[field]}
        isLocked={isLocked}
        onChange={(value: unknown) => change({ [field]: value })}
      />
    </RowFrame>
  );
}
