import type { BandLookRoom } from './viewings.ts';

export const bandLookTodoTypes = {
  APPOINT_BAND_LOOK: '带看待完成',
  COMPANION_BAND_LOOK: '陪同带看',
  AFFIRM_BAND_LOOK: '陪看待确认',
};

/** What a broker has to do for a viewing: lead it, come along, or confirm that he came along. */
export type BandLookTodo = {
  todoId: string;
  todoTypeEnum: keyof typeof bandLookTodoTypes;
  todoTypeEnumDesc: string;
  jsonStr: {
    orderId: string;
    bandLookId: string;
    bandLookTime: { time: number } | null;
    bandLookTimeDesc: string | null;
    customerName: string;
    callerNumber: string;
    /** The broker who leads it. */
    bandLookName: string;
    bandLookTypeEnum: 'FIRST_BAND_LOOK' | 'AGAIN_BAND_LOOK';
    bandLookLocation: string | null;
    latitude: number | null;
    longitude: number | null;
    remark: string | null;
    /** Houses to let, houses for sale, and products of shared offices. */
    bandLookRoomDetailVOS: readonly BandLookRoom[];
    bandLookSaleRoomDetailVOS: readonly BandLookRoom[];
    bandLookShareRoomDetailVOS: readonly BandLookRoom[];
  };
};
