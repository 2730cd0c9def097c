import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { toastFailure } from '../../core/toast';
import type { PathTo } from '../../domain/replies/replies';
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
  const [isBusy, setIsBusy] = useState(false);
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
    const next = [...form.current.items, item];
    form.current.items = next;
    form.current.onChange(next);
  }

  async function send(file: Local) {
    const ready = await prepare(file);
    const address = await uploadFile(url, ready, { signal: closing.current?.signal });
    if (!closing.current?.signal.aborted) add(itemOf(address, ready));
  }

  async function upload(files: Local[]) {
    if (!files.length) return;
    setIsBusy(true);
    const outcomes = await Promise.allSettled(files.map(send));
    setIsBusy(false);
    const failed = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failed) toastFailure(failed.reason);
  }

  return { upload, add, isBusy };
}
