import { useSyncExternalStore } from 'react';

/** Files of one upload grid that are still being sent, or that couldn't be sent. */
type UploadState = { isSending: boolean; failed: string[] };

const screens = new Map<string, Map<object, UploadState>>();
const listeners = new Set<() => void>();

/** Called by each grid, after it has handed files that have arrived to its form. */
export function reportUploads(routeKey: string, grid: object, state: UploadState) {
  const grids = screens.get(routeKey) ?? new Map<object, UploadState>();
  if (state.isSending || state.failed.length) screens.set(routeKey, grids.set(grid, state));
  else if (grids.delete(grid) && !grids.size) screens.delete(routeKey);
  listeners.forEach((look) => look());
}

const uploadsOf = (routeKey: string) => [...(screens.get(routeKey)?.values() ?? [])];

export const isSendingFiles = (routeKey: string) => uploadsOf(routeKey).some(({ isSending }) => isSending);

/** Resolves when no grid of the screen is sending any more. */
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

/** Whether the screen has files that aren't in its form yet, and would be lost if it closed. */
export const useFilesUnderWay = (routeKey: string) =>
  useSyncExternalStore(listen, () => screens.has(routeKey));

/** The reason why the screen's form can't be saved yet, if a file has failed. */
export function uploadFault(routeKey: string) {
  const failed = uploadsOf(routeKey).flatMap((state) => state.failed);
  return failed.length ? `${failed.join('、')}上传失败，请重试或删除` : undefined;
}
