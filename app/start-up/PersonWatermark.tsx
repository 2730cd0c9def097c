/*
 * Lays a faint, tilted watermark over its children, switched on and off by the `showWaterMark`
 * event.
 */
import { type PropsWithChildren, useState } from 'react';

import { useAppEvent } from '../core/events';
import { loadPerson } from '../core/session/person';
import type { PersonRecord } from '../domain/persons/persons';
import { Watermark } from '../widgets/page/Watermark';

/** Draws the signed-in broker's name over every screen. */
export function PersonWatermark({ children }: PropsWithChildren) {
  const [isShown, setIsShown] = useState(false);
  const [person, setPerson] = useState<Partial<PersonRecord>>({});

  useAppEvent('showWaterMark', (shown) => {
    setIsShown(shown);
    // Loaded anew at each event, so a change of broker shows. Until the record arrives, the former
    // one is used, at first an empty one.
    void loadPerson().then(setPerson);
  });

  return (
    <Watermark
      foreground={isShown}
      watermark={isShown ? watermarkOf(person) : ''}
      itemWidth={190}
      itemHeight={70}
      rotateZ={-15}
      watermarkTextStyle={{ fontSize: 14, opacity: 0.05 }}
    >
      {children}
    </Watermark>
  );
}

/**
 * The name and the last four digits: 王 with a phone ending in 1234 gives 王1234. If either is
 * missing, there is no text.
 */
const watermarkOf = ({ name, phone }: Partial<PersonRecord>) =>
  name && phone ? name + String(phone).slice(-4) : '';
