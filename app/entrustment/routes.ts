/*
 * Declares the screens for entrustments and proofs: what each one must be given, and how it is
 * loaded. `EntrustmentRoutes` holds the parameters as types, and `screens` is typed by it. A new
 * screen therefore needs its parameters here and its loader below.
 */
import type { Screens } from '../core/navigation/Screens';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { ContractHouse } from './contracts/contractHouse';

export type EntrustmentRoutes = {
  EntrustForm: {
    roomKivDetail: ContractHouse;
    pageType: 'ADD' | 'EDIT';
    /** The new entrustment must be an exclusive one. */
    isSole?: boolean;
  };
  EntrustLook: { roomKivDetail: ContractHouse; pageType?: 'EDIT' };
  EntrustGuide: undefined;
  CommissionForm: { roomKivDetail: ContractHouse; pageType: 'ADD' | 'EDIT' };
  /** `key` is the route key of the form below, which closes together with this one. */
  RovekForm: { roomKivDetail: ContractHouse; key: string };

  /** Must be loaded just before, because the time left is counted from it. */
  ShortLetter: { roomKivDetail: RoomRecord };
  AdduceEvidence: { roomKivDetail: RoomRecord };
  RoomApplyInValidForm: {
    data: { applyInvalidId: string | null | undefined; operationType: 1 };
    /**
     * `leaseTypeEnum` is required because the form chooses its requests by it. The number is
     * merely passed on for display and may be left out.
     */
    roomKivDetail: Pick<RoomRecord, 'roomId' | 'leaseTypeEnum'> & Partial<Pick<RoomRecord, 'roomNo'>>;
  };
};

/**
 * `needs` repeats the required parameters as values, since types don't exist at run time. Optional
 * ones such as `isSole` are left out there, and `EntrustGuide` has no entry because it takes none.
 * Keep it in step with the types above.
 */
export const screens: Screens<EntrustmentRoutes> = {
  load: {
    // The `require` stands inside a function, so this table doesn't load the screens' modules
    // itself; each is loaded when its function is called.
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
