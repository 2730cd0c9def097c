import { useEffect } from 'react';

import { toastFailure } from '../../core/toast';

/** Says why a request has failed, once for each failure. */
export const useFailureToast = (error: unknown) =>
  useEffect(() => {
    if (error) toastFailure(error, '加载失败');
  }, [error]);
