/*
 * Loads one outlet by id and lays out its page: pictures, facts, products, shared areas, building
 * and map. The loaded record feeds the sections, after the id from the route has been written into
 * it. What the opener passed along serves only as a fallback for the building section, so a link
 * with nothing but an id is enough to open the page.
 */
import { CoverPictures } from '../../business/houses/CoverPictures';
import { PlaceMap } from '../../business/maps/PlaceMap';
import { offerShare } from '../../business/sharing/offerShare';
import { APIS } from '../../core/http/apis';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import type { OutletRecord } from '../../domain/houses/outlets/outlets';
import { NextFrame } from '../../widgets/details/NextFrame';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { OutletBuilding } from '../blocks/OutletBuilding';
import { OutletListings } from './listings/OutletListings';
import { OutletAreas } from './OutletAreas';
import { OutletInfo } from './OutletInfo';

/** An outlet: a place where a company lets seats and offices, with its products. */
export function OutletsDetails({ route }: ScreenProps<'OutletsDetails'>) {
  // The fallbacks use ||, so an empty text in the record gives way as well as a missing one. If
  // the opener says 别处 and the record names its own building, the record wins; the city code comes
  // from the route only when the record has none.
  const { detailsItem, city } = route.params;
  // Until a record exists, the patched copy stays falsy too, and that keeps the share button away.
  const query = useRecord(APIS.selectWebsiteById, { id: detailsItem.id, requestType: '网点详情接口' });
  // The server may leave out the id, which the requests for products need.
  const record = query.record && { ...query.record, id: detailsItem.id };

  /** What the opener knows fills the gaps of the record. */
  const placeOf = (outlet: OutletRecord) => ({
    gardenId: outlet.gardenId || detailsItem.gardenId,
    buildingName: outlet.buildingName || detailsItem.buildingName,
    cityCode: outlet.cityCode || city?.code,
  });

  // DetailPage gets the query with the patched record in place of the loaded one, so the sections
  // it renders can count on outlet.id. The map needs both coordinates and is left out if either is
  // missing or zero.
  return (
    <DetailPage
      query={{ ...query, record }}
      title="网点详情"
      isTitleAlwaysShown
      actions={
        record
          ? [
              {
                label: '分享',
                icon: 'fenxiang',
                // Shares the patched record, so the shared data includes the id even if the server
                // left it out.
                press: () => offerShare({ sharePageType: 'WEBSITE', shareData: record }),
              },
            ]
          : undefined
      }
      media={(outlet) => <OutletPictures outlet={outlet} />}
    >
      {(outlet) => (
        <>
          <OutletInfo outlet={outlet} />
          <OutletListings outlet={outlet} />
          <NextFrame>
            <OutletAreas outlet={outlet} />
            <OutletBuilding
              place={placeOf(outlet)}
              title={outlet.gardenName ? `${outlet.gardenName}简介` : '---'}
              empty="---"
              hidesNone
              entrance="网点详情"
              requestType="大厦详情接口"
            />
            {!!outlet.latitude && !!outlet.longitude && (
              <PlaceMap
                tabText="交通"
                place={{
                  gardenName: outlet.gardenName,
                  gardenLatitude: outlet.latitude,
                  gardenLongitude: outlet.longitude,
                }}
              />
            )}
          </NextFrame>
        </>
      )}
    </DetailPage>
  );
}

function OutletPictures({ outlet }: { outlet: OutletRecord }) {
  // A record without pictures gives an empty list. The viewer receives this same array, so the
  // pressed index points to the same picture there.
  const urls = (outlet.allImage ?? []).map(({ imgUrl }) => sizedImage(imgUrl, '750x556'));
  return (
    <CoverPictures
      urls={urls}
      onPress={(curentIndex) => push('LookPhotoModal', { imageData: urls, curentIndex, hasSaveImg: true })}
    />
  );
}
