/*
 * Builds the native side of Expo for one handset: a few base classes, and a `modules` proxy that
 * looks up each name through `shelf`. File objects and the pickers work on the handset's own
 * `copies` and `gallery`, so a file deleted through one is gone for the others. Secrets and loaded
 * fonts live inside one call of the function, so another handset starts without them.
 */
import type { Handset } from '../Handset.ts';
import { CACHE } from './gallery.ts';
import { bodyOf } from './network.ts';
import { shelf } from './shelf.ts';

const nothing = () => {};
const subscription = { remove: nothing };

/** Objects that live on the native side do nothing unless something is written here. */
class EventEmitter {
  /**
   * Written out because the caller needs an object with `remove`; the fallback below would return
   * undefined.
   */
  addListener() {
    return subscription;
  }
}
// Catches lookups that no class or instance answers. `then` must stay undefined: otherwise `await`
// would take such an object for a promise, call the empty function and never go on.
Object.setPrototypeOf(
  EventEmitter.prototype,
  new Proxy({}, { get: (all, key) => (key in all || key === 'then' ? Reflect.get(all, key) : nothing) }),
);
class SharedObject extends EventEmitter {}
class AudioPlayer extends SharedObject {
  /**
   * Has to be a real field, or reading it would yield the empty function instead of numbers.
   */
  currentStatus = { currentTime: 0, duration: 60 };
}

/** Views of Expo's that pass these on. Others get no properties at all. */
const passed =
  'source contentFit contentPosition tintColor placeholder colors startPoint endPoint locations borderRadii nativeControls';

/** A file or a folder. */
class Place extends SharedObject {
  readonly uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
}
class Folder extends Place {
  /**
   * Without this the fallback would answer with a function, which counts as true.
   */
  exists = false;
}

export function expoModules(handset: Handset) {
  const { system, size, office, note, own, copies, gallery, awake } = handset;

  class StoredFile extends Place {
    get size() {
      return gallery.sizeOf(this.uri);
    }
    get exists() {
      return copies.has(this.uri);
    }
    delete() {
      // The gallery keeps its measures, which is how `isLost` later tells a deleted file from one
      // it never knew.
      copies.delete(this.uri);
    }
    async copy({ uri }: Place) {
      // A path that the gallery has never measured isn't lost, so copying it succeeds.
      if (gallery.isLost(this.uri)) throw new Error(`There is no ${this.uri}`);
      copies.add(uri);
    }
    async move({ uri }: Place) {
      gallery.move(this.uri, uri);
    }
  }
  class DownloadTask extends SharedObject {
    async start(url: string, { uri }: Place) {
      if (!/^https?:/.test(url)) {
        note(`asks the phone to download ${url}`);
        throw new Error('unsupported URL');
      }
      await office.fetch(new Request(url));
      copies.add(uri);
      return uri;
    }
  }
  /** Sends a file under the name that it has on the disk, and takes any answer for a success. */
  class UploadTask extends SharedObject {
    async start(url: string, { uri }: Place, { headers, fieldName, mimeType }: Record<string, any>) {
      const sent = new Headers(headers);
      // A content type set by the caller would win over one that `Request` derives from the body.
      sent.delete('content-type');
      const file = { fieldName, uri, name: uri.split('/').at(-1)!, type: mimeType };
      const body = bodyOf({ formData: [file] }, handset);
      const answer = await office.fetch(new Request(url, { method: 'POST', headers: sent, body }));
      return own({
        status: answer.status,
        body: await answer.text(),
        headers: Object.fromEntries(answer.headers),
      });
    }
  }
  class Asset extends SharedObject {
    /**
     * Static methods must be written here, since the fallback serves instances only.
     */
    static async create(uri: string) {
      gallery.saved.push(uri);
      return {};
    }
  }
  const secrets = new Map<string, string>();
  const fonts: string[] = [];
  const modules = {
    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      androidId: 'handset',
      getIosIdForVendorAsync: async () => 'handset',
    },
    ExpoAudio: { AudioPlayer },
    ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
    ExpoDevice: { osName: system, osVersion: '1', modelName: '' },
    ExpoDocumentPicker: {
      getDocumentAsync: async () => ({
        canceled: false,
        assets: [
          { uri: gallery.copyOf('paper.pdf'), name: 'paper.pdf', mimeType: 'application/pdf', size: 9000 },
        ],
      }),
    },
    ExpoFontLoader: {
      getLoadedFonts: () => fonts,
      loadAsync: async (font: string) => void fonts.push(font),
    },
    ExpoImage: { prefetch: async () => true },
    ExpoImageManipulator: { manipulate: gallery.manipulate },
    ExpoKeepAwake: {
      activate: async (tag: string) => void awake.add(tag),
      deactivate: async (tag: string) => void awake.delete(tag),
    },
    ExpoMediaLibraryNext: {
      Asset,
      /** He shows an iPhone's app none of his photos, but it may add to them. */
      requestPermissionsAsync: async (onlyAdds: boolean) => ({
        status: onlyAdds || system === 'android' ? 'granted' : 'denied',
      }),
    },
    ExponentConstants: { manifest: '{}', statusBarHeight: size.top },
    ExponentImagePicker: { launchImageLibraryAsync: gallery.pick, launchCameraAsync: gallery.take },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here.
      setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoUpdates: { manifestString: '{}' },
    FileSystem: {
      cacheDirectory: CACHE,
      documentDirectory: 'file:///document/',
      FileSystemFile: StoredFile,
      FileSystemDirectory: Folder,
      FileSystemDownloadTask: DownloadTask,
      FileSystemUploadTask: UploadTask,
      addListener: () => subscription,
    },
  };
  // The key's spelling decides: a capital gives a class that can be constructed or extended,
  // anything else an async function. `requestPermissionsAsync` would be granted, `playAsync` would
  // resolve to undefined.
  const find = shelf(modules, handset, (_, key) => {
    if (/^[A-Z]/.test(key)) return SharedObject;
    return async () => (key.includes('Permission') ? { status: 'granted', granted: true } : undefined);
  });
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: () => crypto.randomUUID(),
    // Ignores which view is asked for, so each gets the same attributes.
    getViewConfig: () => ({
      validAttributes: Object.fromEntries(passed.split(' ').map((name) => [name, true])),
      directEventTypes: {},
    }),
    modules: new Proxy({}, { get: (_, name: string) => find(name) }),
  };
}
