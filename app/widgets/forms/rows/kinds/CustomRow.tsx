/*
 * Draws what the row brings along: `draw` wins whenever the row has that key, otherwise its
 * `Control` edits the one field.
 */
import type { RowProps } from '../RowProps';
import { RowFrame } from './RowFrame';

export function CustomRow({ row, form, isLocked, change }: RowProps<'custom'>) {
  return (
    <RowFrame row={row} isHigh={row.isHigh}>
      {'draw' in row ? (
        row.draw
      ) : (
        <row.Control
          value={form[row.field]}
          isLocked={isLocked}
          onChange={(value: unknown) => change({ [row.field]: value })}
        />
      )}
    </RowFrame>
  );
}
