import type { Screens } from '../core/navigation/Screens';

/** The screens of this folder, with their parameters. */
export type WorkbenchRoutes = {
  Calculator: undefined;
  Taxation: undefined;
  Coin: undefined;
  QuantifyList: undefined;
};

export const workbenchScreens = {
  load: {
    Calculator: () => require('./web-pages/Calculator').Calculator,
    Taxation: () => require('./web-pages/Taxation').Taxation,
    Coin: () => require('./web-pages/Coin').Coin,
    QuantifyList: () => require('./quantify/QuantifyList').QuantifyList,
  },
  swipeBack: ['Calculator', 'Taxation', 'Coin', 'QuantifyList'],
} satisfies Screens<WorkbenchRoutes>;
