/*
 * Condenses a grid's uploads into one report for the surrounding form on each change, and does
 * nothing where no form provides `FormOfFiles`.
 */
import { use, useEffect, useState } from 'react';

import { FormOfFiles } from './formFiles';
import { countsOf } from './uploadedFiles';
import type { Upload } from './useUploads';

/** Reports to the form, which waits for uploads before it is saved. */
export function useReport(uploads: readonly Pick<Upload, 'name' | 'fault' | 'isRefused' | 'retry'>[]) {
  const files = use(FormOfFiles)?.files;
  const [grid] = useState({});
  useEffect(() => {
    const failed = uploads.filter(({ fault }) => fault);
    files?.report(grid, {
      isSending: failed.length < uploads.length,
      failed: countsOf(failed.map(({ name }) => name)),
      retries: failed.flatMap(({ isRefused, retry }) => (retry && !isRefused ? [retry] : [])),
    });
  }, [files, grid, uploads]);
  // Runs when the grid goes, or the form would wait on for uploads that nobody reports any more.
  useEffect(() => () => files?.report(grid, { isSending: false, failed: [], retries: [] }), [files, grid]);
}
