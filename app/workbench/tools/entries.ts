/*
 * Describes the links of the home page as data and opens them. An Entry carries its label and
 * icon, the rights it needs, a usage report and an open function, and follow is the one place that
 * puts these to work in order. The tools are kept in a record whose keys also form the type of
 * Tool['key'], and toolRows picks from it by key to fill the large and the small row. Visitors
 * stand in the large row only when there are no lead packages to show there.
 */
import { pickPlanRooms } from '../../business/plans/openPlanOfCustomer';
import { navigate, push } from '../../core/navigation/navigation';
import { checkPermission, guard } from '../../core/session/permissions';
import { loadPerson } from '../../core/session/person';
import type { IconName } from '../../core/theme/iconGlyphs';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HomeRedPoints } from '../../domain/replies/brokers/workbench';
import type { GuardedRight } from '../../domain/rights';

/** A link of the home page, with the right that it needs. */
export type Entry = {
  label: string;
  icon: IconName;
  /** If there are several, one of them is enough. */
  right?: GuardedRight | GuardedRight[];
  /** The count of the home page that is shown with the link. */
  badge?: keyof HomeRedPoints;
  /**
   * The arguments of sendBuryingPointAndSave as a tuple, so a change to that function's parameters
   * shows up at each entry.
   */
  usage?: Parameters<typeof sendBuryingPointAndSave>;
  open: () => void;
};

/** Opens the screen, or says which right is missing. */
export function follow({ right, usage, open }: Entry) {
  // Report and opening form one step that is handed to the guard as a whole, so a visit isn't
  // reported before the guard lets it through.
  const enter = () => {
    if (usage) sendBuryingPointAndSave(...usage);
    open();
  };
  // Without a right the entry opens synchronously. With one, the guard decides when and whether
  // enter runs, and follow doesn't wait for it.
  if (right) void guard(right, enter);
  else enter();
}

const FROM_HOME = { 入口: '首页' };

/** Both links open the same screen, with another tab first. */
async function openLeads(entrance: 'CLUE' | 'STALKER') {
  // Neither answer depends on the other, so they are fetched together. The screen is pushed once
  // both are there, and not at all if one of them fails. The permission is passed on to the screen
  // rather than used to refuse entry here.
  const [personInfo, permissionPackge] = await Promise.all([
    loadPerson(),
    checkPermission('KIV_CUSTOMER_BAG_SELECT'),
  ]);
  // The variable names double as the names of the route params, so renaming permissionPackge here
  // would change what the screen receives.
  push('LeadManagement', { entrance, personInfo, permissionPackge });
}

export const houseEntry: Entry = {
  label: '房源管理',
  icon: 'func_fangyuan',
  right: 'KIV_ROOM_SELECT',
  usage: ['ROOM', 'ROOM_QUERY', 'ENTER_ROOM_LIST', FROM_HOME],
  open: () => navigate('NewHouse'),
};

