/*
 * Shows the facts of a single tower inside its tab. The request names one building id, and the
 * first item of the answer is the tower; until an answer has come, a small status with a retry
 * takes the place of the table. factsOf turns the record into rows, one of which opens the floor
 * plans that useFloorPlans provides for the same tower.
 */
import { StyleSheet, View } from 'react-native';

import { useFloorPlans } from '../../business/houses/building/useFloorPlans';
import { APIS } from '../../core/http/apis';
import { space } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { rangeText } from '../../core/tool/numbers';
import { sendBuryingPointAndSave } from '../../core/usage';
import { airConditioningFee } from '../../domain/houses/buildings/airConditioning';
import type { BuildingRecord } from '../../domain/houses/buildings/gardenRecords';
import { type Fact, FactTable } from '../../widgets/details/FactTable';
import { useRecord } from '../../widgets/details/useRecord';
import { HeldScroll } from '../../widgets/lists/scrolling/HeldLists';
import { StatusView } from '../../widgets/page/status/StatusView';

type Props = { cityCode?: string; gardenId: string; buildingId: string };

export function BuildingUnitInfo({ cityCode = '', gardenId, buildingId }: Props) {
  const tower = useRecord(APIS.pageBuilding, { cityCode, gardenId, buildings: [buildingId] });
  // Has to stay above the early return, since hooks must run in the same order on every render.
  const plans = useFloorPlans({ cityCode, gardenId, buildingId });
  const { record, isLoading, status, retry } = tower;
  // Only undefined means that no answer has come. A null record goes on to the table, where the
  // missing items become an empty tower, and the labels appear without values.
  if (record === undefined) {
    return (
      <View style={styles.state}>
        <StatusView small loading={isLoading} status={status} onRetry={retry} />
      </View>
    );
  }

  // The tap is recorded first, with the building page as the entrance, and then the plans open.
  function showPlans() {
    sendBuryingPointAndSave('ROOM', 'GARDEN', 'QUERY_GARDEN_PLANE', { 入口: '大厦详情页' });
    plans.open();
  }
  return (
    <HeldScroll contentContainerStyle={styles.facts}>
      <FactTable facts={factsOf(listOf(record?.items)[0] ?? {}, showPlans)} />
    </HeldScroll>
  );
}

/**
 * The spaces inside the labels bring them to the width of four characters. An en space is half as
 * wide as an em, so '平面图' gets two of them (3 + 2 × 0.5 = 4) and '用途' gets two em spaces (2 + 2 ×
 * 1 = 4). The row for the lift zones passes a boolean instead of a text, which is true only for
 * 'Y'.
 */
const factsOf = (tower: BuildingRecord, showPlans: () => void): Fact[] => [
  {
    label: '平\u2002面\u2002图',
    text: '查看大厦平面图',
    shown: !!tower.hasPlaneImg,
    press: showPlans,
  },
  { label: '用\u2003\u2003途', text: tower.buildingUseDesc },
  { label: '建造时间', text: tower.buildingCompletionDate },
  { label: '层\u2003\u2003数', text: tower.floorAmounts, unit: '层' },
  { label: '标准层高', text: rangeText(tower.minFloorHeight, tower.maxFloorHeight), unit: '米' },
  { label: '标准面积', text: rangeText(tower.minStandardArea, tower.maxStandardArea), unit: '㎡' },
  { label: '维修基金', text: tower.maintenanceCosts, unit: '元/平方*月' },
  { label: '网\u2003\u2003络', text: tower.networkOperatorDtoEnumsDesc },
  { label: '楼内配套', text: tower.buildingMatchDtoEnumsDesc },
  { label: '空\u2003\u2003调', text: airConditioningFee(tower, 'building') },
  { label: '加班空调', text: tower.airconditionerOvertimeFeeRates },
  { label: '空调时间', text: tower.airconditionerOpenTime },
  { label: '电梯分区', text: tower.liftZone === 'Y' },
  { label: '电梯品牌', text: tower.liftBrand },
  { label: '电梯数量', text: tower.liftAmount },
  { label: '入驻企业', text: tower.enterprises },
];

const styles = StyleSheet.create({
  facts: { paddingVertical: space.medium },
  // At the top, because the middle of the page may be below the screen.
  state: { height: 120 },
});
