import { createWatched } from '../watched';

export type FillIn = (phone: string, password: string) => void;

/** Fills in the sign-in page. The app lends it while that page is in front. */
export const signInForm = createWatched<FillIn | undefined>(undefined);
