import type { Handset } from '../Handset.ts';

const nothing = () => {};

/** What the app does nothing without. */
const answers: Record<string, unknown> = {
  requestPermissionIOS: { status: 'granted' },
  isWechatInstalled: true,
};

/** The native part that the company's own builds have. It notes what reaches it, and says that all has worked. */
export function companyPart({ own, later, told }: Handset) {
  function execute({ method, param }: { method: string; param?: object }, answer: (answer: object) => void) {
    told.push({ method, param });
    later(() => answer(own({ seq: 1, success: true, result: answers[method] ?? {}, message: '' })));
  }
  return {
    NativeAppEvent: { addListener: nothing, removeListeners: nothing },
    NativeHelper: { getUniqueId: async () => 'handset', execute },
    WechatHelper: { execute },
  };
}

/** Its views, with what the app gives them. */
export const companyViews = {
  ConversationListView: { NativeProps: {} },
  ChatView: { NativeProps: { conversationItem: 'Map' } },
  FrequentMessagesView: { NativeProps: {} },
  UserProfileView: { NativeProps: { userData: 'Map' } },
  BundledCluesView: { NativeProps: {} },
  BundledCluesDetailView: { NativeProps: { detailData: 'String' } },
  DateView: { NativeProps: {} },
  MapMatchHouseView: { NativeProps: {} },
  MapDetailView: { NativeProps: {} },
  IosMapView: { NativeProps: {} },
};
