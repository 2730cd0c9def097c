import { setStringAsync } from 'expo-clipboard';

import { globalToast } from '../toast';

/** Copies a text to the clipboard and says whether that worked. */
export async function copyText(text: string | null | undefined, copied = '已复制到剪切板') {
  if (!text) return false;
  const isThere = await setStringAsync(text).catch(() => false);
  if (isThere) globalToast.show(copied);
  else globalToast.show('复制失败，请稍后重试');
  return isThere;
}
