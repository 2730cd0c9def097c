import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { OrderFollowType } from '../domain/customers/customers';
import type { CustomerFormParams } from './form/params';

/** The screens of this folder, with their parameters. */
export type CustomerRoutes = {
  /**
   * From within the tabs the tab of that name comes forward; over other screens it is a list of its own. An open list
   * goes to the class that is named.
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
