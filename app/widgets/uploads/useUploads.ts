import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { Interrupted } from '../../core/http/failures';
import { toastFailure } from '../../core/toast';
import type { PathTo } from '../../domain/replies/replies';
import { useBusy } from '../dialogs/useBusy';
import type { LocalFile } from './pickMedia';
import { uploadFile } from './uploadFile';

type Uploads<Item, Local> = {
  /** Where the files go. */
  url: PathTo<string>;
  /** The form's list, and how it learns of the next one. */
  items: readonly Item[];
  onChange: (items: Item[]) => void;
  itemOf: (address: string, file: Local) => Item;
  /** Works on a file before it is sent. */
  prepare?: (file: Local) => Promise<Local>;
};

/** Sends files side by side and adds each to the form's list as soon as the server has it. */
export function useUploads<Item, Local extends LocalFile>({
  url,
  items,
  onChange,
  itemOf,
  prepare = async (file) => file,
}: Uploads<Item, Local>) {
  const { isBusy, whileBusy, onCancel, end } = useBusy();
  // Two answers may come before the form has drawn itself again: the second must not undo the first.
  const form = useRef({ items, onChange });
  useLayoutEffect(() => {
    form.current = { items, onChange };
  });
  const close = useEffectEvent(() => end(new Interrupted()));
  useEffect(() => () => close(), []);

  function add(item: Item) {
    const next = [...form.current.items, item];
    form.current.items = next;
    form.current.onChange(next);
  }

  async function send(file: Local, signal: AbortSignal) {
    const ready = await prepare(file);
    const address = await uploadFile(url, ready, { signal });
    if (!signal.aborted) add(itemOf(address, ready));
  }

  async function upload(files: Local[]) {
    if (!files.length) return;
    try {
      const outcomes = await whileBusy((signal) =>
        Promise.allSettled(files.map((file) => send(file, signal))),
      );
      const failed = outcomes.find((outcome) => outcome.status === 'rejected');
      if (failed) throw failed.reason;
    } catch (error) {
      toastFailure(error);
    }
  }

  return { upload, add, isBusy, onCancel };
}
