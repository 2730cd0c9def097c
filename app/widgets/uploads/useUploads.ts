import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { Explained, failureText, Refused } from '../../core/http/failures';
import { isAppClosing } from '../../core/native/appWindow';
import { isWeb } from '../../core/native/platform';
import { context } from '../../core/session/context';
import { toastFailure } from '../../core/toast';
import type { PathTo } from '../../domain/replies/replies';
import { FormOfFiles } from './formFiles';
import { forgetCopy, isGone, leaveCopy, needCopy } from './picking/copies';
import type { LocalFile } from './picking/pickMedia';
import type { FileName } from './uploadedFiles';
import { uploadFile, type UploadOptions } from './uploadFile';
import { useReport } from './useReport';

/** How files are uploaded, and what is added to the form for each. */
export type Way<Item, Local extends LocalFile> = {
  name: FileName;
  url: PathTo<string>;
  itemOf: (address: string, file: Local) => Item;
  /** Changes a file before it is sent. */
  prepare?: (file: Local) => Promise<Local>;
};

/** A file on its way to the server, or one that didn't get there. Without a `percent` it isn't on the phone yet. */
export type Upload = {
  id: number;
  name: FileName;
  /** Its place on the phone. */
  uri: string;
  percent?: number;
  /** Why it has failed. */
  fault?: string;
  /** The office doesn't take it. */
  isRefused?: boolean;
  /** Missing if the phone has deleted the file. */
  retry?: () => void;
  stop: () => void;
};

const FAILED = '上传失败';

/** Not the broker has closed the form, but the end of the session or of the app. */
const CUT_OFF = 'cut off';

let lastId = 0;

/**
 * Uploads files in parallel while the broker goes on, and adds each to the form's list
 * when the server has it. A failed one stays until the broker retries or removes it.
 */
export function useUploads<Item>(items: readonly Item[], onChange: (items: Item[]) => void) {
  const [uploads, setUploads] = useState<Upload[]>([]);
  useReport(uploads);
  const files = use(FormOfFiles)?.files;
  // Two files may arrive before the form is drawn again. With the list from the last
  // drawing, the second would remove the first.
  const form = useRef({ items, onChange });
  useLayoutEffect(() => {
    form.current = { items, onChange };
  });
  const closing = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    closing.current = controller;
    return () => controller.abort(!context.managerSid || isAppClosing() ? CUT_OFF : undefined);
  }, []);
  const letGo = (file: LocalFile) =>
    closing.current?.signal.reason === CUT_OFF ? leaveCopy(file) : forgetCopy(file);

  function change(next: (items: readonly Item[]) => Item[]) {
    const held = next(form.current.items);
    form.current.items = held;
    form.current.onChange(held);
  }
  const add = (item: Item) => change((held) => [...held, item]);

  const drop = (id: number) => setUploads((now) => now.filter((one) => one.id !== id));
  const mark = (id: number, part: Partial<Upload>) =>
    setUploads((now) => now.map((one) => (one.id === id ? { ...one, ...part } : one)));

  function start<Local extends LocalFile>(file: Local, way: Way<Item, Local>) {
    // He has left the form while the phone was still reading the file.
    if (closing.current?.signal.aborted) return letGo(file);
    const { name, itemOf } = way;
    const id = ++lastId;
    const end = new AbortController();
    closing.current?.signal.addEventListener('abort', () => end.abort());
    needCopy(file);
    end.signal.addEventListener('abort', () => letGo(file));

    async function send() {
      mark(id, { percent: 0, fault: undefined });
      try {
        const { address, ready } = await sendPrepared(file, way, {
          signal: end.signal,
          onProgress: (percent) => mark(id, { percent }),
        });
        if (end.signal.aborted) return;
        drop(id);
        add(itemOf(address, ready));
        forgetCopy(file);
      } catch (failure) {
        if (end.signal.aborted) return;
        const isLost = isGone(file);
        const error = isLost ? new Explained(`${name}已被手机清理，请重新添加`) : failure;
        mark(id, {
          fault: failureText(error, FAILED) || '上传中断',
          isRefused: error instanceof Refused,
          ...(isLost && { retry: undefined }),
        });
        toastFailure(error, FAILED);
      }
    }
    function stop() {
      end.abort();
      drop(id);
    }

    const upload = { id, name, uri: file.uri, percent: 0, retry: () => void send(), stop };
    setUploads((now) => [...now, upload]);
    void send();
  }

  /**
   * A phone closes its album long before it has the files. Until then one tile stands for all of them. It may also answer
   * the address of a file that it has uploaded itself.
   */
  async function awaitFiles<Local extends LocalFile>(
    coming: Promise<Local[] | string>,
    way: Way<Item, Local>,
  ) {
    const id = ++lastId;
    let isWanted = true;
    function stop() {
      isWanted = false;
      drop(id);
    }
    // A browser may never tell that its file dialog was closed.
    if (!isWeb) setUploads((now) => [...now, { id, name: way.name, uri: '', stop }]);
    // It fails if he has closed the album without choosing anything.
    const picked = await coming.catch(() => undefined);
    drop(id);
    if (typeof picked === 'string') return isWanted && add(way.itemOf(picked, {} as Local));
    picked?.forEach((file) => (isWanted ? start(file, way) : forgetCopy(file)));
    if (isWanted && picked?.length === 0) files?.cameToNothing();
  }

  return {
    uploads,
    /** How many files the form holds with those on their way. */
    held: items.length + uploads.filter(({ percent }) => percent !== undefined).length,
    /** `next` gets the list as it is at that moment: files may have arrived while the broker was asked something. */
    change,
    upload: <Local extends LocalFile>(picked: Local[] | Promise<Local[] | string>, way: Way<Item, Local>) =>
      Array.isArray(picked) ? picked.forEach((file) => start(file, way)) : void awaitFiles(picked, way),
  };
}

async function sendPrepared<Local extends LocalFile>(
  file: Local,
  { url, prepare }: Way<unknown, Local>,
  options: UploadOptions,
) {
  const ready = prepare ? await prepare(file) : file;
  try {
    return { ready, address: await uploadFile(url, ready, options) };
  } finally {
    // Another try prepares it anew.
    if (ready.uri !== file.uri) forgetCopy(ready);
  }
}
