import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import type { Sent } from '../../domain/replies/replies';

/** Loads a customer for a form. A colleague may have removed him meanwhile. */
export const loadCustomer = async (which: Sent<typeof APIS.getOrderDetail>, signal?: AbortSignal) =>
  needed(await get(APIS.getOrderDetail, which, signal), '客户不存在');
