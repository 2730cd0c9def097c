/*
 * Declares the screens for leads and visitors: the parameters each one takes, how its component is
 * loaded, which ones are listed for swiping back, and which parameters they need. `LeadRoutes` is
 * the common key, so a new screen has to be added to the type and to `screens` under the same
 * name. The other imports are types, so the screens' modules are reached through `load`.
 */
import type { Screens } from '../core/navigation/Screens';
import type { LeadForCustomer, VisitorForCustomer } from '../domain/customers/customerSources';
import type { PersonRecord } from '../domain/persons/persons';
import type { ClueRule } from './packages/clueRules';

export type LeadRoutes = {
  /**
   * Shows the broker's own leads first, or with "STALKER" his lead packages if `permissionPackge` allows
   * them.
   */
  LeadManagement:
    | { entrance?: 'CLUE' | 'STALKER'; personInfo?: Partial<PersonRecord>; permissionPackge?: boolean }
    | undefined;
  TurnInvalid: { item: LeadForCustomer };
  /** The id of the package. */
  BundledCluesDetail: { detail: string };
  BundledRuleDetail: { detail: ClueRule };
  ClueRuleList: undefined;

  VisitorList: undefined;
  /** The query of the list of visitors that opens this one. */
  BatchList: Signed & { navTitle: string; data: VisitorQuery };
  /** `single` if the tags are for one visitor and not for a ticked group. */
  SettingTag: Signed & {
    /**
     * An array also for one visitor, who is then the first entry.
     */
    visitorId: string[];
    single?: boolean;
  };
  VisitorDetail: Signed & {
    visitorId: string;
    orderData: VisitorForCustomer;
  };
  FollowForm: Signed & { visitorId: string; visitorName?: string };
};

/**
 * The `personInfo` that the visitor screens share. It is optional and not listed under `needs`, so
 * a screen must cope without it.
 */
type Signed = { personInfo?: Partial<PersonRecord> };
type VisitorQuery = { black: boolean; interactStartTime?: string; interactEndTime?: string };

/**
 * `LeadManagement` stands neither in `swipeBack` nor in `needs`; its parameters may be missing
 * altogether.
 */
export const screens: Screens<LeadRoutes> = {
  load: {
    // Each `require` stands inside a function, so a module is evaluated when its screen is first
    // loaded and not at the start. The paths must stay literal strings, since the bundler resolves
    // them at build time.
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
