import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import { openAlbum } from './drawing/pictures.ts';
import { copier, openEngine, type Realm } from './engine.ts';
import { describeFault, isHarmless } from './faults.ts';
import type { Frames } from './layout/layOut.ts';
import { androidWindows } from './native/androidWindows.ts';
import { companyPart, companyViews } from './native/companyPart.ts';
import { openDateWheels } from './native/dateWheels.ts';
import { expoModules } from './native/expoModules.ts';
import { openGallery } from './native/gallery.ts';
import { openGestures } from './native/gestures.ts';
import { iphoneWindows } from './native/iphoneWindows.ts';
import { openKeyboard } from './native/keyboard.ts';
import { openLine } from './native/line.ts';
import { dimensionsOf, reactModules } from './native/reactModules.ts';
import { openWheels } from './native/wheels.ts';
import { openTimers } from './timers.ts';
import type { Size, View } from './View.ts';
import { viewManager } from './views/viewManager.ts';

export type System = 'android' | 'ios';
export type Phone = {
  system: System;
  size: Size;
  /** Its app was built with the company's own native part. */
  isCompanys?: boolean;
  /** Of an Android's system: 35 is Android 15. */
  version?: number;
};
export type Office = { fetch(request: Request): Response | Promise<Response> };

const scripts = new Map<string, vm.Script>();
function scriptOf(bundle: string) {
  // The last line names the source map, which Node would load at once.
  const read = () => readFileSync(bundle, 'utf8').replace(/^\/\/# source.*/gm, '');
  if (!scripts.has(bundle)) scripts.set(bundle, new vm.Script(read(), { filename: bundle }));
  return scripts.get(bundle)!;
}

/**
 * A phone without a phone. It runs the real app for Android or iOS, and stands for all that this finds on a phone: the
 * JavaScript engine, the native modules, and a window in which views have their places.
 */
export class Handset {
  readonly system: System;
  readonly size: Size;
  readonly version: number;
  readonly office: Office;
  readonly bundle: string;

  /** Errors and warnings, each in one line. */
  readonly faults: string[] = [];
  views: View[] = [];
  frames: Frames = new Map();
  /** Called whenever the app has drawn something. */
  onDraw = () => {};
  /** Addresses that the app has given to other apps, such as the number to call. */
  readonly opened: string[] = [];
  /** Whether he agrees when an iPhone asks him about such an address. */
  isWilling = true;
  /** Addresses of the copies that the phone has made of picked files. */
  readonly copies = new Set<string>();
  /** What keeps the screen on. */
  readonly awake = new Set<string>();
  /** What the phone itself has shown over everything. */
  readonly toasts: string[] = [];
  /** The text that was last copied. */
  clipboard = '';
  /** What Android's next dialog for a day or a time answers. */
  date?: Date;
  /** What the app and its packages have taken from native modules, such as "ExpoDevice.modelName". */
  readonly taken = new Set<string>();
  /** What the app has asked of the company's own native part. */
  readonly told: { method: string; param?: object }[] = [];
  /** The tapped notification that has started the app. Only the company's native part knows it, and tells it once. */
  startedBy?: object;
  /** Whether the app is in front, under a question of the phone, or behind others. */
  appState: 'active' | 'inactive' | 'background' = 'active';
  /** An iPhone's own sheet of choices, while it is open. */
  sheet?: { options: string[]; choose(option: string): void };

  private readonly realm: Realm = openEngine();
  private readonly timers = openTimers((error) => this.note(error));
  private readonly callable: Record<string, () => Record<string, (...args: unknown[]) => void>> = {};
  private unanswered = 0;
  /** Lets the app's time go on that stands still behind other apps. */
  private goOn?: () => void;
  private rootTag = 1;

  readonly own = copier(this.realm);
  readonly line;
  readonly pictures;
  readonly screen;
  readonly windows;
  readonly wheels;
  readonly dateWheels;
  readonly keyboard;
  readonly gestures;
  readonly gallery;

  constructor({ system, size, isCompanys = false, version = 35 }: Phone, office: Office, bundle: string) {
    this.system = system;
    this.size = { ...size };
    this.version = version;
    this.office = office;
    this.bundle = bundle;
    this.line = openLine(system);
    this.pictures = openAlbum(office);
    this.screen = viewManager(this);
    this.windows = system === 'ios' ? iphoneWindows(this) : androidWindows(this);
    this.wheels = openWheels();
    this.dateWheels = openDateWheels(this);
    this.keyboard = openKeyboard(this);
    this.gestures = openGestures(this);
    this.gallery = openGallery(this);
    for (const event of ['uncaughtException', 'unhandledRejection']) process.on(event, this.note);
    this.start(isCompanys);
  }

  readonly note = (...words: unknown[]) => {
    if (!isHarmless(words)) this.faults.push(describeFault(words, this.bundle));
  };
  readonly later = (work: () => void, delay = 0) => void this.timers.later(work, delay);
  readonly emit = (event: string, payload?: unknown) =>
    this.call('RCTDeviceEventEmitter', 'emit', event, this.own(payload));

  /** Counts work that goes on outside of the app, such as a request. */
  readonly awaited = async <Result>(work: Promise<Result>) => {
    this.unanswered++;
    return work.finally(() => this.unanswered--);
  };

  get safeArea() {
    const { width, height, top, bottom } = this.size;
    return { insets: { top, bottom, left: 0, right: 0 }, frame: { x: 0, y: 0, width, height } };
  }

  private call(module: string, method: string, ...args: unknown[]) {
    this.callable[module]()[method](...args);
  }

  private start(isCompanys: boolean) {
    const { realm, timers, note } = this;
    const silent = () => {};
    Object.assign(realm, {
      global: realm,
      ...timers.globals,
      queueMicrotask,
      atob,
      btoa,
      TextEncoder,
      TextDecoder,
      console: { log: silent, info: silent, debug: silent, warn: note, error: note },
      // Animations take it as a sign that they have no native side.
      jest: {},
      HermesInternal: { hasPromise: () => true },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => never) => {
        let made: never;
        this.callable[name] = () => (made ??= make());
      },
      RN$LegacyInterop_UIManager_getConstants: () => (isCompanys ? companyViews : {}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      __nativeComponentRegistry__hasComponent: () => true,
      nativeModuleProxy: isCompanys ? companyPart(this) : {},
      nativeFabricUIManager: this.screen.fabric,
      __turboModuleProxy: reactModules(this),
      expo: expoModules(this),
    });
    try {
      scriptOf(this.bundle).runInContext(realm);
      this.draw();
    } catch (error) {
      note(error);
    }
  }

  private draw() {
    const { rootTag } = this;
    this.call('AppRegistry', 'runApplication', 'main', this.own({ rootTag, initialProps: {} }), 1);
  }

  /** What an Android does after another display size, or when it is unfolded: the app runs on in a new window. */
  renewWindow() {
    this.realm.RN$stopSurface(this.rootTag);
    this.rootTag += 10;
    this.draw();
  }

  /** Whether nothing more will happen until somebody touches the handset. */
  isQuiet() {
    return !this.unanswered && this.timers.isQuiet();
  }

  /** On a busy machine an animation may be over before a finger comes that was to meet it. */
  readonly stopTime = () => this.timers.stop();

  open(route: string, params: object = {}) {
    this.realm.practicePhone.open(route, this.own(params));
  }

  /** Something happens on the phone, such as a tapped notification. */
  send(event: string, payload?: unknown) {
    this.realm.practicePhone.send(event, this.own(payload));
  }

  /** An Android's closes the keyboard first, and then what stands in front. */
  pressBackKey() {
    if (this.keyboard.height) this.keyboard.hide();
    else if (!this.windows.pressBack()) this.emit('hardwareBackPress');
  }

  /** Folds or unfolds the phone, or splits its screen. */
  resize(size: Partial<Size>) {
    Object.assign(this.size, size);
    this.screen.refit();
    this.emit('didUpdateDimensions', dimensionsOf(this));
  }

  /** Sends the app to the background, covers an iPhone's with a question of the phone, or brings it back. */
  turnApp(state: Handset['appState']) {
    if (state === this.appState) return;
    this.appState = state;
    // Behind others an Android keeps the app's timers. They ring as soon as it is back (`JavaTimerManager.kt`).
    this.goOn?.();
    this.goOn = this.system === 'android' && state === 'background' ? this.stopTime() : undefined;
    this.line.turn(state !== 'background');
    this.emit('appStateDidChange', { app_state: state });
  }

  /** He presses the button at its side, or it lies there until its screen goes off, unless the app keeps that on. */
  lock({ byItself = false } = {}) {
    if (byItself && this.awake.size) return;
    this.turnApp('background');
    this.gallery.lock();
  }

  end() {
    this.timers.end();
    for (const event of ['uncaughtException', 'unhandledRejection']) process.off(event, this.note);
  }
}
