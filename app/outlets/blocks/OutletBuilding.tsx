/*
 * Shows the facts of the building that an outlet is in and, if the `gardenId` is known, a button
 * to its details. `useBuilding` loads the record for the place, `DetailSection` takes that query
 * and hands the record to its child function, and `factsOf` turns it into table entries. The place
 * is used beside the record throughout, for the tower name, the ids and the city.
 */
import { StyleSheet, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { space } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { GardenBusinessInfo } from '../../domain/houses/buildings/gardenRecords';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { type Fact, FactTable } from '../../widgets/details/FactTable';
import { type OutletPlace, useBuilding } from './useBuilding';

type Props = {
  /**
   * Its `gardenId` decides whether there is a record to load. Without one the facts show as
   * missing and the button is left out.
   */
  place: OutletPlace;
  title: string;
  tab?: string;
  /** Shown for missing facts. */
  empty: string;
  /** Treats a count of 0 as missing. */
  hidesNone?: boolean;
  /** Name of this page in the usage points. */
  entrance: string;
  /**
   * Passed on unchanged with the request for the building.
   */
  requestType?: string;
};

/** The building of an outlet, with a button that opens it. */
export function OutletBuilding({ place, title, tab, empty, hidesNone, entrance, requestType }: Props) {
  const { gardenId, cityCode } = place;

  // The tower named by the outlet comes before the one in the loaded record. If both are empty or
  // null, `undefined` is passed, so the details open for the building as a whole.
  function openBuilding(id: string, { buildingId }: GardenBusinessInfo) {
    sendBuryingPointAndSave('ROOM', 'GARDEN', 'QUERY_GARDEN_DETAIL', { 入口: entrance });
    push('BuildingDetails', {
      gardenId: id,
      buildingId: place.buildingId || buildingId || undefined,
      cityCode: cityCode ?? undefined,
      type: 'SHARE',
    });
  }

  return (
    <DetailSection title={title} tab={tab} query={useBuilding(place, requestType)}>
      {(building) => (
        <>
          <FactTable empty={empty} facts={factsOf(building, place, hidesNone)} />
          {!!gardenId && (
            <View style={styles.more}>
              <ThemedButton height={40} width="100%" onPress={() => openBuilding(gardenId, building)}>
                查看详情
              </ThemedButton>
            </View>
          )}
        </>
      )}
    </DetailSection>
  );
}

/** The table would show a count of 0 as missing. */
const countOf = (amount: number | null | undefined) => ({
  text: amount,
  ...(String(amount) === '0' && { empty: '0' }),
});

/**
 * The tower name comes from the place, all other facts from the building record.
 */
function factsOf(building: GardenBusinessInfo, { buildingName }: OutletPlace, hidesNone?: boolean) {
  // With a lift count of 0, this gives the entry its own `empty` text of "0", so the table shows
  // 0. With `hidesNone` the entry has no such text and the table's `empty` appears instead. A null
  // count shows as missing either way.
  const count = (amount: number | null | undefined) => (hidesNone ? { text: amount } : countOf(amount));
  // An inner array groups two facts. The number of floors uses `countOf` directly, so a 0 there
  // stays visible even with `hidesNone`, unlike the lifts and parking spaces.
  const facts: (Fact | Fact[])[] = [
    [
      { label: '楼\u2003\u2003栋', text: buildingName },
      { label: '最高层数', ...countOf(building.floorAmounts) },
    ],
    { label: '物\u2003\u2003业', text: building.propertyCompany },
    [
      { label: '电梯品牌', text: building.liftBrand },
      { label: '电梯分区', text: building.liftZone === 'Y' },
    ],
    { label: '电梯数量', ...count(building.liftAmount) },
    { label: '车\u2002位\u2002数', ...count(building.parkAmounts) },
    { label: '停\u2002车\u2002费', text: building.parkFeeDesc },
  ];
  return facts;
}

const styles = StyleSheet.create({
  more: { marginTop: space.medium, paddingHorizontal: space.medium },
});
