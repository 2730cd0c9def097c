import type { Handset } from '../Handset.ts';
import type { View } from '../View.ts';

/** In ms: how long a wheel turns after the finger has left it. */
const TURN = 500;

/**
 * An iPhone's wheels for a day and a time turn on by themselves. Each reports what all of them show, but only once it
 * rests, and stops if the app sets a date (`RNDateTimePickerComponentView.mm`).
 */
export function turnWheels({ later, note, screen }: Handset, find: () => View | undefined, dates: Date[]) {
  const before = find()?.props.date;
  dates.forEach((date, index) =>
    later(
      () => {
        const wheels = find();
        if (!wheels) return;
        if (wheels.props.date !== before) return note('The app stops a wheel that still turns.');
        screen.tell(wheels, 'topChange', { timestamp: date.getTime(), utcOffset: 0 });
      },
      TURN * (index + 1),
    ),
  );
}
