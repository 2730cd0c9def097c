import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';

import { APIS } from '../../core/http/apis';
import { plainFile } from '../../core/http/pictureAddress';
import { get } from '../../core/http/request';
import type { Sharing } from '../../domain/sharing';
import type { OfficePart } from '../posters/drawing';
import { type DetailSource, profileOf } from '../shared-facts/profile';

type Page = { detailSourceEnum: DetailSource; id?: string | null; brokerId?: string; enabled?: boolean };

/**
 * The picture of a code that opens a page of the mini-program.
 * `undefined` while it is loading, "" if it failed.
 */
function useCode({ detailSourceEnum, id, brokerId, enabled }: Page) {
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['miniProgramCode', detailSourceEnum, id, brokerId],
    staleTime: Infinity,
    enabled,
    queryFn: async ({ signal }) => {
      const address = plainFile(
        await get(APIS.queryAppletQRCode, { detailSourceEnum, id, brokerId }, signal),
      );
      if (await Image.prefetch(address)) return address;
      throw new Error('The code has an address but no picture.');
    },
  });
  const part: OfficePart = { isLoading: isFetching, hasFailed: isError && !isFetching, retry: refetch };
  return { code: data ?? (isFetching ? undefined : ''), part };
}

/** The code that opens what is shared. */
export const useMiniProgramCode = (sharing: Sharing) =>
  useCode({
    detailSourceEnum: profileOf(sharing).code,
    id: sharing.shareData.extranetId,
    brokerId: sharing.personInfo.shortId,
  });

/** The code that opens a broker's shop. `shortId` may still be loading. */
export const useShopCode = (shortId: string | undefined) =>
  useCode({ detailSourceEnum: 'BROKER_SHOP', id: shortId, brokerId: shortId, enabled: !!shortId });
