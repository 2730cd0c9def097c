import { DeviceEventEmitter, NativeModules } from 'react-native';

type Call = { method: string; param?: object };
type Answer = { seq: number; success: boolean; result?: unknown; message?: string };

const answers: Record<string, unknown> = {};

/**
 * The company's own native part, which release builds have. Import it before anything of the app, which looks for it
 * only once.
 */
export const companyPart = {
  /** The app's calls, oldest first. */
  calls: [] as Call[],
  lastParam: (method: string) => companyPart.calls.findLast((call) => call.method === method)?.param,

  /** Sets the result of all later calls to `method`, or lets them fail with an error. It answers no others. */
  answer: (method: string, result: unknown) => void (answers[method] = result),

  /** Tells the app of a tap in one of its views, or of something else that has happened on the phone. */
  tell: (event: string, payload?: unknown) => void DeviceEventEmitter.emit(event, payload),
};

NativeModules.NativeHelper = {
  getUniqueId: async () => 'PHONE-1',
  execute({ method, param }: Call, hear: (answer: Answer) => void) {
    companyPart.calls.push({ method, param });
    if (!(method in answers)) return;
    const result = answers[method];
    // A failure needs no text.
    if (result instanceof Error) hear({ seq: 1, success: false, message: result.message || undefined });
    else hear({ seq: 1, success: true, result });
  },
};
