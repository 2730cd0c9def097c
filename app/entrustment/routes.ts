import type { Screens } from '../core/navigation/Screens';
import type { ContractHouse } from './contracts/contractHouse';

/** The screens of this folder, with their parameters. */
export type EntrustmentRoutes = {
  EntrustForm: {
    roomKivDetail: ContractHouse;
    pageType: 'ADD' | 'EDIT';
    /** A new entrustment has to be an exclusive one. */
    isSole?: boolean;
  };
  EntrustLook: { roomKivDetail: ContractHouse; pageType?: 'EDIT' };
  EntrustGuide: undefined;
};

export const screens: Screens<EntrustmentRoutes> = {
  load: {
    EntrustForm: () => require('./contracts/entrust/EntrustForm').EntrustForm,
    EntrustLook: () => require('./contracts/entrust/EntrustLook').EntrustLook,
    EntrustGuide: () => require('./contracts/entrust/EntrustGuide').EntrustGuide,
  },
  swipeBack: ['EntrustForm', 'EntrustLook', 'EntrustGuide'],
  needs: { EntrustForm: ['roomKivDetail', 'pageType'], EntrustLook: ['roomKivDetail'] },
};
