import { CoverPictures } from '../../business/houses/CoverPictures';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import type { GardenImageItem } from '../../domain/houses/buildings/gardenRecords';
import type { RecordQuery } from '../../widgets/details/useRecord';

type Props = { query: RecordQuery<readonly GardenImageItem[]> };

/** The pictures at the top. A tap opens them in full size. */
export function BuildingPictures({ query }: Props) {
  const pictures = query.record ?? [];
  const urls = pictures.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'));
  return (
    <CoverPictures
      urls={urls}
      query={query}
      isUnderCard
      onPress={(curentIndex) =>
        push('LookPhotoModal', {
          // The server may have written the requested size into the address.
          imageData: urls.map((url) => url.replaceAll('750x556', '1080x800')),
          curentIndex,
          appointImageType: pictures.map(({ typeDesc }) => typeDesc),
          unitName: pictures.map(({ unitName }) => unitName),
          hasSaveImg: true,
        })
      }
    />
  );
}
