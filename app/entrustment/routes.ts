import type { Screens } from '../core/navigation/Screens';
import type { RoomRecord } from '../domain/houses/roomRecord';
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

  /** The house as it is now: its time is running out. */
  ShortLetter: { roomKivDetail: RoomRecord };
  AdduceEvidence: { roomKivDetail: RoomRecord };
  RoomApplyInValidForm: {
    data: { applyInvalidId: string | null | undefined; operationType: 1 };
    roomKivDetail: Pick<RoomRecord, 'roomId' | 'leaseTypeEnum'>;
  };
};

export const screens: Screens<EntrustmentRoutes> = {
  load: {
    EntrustForm: () => require('./contracts/entrust/EntrustForm').EntrustForm,
    EntrustLook: () => require('./contracts/entrust/EntrustLook').EntrustLook,
    EntrustGuide: () => require('./contracts/entrust/EntrustGuide').EntrustGuide,
    CommissionForm: () => require('./contracts/commission/CommissionForm').CommissionForm,
    RovekForm: () => require('./contracts/commission/RovekForm').RovekForm,
    ShortLetter: () => require('./verification/sms/ShortLetter').ShortLetter,
    AdduceEvidence: () => require('./verification/evidence/AdduceEvidence').AdduceEvidence,
    RoomApplyInValidForm: () => require('./verification/RoomApplyInValidForm').RoomApplyInValidForm,
  },
  swipeBack: [
    'EntrustForm',
    'EntrustLook',
    'EntrustGuide',
    'CommissionForm',
    'RovekForm',
    'ShortLetter',
    'AdduceEvidence',
    'RoomApplyInValidForm',
  ],
  needs: {
    EntrustForm: { roomKivDetail: true, pageType: true },
    EntrustLook: { roomKivDetail: true },
    CommissionForm: { roomKivDetail: true, pageType: true },
    RovekForm: { roomKivDetail: true, key: true },
    ShortLetter: { roomKivDetail: true },
    AdduceEvidence: { roomKivDetail: true },
    RoomApplyInValidForm: { data: true, roomKivDetail: true },
  },
};
