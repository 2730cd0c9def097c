import { readFileSync } from 'node:fs';

import type { Handset } from '../Handset.ts';
import { textsBeside } from './captures.ts';
import { requestSender } from './network.ts';
import { shelf } from './shelf.ts';

type Answer = (...answers: unknown[]) => void;

/** An animation gives its way frame by frame. */
type Motion = { toValue: number; frames: number[] };
/** In ms. */
const FRAME = 1000 / 60;

/** Phones say of no other addresses whether an app opens them. */
const [, { schemes }] = JSON.parse(readFileSync('app.json', 'utf8')).expo.plugins.find(([name]: string) =>
  name.endsWith('withOtherApps'),
);
const isDeclared = (address: string) => ['http', 'https', ...schemes].includes(address.split(':')[0]);

export function dimensionsOf({ system, size }: Pick<Handset, 'system' | 'size'>) {
  const { width, height, density } = size;
  const window = { width, height, scale: density, fontScale: 1 };
  if (system === 'ios') return { window, screen: window };
  const pixels = { ...window, width: width * density, height: height * density, densityDpi: 160 * density };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

/** React Native's modules, and those of packages that are made like them. */
export function reactModules(handset: Handset) {
  const { system, own, later } = handset;
  const isIOS = system === 'ios';
  const answerLater = (answer: Answer | undefined, ...answers: unknown[]) =>
    later(() => answer?.(...own(answers)));

  const constants: Record<string, object> = {
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 88, patch: 2 }, Version: handset.version },
    DeviceInfo: { Dimensions: dimensionsOf(handset) },
    SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
    SettingsManager: { settings: {} },
    // At a cold start an Android doesn't know its bars yet.
    RNCSafeAreaContext: { initialWindowMetrics: isIOS ? handset.safeArea : null },
  };

  const kept = new Map<string, string>();
  /** Android's dialogs for days and times. Without a `date` the broker closes them. */
  const dialog = (action: string) => ({
    open: async () =>
      handset.date
        ? { action, timestamp: handset.date.getTime(), utcOffset: 0 }
        : { action: 'dismissedAction' },
  });

  const modules = {
    Networking: { sendRequest: requestSender(handset) },
    Clipboard: { setString: (text: string) => void (handset.clipboard = text) },
    RNCAsyncStorage: {
      multiGet: (keys: string[], answer: Answer) =>
        answerLater(
          answer,
          null,
          [...keys].map((key) => [key, kept.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], answer: Answer) =>
        answerLater(answer, null, void pairs.forEach(([key, text]) => kept.set(key, text))),
      multiRemove: (keys: string[], answer: Answer) =>
        answerLater(answer, null, void keys.forEach((key) => kept.delete(key))),
      getAllKeys: (answer: Answer) => answerLater(answer, null, [...kept.keys()]),
    },
    [isIOS ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: {
      queueAndExecuteBatchedOperations: null,
      startAnimatingNode(_id: number, _view: number, { toValue, frames }: Motion, done: Answer) {
        later(() => done(own({ finished: true, value: toValue })), frames.length * FRAME);
      },
    },
    [isIOS ? 'LinkingManager' : 'IntentAndroid']: {
      canOpenURL: async (address: string) => isDeclared(address),
      /** An iPhone tells his no as if no app could open it (`RCTLinkingManager.mm`). */
      async openURL(address: string) {
        if (isIOS && !handset.isWilling) throw new Error(`Unable to open URL: ${address}`);
        handset.opened.push(address);
      },
    },
    AlertManager: { alertWithArgs: ({ title }: { title: string }) => void handset.toasts.push(title) },
    /** Androids since version 12 leave the app open behind others. */
    DeviceEventManager: { invokeDefaultBackPressHandler: () => later(() => handset.turnApp('background')) },
    NativeDOMCxx: handset.screen.dom,
    RNCDatePicker: dialog('dateSetAction'),
    RNCTimePicker: dialog('timeSetAction'),
    /** An iPhone's own sheet of choices. */
    ActionSheetManager: {
      showActionSheetWithOptions({ options }: { options: string[] }, answer: Answer) {
        // `RCTActionSheetManager.mm` says only on iPads where a sheet opens.
        if (handset.size.width > 500) handset.note('an unfolded iPhone crashes: this sheet has no place');
        const choose = (choice: string) => {
          handset.sheet = undefined;
          answerLater(answer, options.indexOf(choice));
        };
        handset.sheet = { options, choose };
      },
      dismissActionSheet: () => void (handset.sheet = undefined),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    // Every flag keeps its default.
    NativeReactNativeFeatureFlagsCxx: {},
    PermissionsAndroid: { checkPermission: async () => true },
    ToastAndroid: { show: (text: string) => void handset.toasts.push(text) },
    RNGestureHandlerModule: handset.gestures.module,
    RNViewShot: {
      async captureRef(tag: number) {
        for (const text of textsBeside(handset, tag)) handset.note(`a picture without “${text}”`);
        // An iPhone leaves "file://" out.
        return isIOS ? '/private/var/tmp/picture.jpg' : 'file:///data/cache/picture.jpg';
      },
    },
  };
  return shelf(modules, handset, (name, key) =>
    key === 'getConstants' ? () => constants[name] ?? {} : () => undefined,
  );
}
