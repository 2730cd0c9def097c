import type { Screens } from '../core/navigation/Screens';
import type { LeadForCustomer, VisitorForCustomer } from '../domain/customers/customerSources';
import type { PersonRecord } from '../domain/persons/persons';
import type { ClueRule } from './packages/clueRules';

/** The screens of this folder, with their parameters. */
export type LeadRoutes = {
  /** Opens on the broker's own leads, with "STALKER" on his lead packages, which take a right ("permissionPackge"). */
  LeadManagement:
    | { entrance?: 'CLUE' | 'STALKER'; personInfo?: Partial<PersonRecord>; permissionPackge?: boolean }
    | undefined;
  TurnInvalid: { item: LeadForCustomer };
  /** The package's id */
  BundledCluesDetail: { detail: string };
  BundledRuleDetail: { detail: ClueRule };
  ClueRuleList: undefined;

  VisitorList: undefined;
  /** What the list of visitors has just asked for */
  BatchList: Signed & { navTitle: string; data: VisitorQuery; eventName?: 'VisitorRefresh' };
  /** `single`: opened for one visitor, and not for those who were ticked. */
  SettingTag: Signed & {
    visitorId: string[];
    single?: boolean;
    eventName?: 'VisitorRefresh' | 'BlackRefresh';
  };
  /** `eventName` goes out when he has changed. */
  VisitorDetail: Signed & {
    visitorId: string;
    orderData: VisitorForCustomer;
    eventName?: 'VisitorRefresh';
  };
  FollowForm: Signed & { visitorId: string };
};

type Signed = { personInfo?: Partial<PersonRecord> };
type VisitorQuery = { black: boolean; interactStartTime?: string; interactEndTime?: string };

export const screens: Screens<LeadRoutes> = {
  load: {
    LeadManagement: () => require('./LeadManagement').LeadManagement,
    TurnInvalid: () => require('./own/TurnInvalid').TurnInvalid,
    BundledCluesDetail: () => require('./packages/BundledCluesDetail').BundledCluesDetail,
    BundledRuleDetail: () => require('./packages/BundledRuleDetail').BundledRuleDetail,
    ClueRuleList: () => require('./packages/ClueRuleList').ClueRuleList,
    VisitorList: () => require('./visitors/lists/VisitorList').VisitorList,
    BatchList: () => require('./visitors/lists/BatchList').BatchList,
    SettingTag: () => require('./visitors/SettingTag').SettingTag,
    VisitorDetail: () => require('./visitors/details/VisitorDetail').VisitorDetail,
    FollowForm: () => require('./visitors/details/FollowForm').FollowForm,
  },
  swipeBack: [
    'TurnInvalid',
    'BundledCluesDetail',
    'BundledRuleDetail',
    'ClueRuleList',
    'VisitorList',
    'BatchList',
    'SettingTag',
    'VisitorDetail',
    'FollowForm',
  ],
  needs: {
    TurnInvalid: { item: true },
    BundledCluesDetail: { detail: true },
    BundledRuleDetail: { detail: true },
    BatchList: { navTitle: true, data: true },
    SettingTag: { visitorId: true },
    VisitorDetail: { visitorId: true, orderData: true },
    FollowForm: { visitorId: true },
  },
};
