import { useSyncExternalStore } from 'react';

/** What a screen's upload grids are still sending, and what they couldn't send. */
type UploadState = { isSending: boolean; failed: string[] };

const screens = new Map<string, Map<object, UploadState>>();
const listeners = new Set<() => void>();

/** Each grid tells after it has handed what arrived to its form. */
export function reportUploads(routeKey: string, grid: object, state: UploadState) {
  const grids = screens.get(routeKey) ?? new Map<object, UploadState>();
  if (state.isSending || state.failed.length) screens.set(routeKey, grids.set(grid, state));
  else if (grids.delete(grid) && !grids.size) screens.delete(routeKey);
  listeners.forEach((look) => look());
}

const uploadsOf = (routeKey: string) => [...(screens.get(routeKey)?.values() ?? [])];

export const isSendingFiles = (routeKey: string) => uploadsOf(routeKey).some(({ isSending }) => isSending);

/** Waits until no grid of the screen sends anything any more. */
export const filesSent = (routeKey: string) =>
  new Promise<void>((resolve) => {
    function look() {
      if (isSendingFiles(routeKey)) return;
      listeners.delete(look);
      resolve();
    }
    listeners.add(look);
    look();
  });

const listen = (look: () => void) => {
  listeners.add(look);
  return () => void listeners.delete(look);
};

/** Whether the screen has files that its form doesn't hold yet, and that would be lost with it. */
export const useFilesUnderWay = (routeKey: string) =>
  useSyncExternalStore(listen, () => screens.has(routeKey));

/** Why the screen's form can't be saved yet, if a file has failed. */
export function uploadFault(routeKey: string) {
  const failed = uploadsOf(routeKey).flatMap((state) => state.failed);
  return failed.length ? `${failed.join('、')}上传失败，请重试或删除` : undefined;
}
