/*
 * Shows one garden or business centre from the record that its list passed along in the route. The
 * page is treated as loaded at once, while the pictures, the sample of rooms and the equipment are
 * fetched separately, each with its own query. Whether the record is a business centre decides the
 * wording and the order of the summary lines. The equipment needs a garden id and takes a second
 * step, since a tower has to be found first.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BuildingInfoSection } from '../../business/houses/building/BuildingInfoSection';
import { CoverPictures } from '../../business/houses/CoverPictures';
import { PlaceMap } from '../../business/maps/PlaceMap';
import { APIS } from '../../core/http/apis';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { rangeText } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import { type GardenListRecord, isBusinessCentre } from '../../domain/houses/buildings/gardenRecords';
import { firstName } from '../../domain/houses/names';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { SummaryCard } from '../building/SummaryCard';
import { GardenRoomList } from './GardenRoomList';

/** A garden or a business centre as its list has it, with some of its rooms and a map. */
export function GardenDetails({ route }: ScreenProps<'GardenDetails'>) {
  const garden = route.params.detailsItem;
  const { cityCode, gardenId, businessCenterId } = garden;
  // The size asked for here is the one used below to build the addresses, so the two should change
  // together.
  const pictures = useRecord(APIS.selectRoomImgForGroup, {
    cityCode,
    gardenId,
    businessCenterId,
    imgSize: '750x556',
  });
  // Until the pictures arrive, or if they fail, this is an empty list, and the rest of the page is
  // unaffected.
  const urls = (pictures.record ?? []).map(({ imgUrl }) => sizedImage(imgUrl, '750x556'));

  // The overrides must follow the spread, or the page would take over the loading state of the
  // pictures. CoverPictures gets the query unchanged and so sees its real state.
  return (
    <DetailPage
      // Only the pictures are loaded. All else came from the list.
      query={{ ...pictures, record: garden, status: '', isLoading: false }}
      title="共享办公详情"
      isTitleAlwaysShown
      media={() => (
        <CoverPictures
          urls={urls}
          query={pictures}
          isUnderCard
          onPress={(curentIndex) => push('LookPhotoModal', { imageData: urls, curentIndex })}
        />
      )}
    >
      {() => (
        <>
          <Summary garden={garden} />
          <GardenRoomList roomParams={garden} />
          <PlaceMap place={garden} />
          {!!gardenId && <Equipment gardenId={gardenId} cityCode={cityCode ?? ''} />}
        </>
      )}
    </DetailPage>
  );
}

/**
 * Builds the card from two optional lines, place and figures. A line without content becomes a
 * falsy entry, which React doesn't draw.
 */
function Summary({ garden }: { garden: GardenListRecord }) {
  const isCentre = isBusinessCentre(garden);
  const rent = rangeText(garden.minUnitRent, garden.maxUnitRent);
  const area = rangeText(garden.minCoveredArea, garden.maxCoveredArea);
  const region = joined([garden.regionName, garden.businessAreaName], '-');
  // The building name is added for business centres only. No-break spaces keep the gap from
  // collapsing or wrapping.
  const place = joined([region, isCentre ? garden.buildingName : ''], '\u00a0\u00a0');

  // The entries need keys because they are drawn as an array. The unit of rent depends on the
  // kind: per seat and month in a centre, per m² and month in a garden.
  const lines = [
    !!place && (
      <View key="place" style={styles.place}>
        <IconFont name="ditu" size={12} color="#393939" />
        <Text style={[styles.small, styles.placeName]}>{place}</Text>
      </View>
    ),
    !!(rent || area) && (
      <Text key="figures" style={styles.rent}>
        {rent && rent + (isCentre ? '元/工位/月' : '元/m²/月') + '\u00a0\u00a0\u00a0'}
        {!!area && <Text style={styles.small}>{area}m²</Text>}
      </Text>
    ),
  ];
  // A centre shows its figures above its place, a garden the other way round. The reversal changes
  // the array in place, which works because the array is built anew on each render.
  return (
    <SummaryCard title={garden.completeName || firstName(garden.gardenName)}>
      {isCentre ? lines.reverse() : lines}
    </SummaryCard>
  );
}

/** Shows the equipment of the first tower for the whole garden. */
function Equipment({ gardenId, cityCode }: { gardenId: string; cityCode: string }) {
  const towers = useRecord(APIS.queryBuildingUnitByGardenId, { gardenId, cityCode });
  const [first] = towers.record ?? [];
  // Nothing is drawn while the towers load, when the request fails or when the garden has none.
  if (!first) return null;
  // Without "as const" the lease type would widen to string and no longer be the literal 'RENT'.
  const house = { gardenId, cityCode, buildingId: first.id, leaseTypeEnum: 'RENT' } as const;
  return <BuildingInfoSection roomKivDetail={house} hasMore />;
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  placeName: { flexShrink: 1 },
  small: { fontSize: 11, color: colors.text },
  rent: { fontSize: text.medium, color: colors.price },
});
