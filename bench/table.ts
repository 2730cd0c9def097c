import type { Effort } from './watch';

const WIDTHS = [32, 10, 10, 8, 14];

const line = (cells: string[]) =>
  cells
    .map((cell, column) => (column ? cell.padStart(WIDTHS[column]) : cell.padEnd(WIDTHS[column])))
    .join('');
const ms = (time: number) => `${Math.round(time)} ms`;

export const titles = line(['', 'app', 'bare page', 'ratio', 'longest task']);

/** `what` is the number to compare: the broker's wait, or the work of the page. */
export const row = (name: string, what: 'wait' | 'work', [app, bare]: readonly Effort[]) =>
  line([
    name,
    ms(app[what]),
    bare ? ms(bare[what]) : '',
    bare ? (app[what] / bare[what]).toFixed(1) : '',
    // For a start the browser reports only tasks over 50 ms.
    app.longest ? ms(app.longest) : '< 50 ms',
  ]);
