import { View } from 'react-native';

import { contentOf, wholePositionOf } from '../../business/posters/contentOf';
import { CardPoster } from '../../business/posters/flowing/CardPoster';
import { FixedPoster } from '../../business/posters/flowing/FixedPoster';
import type { SharedPicture, Sharing } from '../../domain/sharing';
import { PuzzleGrid } from './PuzzleGrid';

type Props = { sharing: Sharing; photos: readonly SharedPicture[]; code?: string };

/** For houses the texts come first, for buildings and shared offices the photos. */
export function PuzzlePoster({ sharing, photos, code }: Props) {
  const content = contentOf(sharing, code);
  const grid = <PuzzleGrid photos={photos} />;
  if (sharing.sharePageType === 'ROOM' || sharing.sharePageType === 'SALEROOM') {
    // The price of a house for sale leaves less room for it.
    const place =
      sharing.sharePageType === 'ROOM'
        ? wholePositionOf(sharing.shareData.businessAreaName)
        : content.position;
    return <FixedPoster content={{ ...content, place, hasTags: false }} photos={grid} />;
  }
  const inset = <View style={{ padding: 10, paddingBottom: 0 }}>{grid}</View>;
  return <CardPoster content={{ ...content, subject: '房源' }} photos={inset} />;
}
