import type { ContractRecord } from '../../contracts/dealContracts.ts';
import type { CustomerListQuery, CustomersWish } from '../../customers/customerQueries.ts';
import type {
  CustomerListRecord,
  CustomerOrder,
  FollowAccessory,
  OrderFollowRecord,
} from '../../customers/customerOrder.ts';
import type { OrderFollowType } from '../../customers/customers.ts';
import type { PoolLeadForCustomer } from '../../customers/customerSources.ts';
import type { SentCustomer } from '../../customers/sentCustomer.ts';
import type { EnumItem } from '../../enumItems.ts';
import type { RecommendedRoom } from '../../houses/houseRecords.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** Lists of choices in the customer form. */
type Choices =
  | 'order/queryBusinessSegmentsEnum'
  | 'order/queryRequirementTypeEnum'
  | 'order/queryOrderChannelEnum'
  | 'order/queryOrderSourceEnum'
  | 'order/queryOrderLineTypeEnum'
  | 'enums/queryRentTypeEnum'
  | 'enums/queryOrderCompanyIndustryEnum';

/** Declares a lead useless. The other fields of the lead are sent, too. */
export type UselessLead = {
  clueId: string;
  clueStatus: 'INVALID';
  orderInvalidReasonEnum: string;
  remark: string;
};

/** Reports the progress with a customer. */
type FollowUp = Pick<
  CustomerOrder,
  'orderId' | 'orderFollowStatusEnum' | 'orderRequirementTypeEnum' | 'orderPutOffReasonEnum'
> & { appFollowInfo: string };

export type CustomerReplies = Record<
  `/openapi/combo/${Choices}`,
  Takes<object, readonly EnumItem<string>[] | null>
> & {
  // These four answer the id of the saved customer.
  '/security/order/order/saveOrder': Takes<SentCustomer, string | null>;
  '/security/order/order/saveOrderForAutomaticAllocate': Takes<SentCustomer, string | null>;
  '/security/order/order/updateOrder': Takes<SentCustomer, string | null>;
  '/security/clue/clue/changeClueStatus': Takes<SentCustomer | UselessLead, string | null>;

  // These answer whether it was done.
  '/security/followinfo/followinfo/saveOrderFollowInfo': Takes<FollowUp, boolean | null>;
  '/security/order/order/changeOrderFollowType': Takes<
    {
      orderId: string;
      orderFollowTypeEnum: OrderFollowType | undefined;
      followInfo: string;
      accessoryList: FollowAccessory[];
    },
    boolean | null
  >;
  '/security/order/order/rejectOrder': Takes<
    { orderId: string; remark: string; imgUrl?: string[]; accessoryList?: FollowAccessory[] },
    boolean | null
  >;
  /** A leader refuses that a customer was moved to another class. */
  '/security/order/order/auditOrderFollowType': Takes<
    { orderFollowId: string; auditEnum: 'AUDIT_REJECT'; auditRejectReason: string },
    boolean | null
  >;

  '/security/order/order/canChangeCity': Takes<object, boolean | null>;
  '/security/order/order/automaticSwitchIsOpen': Takes<object, boolean | null>;
  /** `id` is the phone number. */
  '/security/order/order/checkCallerNumberExist': Takes<{ id: string }, boolean | null>;

  '/security/order/order/pageOrderKiv': Takes<CustomerListQuery, PageResult<CustomerListRecord>>;
  '/security/order/order/getOrderRequirementStatistics': Takes<
    CustomerListQuery,
    { urgencyAmount: number; priorityAmount: number }
  >;
  /** With `edit`, the customer's messenger account isn't masked. */
  '/security/order/order/getOrderDetail': Takes<{ orderId: string; edit?: boolean }, CustomerOrder>;
  /** `value` is a name, a phone number or a staff number. */
  '/security/order/order/queryPortPersonInfo': Takes<
    { value: string | undefined },
    { id: string; name: string; positionName: string } | null
  >;
  '/security/order/order/getThirdPlatformAccount': Takes<{ orderId: string }, string | null>;
  '/security/followinfo/followinfo/pageOrderFollowInfo': Takes<
    { orderId: string },
    PageResult<OrderFollowRecord>
  >;
  /** Houses that suit what a customer is looking for. */
  '/security/room/room/pageRoomKivForRecommend': Takes<CustomersWish, PageResult<RecommendedRoom>>;
  /** Ids of the contracts with a customer. `id` is the customer's. */
  '/security/contract/contract/queryContractDetail': Takes<{ id: string }, string[] | null>;
  '/security/contract/contract/getContractDetail': Takes<{ id: string }, ContractRecord>;
  '/security/shareclue/shareclue/initOrderInfoByShareClueId': Takes<
    { id: string },
    PoolLeadForCustomer | null
  >;
};
