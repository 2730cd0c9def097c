import { Fragment, useSyncExternalStore } from 'react';

import { openSheets, watchSheets } from './sheets/openSheet';

/** The place where the phone draws its sheets and dialogs. The app's root holds it once, after everything else. */
export function PhoneSheets() {
  const sheets = useSyncExternalStore(watchSheets, openSheets, openSheets);
  return sheets.map(({ key, element }) => <Fragment key={key}>{element}</Fragment>);
}