export const customerEntry: Entry = {
  label: '客户管理',
  icon: 'func_kehu',
  right: 'KIV_ORDER_SELECT',
  usage: ['CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'ENTER_CUSTOMER_LIST', FROM_HOME],
  // CustomerList is nested in TabHome, so it is reached by naming it in the params of the outer
  // screen.
  open: () => navigate('TabHome', { screen: 'CustomerList' }),
};

/**
 * Checked with satisfies instead of a type annotation: each entry must fit Entry, yet the exact
 * keys survive. An annotation as Record<string, Entry> would widen Tool['key'] to string, and a
 * misspelt key in toolRows would compile.
 */
const tools = {
  invalidData: {
    label: '数据盘',
    icon: 'func_shujupan',
    right: 'INVALID_DATA_SELECT',
    open: () => push('InvalidHouse', { pageType: 'invalidHouse' }),
  },
  claims: {
    label: '认领房源',
    icon: 'func_renlingfangyuan',
    right: ['KIV_CLAIM_RENT_ROOM', 'KIV_CLAIM_SALE_ROOM', 'KIV_CLAIM_PUT_ROOM'],
    badge: 'claimRoom',
    open: () => push('ClaimHouse'),
  },
  leads: {
    label: '线索管理',
    icon: 'func_xiansuo',
    badge: 'clue',
    // open returns nothing, so the promise is dropped explicitly.
    open: () => void openLeads('CLUE'),
  },
  leadPackages: {
    label: '潜客包',
    icon: 'func_fangke',
    badge: 'notConnectClueManagements',
    open: () => void openLeads('STALKER'),
  },
  visitors: {
    label: '访客追踪',
    icon: 'zuijinfangke',
    badge: 'visitor',
    usage: ['DATA_MODULE', 'RECENT_VISITORS', 'ENTER_RECENT_VISITORS'],
    open: () => push('VisitorList'),
  },
  card: {
    label: '微名片',
    icon: 'func_weimingpian',
    right: 'KIV_MICRO_BUSINESS_CARD',
    usage: ['MARKETING', 'SMALL_CARD', 'ENTER_CARE_MENU', FROM_HOME],
    open: () => push('BusinessCardList'),
  },
  assistant: {
    label: '朋友圈助手',
    icon: 'func_pengyouquan',
    right: 'KIV_MOMENTS_ASSISTANT',
    usage: ['MARKETING', 'FRIEND_ASSISTANT', 'ENTER_FRIEND_ASSISTANT'],
    open: () => push('AssistantTabs'),
  },
  plans: {
    label: '看房方案',
    icon: 'func_kanfangfangan1',
    right: 'KIV_LOOK_ROOM_PLAN',
    usage: ['营销工具', '看房方案', '进入看房方案', FROM_HOME],
    // Starts with the choice of rooms for a plan instead of pushing a screen from here.
    open: () => pickPlanRooms(),
  },
  addressBook: {
    label: '通讯录',
    icon: 'func_tongxunlu',
    usage: ['INTERNAL_TOOLS', 'MAIL_LIST', 'MAIL_LIST_MENU'],
    open: () => push('PersonPage'),
  },
  calculator: {
    label: '房贷计算',
    icon: 'jisuanqi',
    usage: ['INTERNAL_TOOLS', 'MORTGAGE_CALCULATOR', 'ENTER_MORTGAGE_CALCULATOR'],
    open: () => push('Calculator'),
  },
} satisfies Record<string, Entry>;

/**
 * The key travels with the entry because ToolButton looks up the tint by it and SmallTools uses it
 * as the React key.
 */
export type Tool = Entry & { key: keyof typeof tools };

/**
 * The order of the arguments is the order on the screen.
 */
const named = (...keys: Tool['key'][]): Tool[] => keys.map((key) => ({ key, ...tools[key] }));

/**
 * Four large tools and the small ones below them. Brokers with lead packages have those among the large ones.
 */
export const toolRows = (hasPackages: boolean) =>
  hasPackages
    ? {
        large: named('invalidData', 'claims', 'leads', 'leadPackages'),
        small: named('visitors', 'card', 'assistant', 'plans', 'addressBook', 'calculator'),
      }
    : {
        large: named('invalidData', 'claims', 'leads', 'visitors'),
        small: named('card', 'assistant', 'plans', 'addressBook', 'calculator'),
      };

/** The entries of the menu to add something. */
export const additions: Entry[] = [
  {
    label: '拓房',
    icon: 'tuofang',
    // The additions name neither a right nor a usage, so follow would open them straight away.
    open: () => push('AddHouse', { pageType: 'add', leaseType: 'RENT', title: '新增房源', entrance: 'HOME' }),
  },
  { label: '录客', icon: 'tuoke', open: () => push('AddAndModifyCustomer', { from: '首页' }) },
  { label: '投诉', icon: 'tousu', open: () => push('ComplainForm', { isAddComplain: true }) },
];
