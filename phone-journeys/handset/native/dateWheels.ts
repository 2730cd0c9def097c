import type { Handset } from '../Handset.ts';
import type { View } from '../View.ts';

/** In ms: how long a wheel turns after the finger has left it. */
const TURN = 500;

/**
 * An iPhone's wheels for a day and a time. They turn on by themselves. Each reports what all of them show, but only once
 * it rests, and stops if the app sets a date. New ones show the date that they are given
 * (`RNDateTimePickerComponentView.mm`).
 */
export function openDateWheels({ later, note, screen }: Handset) {
  const turned = new Map<number, Date>();

  function rest(wheels: View, date: Date) {
    if (!screen.dom.isConnected(wheels)) return;
    if (screen.now(wheels).props.date !== wheels.props.date)
      return note('The app stops a wheel that still turns.');
    turned.set(wheels.tag, date);
    screen.tell(wheels, 'topChange', { timestamp: date.getTime(), utcOffset: 0 });
  }

  return {
    /** Lets one after the other come to rest, so that they show these dates. */
    turn(wheels: View, dates: Date[]) {
      dates.forEach((date, index) => later(() => rest(wheels, date), TURN * (index + 1)));
    },
    shownBy: ({ tag, props }: View) => turned.get(tag) ?? new Date(props.date),
  };
}
