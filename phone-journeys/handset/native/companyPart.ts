import type { Handset } from '../Handset.ts';

/** What its event source raises. An iPhone complains when the app listens there to anything else. */
const events = [
  'pushNotificationTaped',
  'goToRNPage',
  'didPickDate',
  'totalUnreadCountChanged',
  'mapMatchHouseParamsChanged',
];

/** What the app does nothing without. */
const answersOf = ({ system }: Handset): Record<string, unknown> => ({
  requestPermissionIOS: { status: 'granted' },
  isWechatInstalled: true,
  openPDFPicker:
    system === 'ios'
      ? { fileUrl: 'https://office.test/paper.pdf' }
      : [{ path: '/storage/emulated/0/合同 1.pdf', size: 9000 }],
});

/** Whoever looks into the camera is the broker, but nobody without the number of his identity card. */
const checkFace = ({ certNo }: { certNo?: string }) =>
  certNo
    ? { isSuccess: true, orderNo: 'PASS' }
    : { isSuccess: false, error: { code: '11', domain: 'WBFaceErrorDomainInputParams' } };

/**
 * The native part that the company's own builds have. It notes what reaches it, and says that all has worked. Push
 * messages never get their id, as on a phone without their service.
 */
export function companyPart(handset: Handset) {
  const { system, own, later, told, note } = handset;
  const answers = answersOf(handset);
  function takeStart() {
    const { startedBy } = handset;
    handset.startedBy = undefined;
    return startedBy;
  }
  const listening = {
    addListener(event: string) {
      if (!events.includes(event)) note(`the phone never raises ${event}`);
      if (event !== 'pushNotificationTaped' || system === 'android') return;
      later(() => {
        const notice = takeStart();
        if (notice) handset.emit(event, notice);
      });
    },
    removeListeners() {},
  };
  function execute({ method, param }: { method: string; param?: object }, answer: (answer: object) => void) {
    told.push({ method, param });
    if (method === 'getJpushRegistrationID') return;
    const results: Record<string, () => unknown> = {
      readOfflineNotification: () => ({ extras: takeStart() }),
      tencentFace: () => checkFace(param ?? {}),
    };
    const result = results[method]?.() ?? answers[method] ?? {};
    later(() => answer(own({ seq: 1, success: true, result, message: '' })));
  }
  return {
    NativeHelper: { ...listening, getUniqueId: async () => 'handset', execute },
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
  DateView: { NativeProps: { selectDate: 'Map' } },
  MapMatchHouseView: { NativeProps: { mapFilterParams: 'Map' } },
  MapDetailView: { NativeProps: { houseDetailDic: 'Map' } },
  IosMapView: { NativeProps: { houseDic: 'Map' } },
};
