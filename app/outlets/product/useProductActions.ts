/*
 * Builds the two buttons of a product's detail page: one offers to share the product, the other
 * adds it to the favourites or removes it. Both use the same usage attributes, and the label, icon
 * and action of the second follow from one `isKept`, so that they change together.
 */
import type { ComponentProps } from 'react';

import { mayRemoveFavourite } from '../../business/houses/favourites/mayRemoveFavourite';
import { useFavourite } from '../../business/houses/favourites/useFavourite';
import { offerShare } from '../../business/sharing/offerShare';
import { colors } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import type { DetailPage } from '../../widgets/details/page/DetailPage';

type Actions = ComponentProps<typeof DetailPage>['actions'];

/** Buttons to share a product and to mark it as a favourite. */
export function useProductActions(shareRoomId: string, product: ShareRoomRecord | null | undefined): Actions {
  // Stands before the check for a product because hooks must run in the same order on each render.
  // The product may still be absent then, hence `product?.` in the callback.
  const { isKept, toggle } = useFavourite('SHARE', shareRoomId, () =>
    mayRemoveFavourite('SHARE', product?.extranetId),
  );
  if (!product) return undefined;
  const usage = { 房源ID: shareRoomId, 产品编号: product.productNo };
  return [
    {
      label: '分享',
      icon: 'fenxiang',
      press: () => offerShare({ sharePageType: 'SHAREROOM', shareData: product }, usage),
    },
    {
      label: isKept ? '取消收藏' : '收藏',
      ...(isKept ? { icon: 'shoucang', color: colors.accent } : { icon: 'shoucang1' }),
      press() {
        // `isKept` still has the value from before the tap, so false means that this tap adds the
        // favourite. Removing one sends nothing here.
        if (!isKept) sendBuryingPointAndSave('房源', '普通房源操作', '收藏房源', usage);
        void toggle();
      },
    },
  ];
}
