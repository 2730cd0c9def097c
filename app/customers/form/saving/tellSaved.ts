import { recordChanged } from '../../../business/recordChanged';
import { emit } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { loadPerson } from '../../../core/session/person';
import type { CustomerDemand } from '../../../domain/customers/customerOrder';
import { planEntranceSetData } from '../../../domain/viewings/planEntrance';
import type { CustomerFormParams } from '../params';

/** The types of customers who were a lead: the broker's own, one of a package or one of the pool. */
const LEADS = ['dillAdd', 'dillAddClue', 'SHARE_CLUE'];

/** Reloads the lists that show the customer, or the lead or visitor that he came from. */
export function tellCustomerLists(params: CustomerFormParams) {
  if (params.type === 'visitor') recordChanged.visitor();
  if (LEADS.includes(params.type ?? '')) recordChanged.lead();
  recordChanged.customer();
}

type Saved = { orderId: string; body: object; /** He went to a colleague. */ isAllocated: boolean };

/** Tells the screen that opened the form. */
export function tellSaved(params: CustomerFormParams, { orderId, body, isAllocated }: Saved) {
  switch (params.type) {
    case 'dillAddIm': {
      if (isAllocated) break;
      const { callerNumber: phones, imUserId } = params.item;
      emit('privateSuccess', { phones, clueId: orderId, imUserId });
      void linkChat(params.item);
      break;
    }
    case 'dillAddClue':
      emit('refreshClueList', { type: 'ORDER', clueId: orderId });
      break;
    case 'SHARE_CLUE':
      emit('poolLeadTaken', params.shareClueId);
      break;
    case 'plan':
      emit('planRefresh', {
        ...planEntranceSetData('update', { ...(body as CustomerDemand), orderId }),
        orderId,
        isSavePlan: params.isSavePlan,
        opening: params.opening,
      });
      params.onCallBack?.();
  }
}

/** Marks the chat's contact as a customer. The customer is saved even if this fails. */
async function linkChat({ callerNumber, imUserId }: { callerNumber: readonly string[]; imUserId: string }) {
  const { id } = await loadPerson();
  const body = { agentId: id, phones: callerNumber.join(','), userId: imUserId };
  await post(APIS.updateImByAgentAndUserId, body).catch(() => {});
}
