/*
 * Loads the equipment of a house's building and shows it in a section of the house's page.
 * `useBusinessInfo` makes the query, `DetailSection` takes it, and its child function gets the
 * record to draw. Two ways lead on from here: the button at the end opens the building's page, and
 * the chip in the heading opens the floor plans. Both work from the same `roomKivDetail` and don't
 * need the loaded record.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { BuildingFacilitiesBlock } from './BuildingFacilitiesBlock';
import { useBusinessInfo } from './useBusinessInfo';
import { useFloorPlans } from './useFloorPlans';

/**
 * The ids and the city are for the queries and the building's page, `leaseTypeEnum` is passed on
 * to that page, `hasPlaneImg` decides about the chip, and the manager's fields go to the
 * facilities.
 */
type House = Pick<
  RoomRecord,
  | 'gardenId'
  | 'buildingId'
  | 'cityCode'
  | 'leaseTypeEnum'
  | 'hasPlaneImg'
  | 'propertyCompanyTel'
  | 'propertyCompanyAddress'
>;

type Props = {
  roomKivDetail: House;
  /** Shows a link to the building's own detail. */
  hasMore?: boolean;
  /**
   * False hides the link to the floor plans even if the house has some. True isn't enough to show
   * it: `hasPlaneImg` must be set, too.
   */
  hasPlans?: boolean;
};

/** The equipment of a house's building. */
export function BuildingInfoSection({ roomKivDetail, hasMore = false, hasPlans = true }: Props) {
  const businessInfo = useBusinessInfo(roomKivDetail);
  return (
    <DetailSection
      title="大厦信息"
      tab="大厦"
      right={hasPlans && roomKivDetail.hasPlaneImg && <FloorPlansChip house={roomKivDetail} />}
      query={businessInfo}
    >
      {(info) => (
        <>
          <BuildingFacilitiesBlock businessInfo={info} roomKivDetail={roomKivDetail} />
          {hasMore && (
            <View style={styles.more}>
              <ThemedButton height={40} width="100%" onPress={() => openBuilding(roomKivDetail)}>
                查看更多
              </ThemedButton>
            </View>
          )}
        </>
      )}
    </DetailSection>
  );
}

/**
 * Gives the building's page only the `leaseTypeEnum` of the house, not its other details.
 */
function openBuilding({ leaseTypeEnum, cityCode, gardenId, buildingId }: House) {
  // Any type but `SALE` is reported as a house for rent, also a missing one.
  sendBuryingPointAndSave('ROOM', 'GARDEN', 'QUERY_GARDEN_DETAIL', {
    入口: leaseTypeEnum === 'SALE' ? '出售房源' : '出租房源详情',
  });
  push('BuildingDetails', {
    cityCode,
    gardenId,
    buildingId,
    roomKivDetail: { leaseTypeEnum },
    type: 'NORMAL',
  });
}

/**
 * A component of its own because it calls a hook. The section shows it on a condition, and a hook
 * must not be called on one. So `useFloorPlans` runs just for houses that have plans.
 */
function FloorPlansChip({ house }: { house: House }) {
  const plans = useFloorPlans(house);
  // Disabled while the plans are loading, so that a second tap doesn't ask for them again.
  return (
    <Pressable role="button" disabled={plans.isWaiting} onPress={plans.open} style={styles.chip}>
      <IconFont name="zhengyan" size={14} color={colors.active} />
      <Text style={styles.chipText}>查看大厦平面图</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  more: { marginTop: space.medium, paddingHorizontal: space.medium },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.tiny,
    paddingHorizontal: space.small,
    paddingVertical: space.tiny,
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  chipText: { fontSize: text.small, color: colors.active },
});
