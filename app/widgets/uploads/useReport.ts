import { use, useEffect, useState } from 'react';

import { FormOfFiles } from './formFiles';
import { countsOf, type FileName } from './uploadedFiles';

/** Reports to the form, which waits for uploads before it is saved. */
export function useReport(uploads: readonly { name: FileName; fault?: string }[]) {
  const files = use(FormOfFiles)?.files;
  const [grid] = useState({});
  useEffect(() => {
    const failed = uploads.filter(({ fault }) => fault);
    files?.report(grid, {
      isSending: failed.length < uploads.length,
      failed: countsOf(failed.map(({ name }) => name)),
    });
  }, [files, grid, uploads]);
  useEffect(() => () => files?.report(grid, { isSending: false, failed: [] }), [files, grid]);
}
