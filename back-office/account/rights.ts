/*
 * Sets out which rights go with which position. Four lists of codes are combined into one table,
 * and the keys of that table give the type of a position number, so a position added there extends
 * the type by itself.
 */
import type { Right } from '../../app/domain/rights.ts';

/**
 * Three positions build on this list: BROKER takes it as it stands, TEAM_LEADER and PRIMARY_AGENT
 * add to it. A code added here reaches all three.
 */
const ordinary: Right[] = [
  'KIV_ROOM_SELECT',
  'KIV_SALE_ROOM_SELECT',
  'KIV_ROOM_INVALID_SELECT',
  'KIV_SALE_INVALID_ROOM_SELECT',
  'KIV_ROOM_QUIT_SELECT',
  'KIV_SALE_QUIT_ROOM_SELECT',
  'KIV_PUT_ROOM_SELECT',
  'INVALID_DATA_SELECT',
  'KIV_ROOM_EXPAND_ADD',
  'KIV_SALE_ROOM_ADD',
  'KIV_ROOM_EXPAND_EDIT',
  'KIV_SALE_ROOM_EDIT',
  'KIV_ROOM_INFORMATION_EDIT',
  'KIV_SALE_ROOM_INFORMATION_EDIT',
  'KIV_ROOM_MAINTAIN_EDIT',
  'KIV_AUDIT_APPLY_INVALID',
  'KIV_KEY_UPLOAD',
  'KIV_ENTRUST_EDIT',
  'KVV_SALE_COMMITTEE_EDIT',
  'KIV_EDIT_APPOINT',
  'KIV_COMPLAINT_ADD',
  'KIV_ROOM_SHARE',
  'ROOM_CALL',
  'KIV_SHARE_ROOM_CALL',
  'KIV_ROOM_NOTE_SAVE',
  'ROOM_NOTE_SAVE',
  'KIV_ROOM_CLAIM',
  'KIV_SLAE_ROOM_CLAIM',
  'KIV_PUT_ROOM_CLAIM',
  'KIV_CLAIM_RENT_ROOM',
  'KIV_CLAIM_SALE_ROOM',
  'KIV_CLAIM_PUT_ROOM',
  'KIV_ROOM_EXPAND_SELECT',
  'KIV_ORDER_SELECT',
  'KIV_ORDER_ADD',
  'KIV_ORDER_EDIT',
  'KIV_ORDER_FOLLOW_TYPE_CHANGE',
  'ORDER_CALL',
  'KIV_ORDER_TAKE',
  'KIV_LOOK_ROOM_PLAN',
  'KIV_CUSTOMER_BAG_SELECT',
  'KIV_MICRO_BUSINESS_CARD',
  'KIV_MOMENTS_ASSISTANT',
  'KIV_QUERY_QUANTITATIVE',
];

/**
 * Rights that only team leaders hold. Two codes are left out because they narrow what a leader would see: a
 * photographer's hides shared offices, a primary agent's shows only the houses of primary agents.
 */
const leading: Right[] = [
  'ROOM_EDIT_FOR_ATTACHE',
  'GOOD_ROOM_EDIT',
  'REAL_NUMBER_PARAMETER_SELECT',
  'ROOM_NOTE_DELETE',
  'KIV_ORDER_AUTOMATIC_ALLOCATE',
  'KIV_SHARE_CLUE_VIEW_CALLER',
  'KIV_SHARE_CLUE_TRANSFER',
  'KIV_INVITATION_TRIZ',
];

/**
 * Stands apart from the ordinary list although six of its codes repeat it, so a right added there
 * does not reach photographers.
 */
const photographing: Right[] = [
  'KIV_ROOM_SELECT',
  'KIV_SALE_ROOM_SELECT',
  'KIV_PHOTOGRAPHER_APPOINT',
  'KIV_EDIT_APPOINT',
  'KIV_ROOM_MAINTAIN_EDIT',
  'ROOM_CALL',
  'ROOM_NOTE_SAVE',
];

const assisting: Right[] = ['KIV_MICRO_BUSINESS_CARD', 'KIV_QUERY_QUANTITATIVE'];

/**
 * Entries without a spread hold the list itself and not a copy. Changing BROKER's rights in place
 * would change the ordinary list.
 */
export const positions = {
  TEAM_LEADER: { name: '区域经理', rights: [...ordinary, ...leading] },
  BROKER: { name: '商圈经纪人', rights: ordinary },
  PRIMARY_AGENT: { name: '一手代理专员', rights: [...ordinary, 'PRIMARY_AGENT_ROOM_SELECT'] },
  PHOTOGRAPHER: { name: '实勘摄影师', rights: photographing },
  ASSISTANT: { name: '行政助理', rights: assisting },
};

export type PositionNumber = keyof typeof positions;
