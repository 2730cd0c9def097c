import { emit, useAppEvent } from '../../../core/events';
import { post } from '../../../core/http/request';
import { globalToast } from '../../../core/toast';
import { useWork } from '../../../core/useWork';
import type { LeaseType } from '../../../domain/houses/houses';
import { useRecord } from '../../../widgets/details/useRecord';
import { favourites } from './favourites';

/** The star of a detail. It shows what the server says, also when the broker turned it elsewhere. */
export function useFavourite(lease: LeaseType, id: string) {
  const { isKept: path, named, saving, saved, removal, removed, changed } = favourites[lease];
  const star = useRecord(path, named(id));
  const isKept = star.record === true;
  useAppEvent(changed, star.refresh);
  const work = useWork();

  const toggle = () =>
    work(async () => {
      await post(isKept ? removal : saving, { commonId: id, ...(isKept ? removed : saved) });
      star.replace(!isKept);
      globalToast.show(isKept ? '已取消收藏！' : '收藏成功！');
      emit(changed);
      if (isKept) emit('OrderTake');
    });

  return { isKept, toggle };
}
