import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { toastFailure } from '../../core/toast';
import type { LocalFile } from './pickMedia';
import { uploadFile } from './uploadFile';

type Uploads<Item, Local> = {
  /** Where the files go. */
  url: string;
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
  const [waiting, setWaiting] = useState(0);
  // Two answers may come before the form has drawn itself again: the second must not undo the first.
  const form = useRef({ items, onChange });
  useLayoutEffect(() => {
    form.current = { items, onChange };
  });
  const closing = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    closing.current = controller;
    return () => controller.abort();
  }, []);

  function add(item: Item) {
    form.current.items = [...form.current.items, item];
    form.current.onChange([...form.current.items]);
  }

  async function send(file: Local) {
    const signal = closing.current?.signal;
    setWaiting((count) => count + 1);
    try {
      const ready = await prepare(file);
      const address = await uploadFile(url, ready, { signal });
      if (!signal?.aborted) add(itemOf(address, ready));
    } catch (error) {
      toastFailure(error);
    }
    setWaiting((count) => count - 1);
  }

  return { upload: (files: Local[]) => files.forEach((file) => void send(file)), add, isBusy: waiting > 0 };
}
