import { Fragment } from 'react';

import { useWatched } from '../watched';
import { sheets } from './openSheet';

/** Draws the open sheets and dialogs. It has to be the last child of the app's root, to be on top. */
export const PhoneSheets = () =>
  useWatched(sheets).map(({ key, element }) => <Fragment key={key}>{element}</Fragment>);
