import { APIS } from '../../core/http/apis';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { useRecord } from '../../widgets/details/useRecord';
import { CoverPictures } from './CoverPictures';

type Props = { cityCode?: string; gardenId: string };

/** The pictures at the head of a building. A tap opens them in full size. */
export function BuildingPictures({ cityCode, gardenId }: Props) {
  const query = useRecord(APIS.queryGardenImageForAll, {
    cityCode,
    gardenId,
    imgSize: '750x556',
  });
  const pictures = query.record ?? [];
  return (
    <CoverPictures
      urls={pictures.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'))}
      query={query}
      onPress={(curentIndex) =>
        push('LookPhotoModal', {
          imageData: pictures.map(({ imgUrl }) => sizedImage(imgUrl, '1080x800')),
          curentIndex,
          appointImageType: pictures.map(({ typeDesc }) => typeDesc),
          unitName: pictures.map(({ unitName }) => unitName),
          hasSaveImg: true,
        })
      }
    />
  );
}
