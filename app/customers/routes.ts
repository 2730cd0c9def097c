import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { OrderFollowType } from '../domain/customers/customers';
import type { CustomerFormParams } from './form/params';

export type CustomerRoutes = {
  /**
   * Opens the tab "客户" from within the tabs, and a list of its own from other screens. A list that is already
   * open changes to the given class.
   */
  CustomerList: { orderFollowTypeEnum?: OrderFollowType } | undefined;
  AddAndModifyCustomer: CustomerFormParams | undefined;
  CustomerSearch: undefined;
  PortPersonSearch: Asked<{ portPersonId: string; portPersonName: string }>;
};

export const screens: Screens<CustomerRoutes> = {
  load: {
    CustomerList: () => require('./CustomerList').CustomerList,
    AddAndModifyCustomer: () => require('./AddAndModifyCustomer').AddAndModifyCustomer,
    CustomerSearch: () => require('./CustomerSearch').CustomerSearch,
    PortPersonSearch: () => require('./PortPersonSearch').PortPersonSearch,
  },
  swipeBack: ['CustomerList', 'AddAndModifyCustomer', 'CustomerSearch', 'PortPersonSearch'],
  needs: {
    PortPersonSearch: { event: true },
  },
};
