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
  CommissionForm: { roomKivDetail: ContractHouse; pageType: 'ADD' | 'EDIT' };
  /** Opened by the form with this key, which closes with it. */
  RovekForm: { roomKivDetail: ContractHouse; key: string };
};

export const screens: Screens<EntrustmentRoutes> = {
  load: {
    EntrustForm: () => require('./contracts/entrust/EntrustForm').EntrustForm,
    EntrustLook: () => require('./contracts/entrust/EntrustLook').EntrustLook,
    EntrustGuide: () => require('./contracts/entrust/EntrustGuide').EntrustGuide,
    CommissionForm: () => require('./contracts/commission/CommissionForm').CommissionForm,
    RovekForm: () => require('./contracts/commission/RovekForm').RovekForm,
  },
  swipeBack: ['EntrustForm', 'EntrustLook', 'EntrustGuide', 'CommissionForm', 'RovekForm'],
  needs: {
    EntrustForm: ['roomKivDetail', 'pageType'],
    EntrustLook: ['roomKivDetail'],
    CommissionForm: ['roomKivDetail', 'pageType'],
    RovekForm: ['roomKivDetail', 'key'],
  },
};
