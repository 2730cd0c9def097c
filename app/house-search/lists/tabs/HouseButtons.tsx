import type { Animated } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { useRights } from '../../../core/session/permissions';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { RoundButton } from '../../../widgets/buttons/RoundButton';
import { SlidingButtons } from '../../../widgets/buttons/SlidingButtons';

type Props = {
  /** The houses of the list below. */
  kind: HouseKind;
  /** From 0 (in place) to 1 (out of sight). */
  slide: Animated.Value;
  isHidden: boolean;
};

/** Buttons for the map and for a new house, if the broker may add one. */
export function HouseButtons({ kind: { leaseTypeEnum, actualUseEnum }, ...place }: Props) {
  const rights = useRights();
  if (leaseTypeEnum === 'SHARE' || !rights.holds('KIV_SALE_ROOM_ADD')) return null;

  function openMap() {
    sendBuryingPointAndSave('房源', '地图找房', '进入地图找房', { 入口: '房源' });
    push('MapIndex', { leaseType: leaseTypeEnum, actualUseEnum });
  }
  const addHouse = () => push('AddHouse', { pageType: 'add', leaseType: leaseTypeEnum, title: '新增房源' });

  return (
    <SlidingButtons {...place}>
      <RoundButton icon="dituzhaofang" label="地图" onPress={openMap} />
      <RoundButton icon="tuofang" label="拓房" onPress={addHouse} />
    </SlidingButtons>
  );
}
