import { Clipboard, LogBox } from 'react-native';

import { globalToast } from '../toast';

// The package that React Native names instead does no more for an app that only copies.
LogBox.ignoreLogs(['Clipboard has been extracted']);

/** Copies a text to the clipboard and says whether that worked. */
export function copyText(text: string | null | undefined, copied = '已复制到剪切板') {
  if (!text) return false;
  // Only browsers answer.
  const isThere = (Clipboard.setString(text) as unknown) !== false;
  globalToast.show(isThere ? copied : '复制失败，请稍后重试');
  return isThere;
}
