import type { Screens } from '../core/navigation/Screens';

/** The screens of this folder, with their parameters. */
export type ComplaintRoutes = {
  /** Whose complaints; without it, those of the signed-in broker. */
  ComplainList: { userInfo?: { id?: string; name?: string } } | undefined;
};

export const screens: Screens<ComplaintRoutes> = {
  load: {
    ComplainList: () => require('./lists/ComplainList').ComplainList,
  },
  swipeBack: ['ComplainList'],
  needs: {},
};
