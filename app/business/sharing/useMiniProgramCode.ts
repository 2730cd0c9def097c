import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';

import { APIS } from '../../core/http/apis';
import { plainFile } from '../../core/http/pictureAddress';
import { get } from '../../core/http/request';
import type { Sharing } from '../../domain/sharing';
import { type DetailSource, profileOf } from '../shared-facts/profile';

/**
 * The picture of a code that opens the mini-program: at what is shared, or at the broker's own shop. Nothing while it's
 * underway, and an empty address when there is none to be had.
 */
export function useMiniProgramCode(sharing: Sharing, kind: 'item' | 'shop' = 'item') {
  const brokerId = sharing.personInfo.shortId;
  const detailSourceEnum: DetailSource = kind === 'shop' ? 'BROKER_SHOP' : profileOf(sharing).code;
  const id = kind === 'shop' ? brokerId : sharing.shareData.extranetId;
  const { data, isFetching } = useQuery({
    queryKey: ['miniProgramCode', detailSourceEnum, id, brokerId],
    staleTime: Infinity,
    queryFn: async ({ signal }) => {
      const address = plainFile(
        await get(APIS.queryAppletQRCode, { detailSourceEnum, id, brokerId }, signal),
      );
      if (await Image.prefetch(address)) return address;
      throw new Error('The code has an address but no picture.');
    },
  });
  return data ?? (isFetching ? undefined : '');
}
