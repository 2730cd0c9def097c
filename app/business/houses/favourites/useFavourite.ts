/*
 * Tells whether one house is a favourite and switches that on or off. The lease type picks the
 * requests, their fields and the event from `favourites`. A toggle first asks for consent if it
 * would remove, then posts the change, tells the other screens, and only at the end turns its own
 * star and shows a toast.
 */
import { emit, useAppEvent } from '../../../core/events';
import { get, post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { untilKnown } from '../../../core/http/untilKnown';
import { globalToast } from '../../../core/toast';
import { useWork } from '../../../core/useWork';
import type { LeaseType } from '../../../domain/houses/houses';
import { useRecord } from '../../../widgets/details/useRecord';
import { listChanged } from '../../recordChanged';
import { favourites } from './favourites';

const always = () => Promise.resolve(true);

/**
 * The star of a detail. It follows changes on other screens.
 * `mayLeave` is asked before a favourite is removed.
 */
export function useFavourite(lease: LeaseType, id: string, mayLeave: () => Promise<boolean> = always) {
  const { isKept: path, named, saving, saved, removal, removed, changed } = favourites[lease];
  const star = useRecord(path, named(id));
  // Anything but a loaded `true` counts as no favourite, also a record that hasn't arrived yet.
  const isKept = star.record === true;
  useAppEvent(changed, star.refresh);
  const work = useWork();

  const toggle = () =>
    work(async () => {
      if (isKept && !(await mayLeave())) return;
      const change = post(isKept ? removal : saving, { commonId: id, ...(isKept ? removed : saved) });
      // The change has happened once the server's state differs from the one before the tap.
      // `isKept` stays that old value throughout this run, which is why the lines below still read
      // it as the state before.
      const isChanged = async () => !!(await get(path, named(id))) !== isKept;
      await thenTell(untilKnown(change, isChanged), () => {
        emit(changed);
        if (isKept) listChanged.favourite();
      });
      star.replace(!isKept);
      globalToast.show(isKept ? '已取消收藏！' : '收藏成功！');
    });

  return { isKept, toggle };
}
