import type { Handset } from '../Handset.ts';

const MB = 1024 * 1024;
/** The folder that a phone may empty. */
export const CACHE = 'file:///cache/';

/** A photo or video that he picks or takes. */
export type Shot = {
  type?: 'image/jpeg' | 'image/heic';
  width?: number;
  height?: number;
  /** Of the copy that the app gets. */
  megabytes?: number;
  seconds?: number;
  /** The phone reads it until `release`. Its picker is closed by then. */
  isHeld?: boolean;
  /** On a slow Android its picker opens only at `release`. */
  isLate?: boolean;
  /** Lies in a cloud that can't be reached. */
  isGone?: boolean;
};

type Options = {
  mediaTypes: unknown;
  quality: number;
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
  videoMaxDuration?: number;
  preferredAssetRepresentationMode?: string;
};

const endings = { 'image/jpeg': 'jpg', 'image/heic': 'jpeg', 'video/quicktime': 'MOV' };
const usual = { width: 800, height: 600, size: 9000 };

/** The phone's camera and album, their pickers, and what makes photos smaller. */
export function openGallery({ system, copies, note, emit }: Handset) {
  const isIOS = system === 'ios';
  const measures = new Map<string, typeof usual>();
  const measuresOf = (uri: string) => measures.get(uri) ?? usual;
  const interrupts = new Set<(error: Error) => void>();
  const held: (() => void)[] = [];
  /** An Android's lock against a second picker, the last one that it has opened, and the end of what it reads. */
  let isOpen = false;
  let lastOpened = 0;
  let idle = Promise.resolve();
  let decoded = 0;

  function copyOf(name: string, measured = usual) {
    let uri = CACHE + name;
    for (let count = 2; measures.has(uri); count++) uri = CACHE + name.replace('.', `${count}.`);
    copies.add(uri);
    measures.set(uri, measured);
    return uri;
  }

  const read = (isHeld: boolean, time: number) =>
    new Promise<void>((done, fail) => {
      const end = () => done(void interrupts.delete(fail));
      interrupts.add(fail);
      if (isHeld) held.push(end);
      else setTimeout(end, time);
    });

  /**
   * While an Android reads, another picker waits for its turn. While one opens, a second is cancelled at once, which
   * clears the lock: a third opens, and then the first never answers.
   */
  async function openOnAndroid(chosen: Shot[], options: Options) {
    await idle;
    const isRefused = isOpen;
    isOpen = !isRefused;
    if (isRefused) return { canceled: true, assets: null };
    const number = ++lastOpened;
    if (chosen[0].isLate) await read(true, 0);
    if (number !== lastOpened) return new Promise(() => {});
    for (const app_state of ['background', 'active']) emit('appStateDidChange', { app_state });
    const reading = answer(chosen, options, 0).finally(() => (isOpen = false));
    idle = reading.then(
      () => {},
      () => {},
    );
    return reading;
  }

  async function answer(chosen: Shot[], options: Options, time: number) {
    for (const { isHeld = false, isGone } of chosen) {
      await read(isHeld, time);
      if (isGone) throw new Error('Failed to read the file');
    }
    return { canceled: false, assets: chosen.map((shot) => assetOf(shot, options)) };
  }

  const open = (chosen: Shot[], options: Options, time = 1000) =>
    isIOS ? answer(chosen, options, time) : openOnAndroid(chosen, options);

  function assetOf(shot: Shot, { mediaTypes, quality, preferredAssetRepresentationMode: mode }: Options) {
    const isVideo = /video/i.test(String(mediaTypes));
    const isConverted = isIOS && mode === 'compatible';
    const { megabytes, seconds = 30 } = shot;
    const type = isVideo ? 'video/quicktime' : isConverted ? 'image/jpeg' : (shot.type ?? 'image/jpeg');
    const { width = usual.width, height = usual.height } = shot;
    const size = megabytes ? megabytes * MB : usual.size;
    return {
      uri: copyOf(`PICKED.${endings[type]}`, { width, height, size }),
      type: isVideo ? 'video' : 'image',
      width,
      height,
      duration: seconds * 1000,
      // An Android tells these of the original, also when it has made a smaller JPEG of it.
      mimeType: type,
      fileSize: isIOS || quality === 1 ? size : size * 2,
    };
  }

  const gallery = {
    /** What he picks or takes next. */
    next: [{}] as Shot[],
    /** Addresses of what the app has put into the album. */
    saved: [] as string[],

    copyOf,
    sizeOf: (uri: string) => measuresOf(uri).size,
    move(from: string, to: string) {
      if (!copies.delete(from)) throw new Error(`There is no ${from}`);
      copies.add(to);
      measures.set(to, measuresOf(from));
    },
    /** Whether the file was there and is no more. */
    isLost: (uri: string) => measures.has(uri) && !copies.has(uri),
    /** Full phones do it, also while the app is open. */
    emptyCache: () => copies.forEach((uri) => uri.startsWith(CACHE) && copies.delete(uri)),

    /** Where an Android has only its file chooser, he may choose more, but the app gets no more either. */
    pick: ({ allowsMultipleSelection, selectionLimit, ...options }: Options) =>
      open(gallery.next.slice(0, allowsMultipleSelection ? selectionLimit : 1), options),

    /** Many an Android's camera takes no notice of the limit. */
    take({ videoMaxDuration, ...options }: Options) {
      const [{ seconds = 30, ...shot }] = gallery.next;
      const filmed = isIOS && videoMaxDuration ? Math.min(seconds, videoMaxDuration) : seconds;
      return open([{ ...shot, seconds: filmed }], options, 0);
    },

    /** Lets the phone finish what it has begun to read last. */
    release: () => held.pop()!(),

    /** A locked iPhone converts nothing. */
    lock: () => isIOS && interrupts.forEach((fail) => fail(new Error('Operation interrupted'))),

    /** Scales a photo while it decodes it, and writes a JPEG. */
    manipulate(uri: string, { maxWidth = Infinity, maxHeight = Infinity } = {}) {
      const { width, height, size } = measuresOf(uri);
      const scale = Math.min(1, maxWidth / width, maxHeight / height);
      const scaled = { width: width * scale, height: height * scale };
      return {
        release() {},
        async renderAsync() {
          if (!copies.has(uri)) throw new Error(`Could not load the image: ${uri}`);
          if (decoded++) note('decodes several photos at once, for which many phones lack the memory');
          return {
            release: () => void decoded--,
            saveAsync: async ({ compress }: { compress: number }) => ({
              ...scaled,
              uri: copyOf('SMALLER.jpg', { ...scaled, size: size * scale ** 2 * compress }),
            }),
          };
        },
      };
    },
  };
  return gallery;
}
