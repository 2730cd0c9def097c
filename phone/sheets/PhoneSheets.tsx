import { Fragment } from 'react';

import { useWatched } from '../watched';
import { sheets } from './openSheet';

/** The place where the phone draws its sheets and dialogs. The app's root holds it once, after everything else. */
export const PhoneSheets = () =>
  useWatched(sheets).map(({ key, element }) => <Fragment key={key}>{element}</Fragment>);
