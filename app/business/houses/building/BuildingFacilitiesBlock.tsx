/*
 * Sorts the equipment of a building into four groups, each with an icon, a heading and a table of
 * facts. `groupsOf` builds them anew on each render from two sources: the building's own record
 * and, for the property manager's telephone and address, the record of the room. The component
 * then only lays out what it gets. A new fact therefore needs just another entry in `groupsOf`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, space, text } from '../../../core/theme/theme';
import { airConditioningFee } from '../../../domain/houses/buildings/airConditioning';
import type { GardenBusinessInfo } from '../../../domain/houses/buildings/gardenRecords';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { type Fact, FactTable } from '../../../widgets/details/FactTable';

/**
 * The lookup below gives undefined for a missing or unknown type, although the type of this record
 * promises a string.
 */
const airConditioners: Record<string, string> = { CENTER: '集中式中央空调', SPLIT: '分体空调' };

/**
 * `name` is also the React key of the group, so no two groups may share one.
 */
type Group = { name: string; icon: IconName; facts: Fact[] };
/**
 * These two come with the room, not with the building's record.
 */
type Manager = Pick<RoomRecord, 'propertyCompanyTel' | 'propertyCompanyAddress'>;

const groupsOf = (info: GardenBusinessInfo, manager: Manager): Group[] => [
  {
    name: '空调',
    icon: 'kongtiao',
    facts: [
      { label: '空调类型', text: airConditioners[info.airconditionerTypeDtoEnum ?? ''] },
      { label: '空\u2002调\u2002费', text: airConditioningFee(info, 'building') },
      { label: '空调时间', text: info.airconditionerOpenTime },
      { label: '加班空调', text: info.airconditionerOvertimeFeeRates },
    ],
  },
  {
    name: '电梯',
    icon: 'dianti',
    facts: [
      { label: '电梯分区', text: info.liftZone === 'Y' },
      { label: '电梯品牌', text: info.liftBrand },
      { label: '电梯数量', text: info.liftAmount },
    ],
  },
  {
    name: '网络',
    icon: 'WIFI',
    facts: [
      { label: '网\u2003\u2003络', text: info.networkOperatorDtoEnumsDesc },
      { label: '入驻企业', text: info.enterprises },
    ],
  },
  {
    name: '停车',
    icon: 'tingchewei',
    facts: [
      { label: '车\u2002位\u2002数', text: info.parkAmounts },
      { label: '停\u2002车\u2002费', text: info.parkFeeDesc },
      { label: '物\u2003\u2003业', text: info.propertyCompany },
      { label: '物业电话', text: manager.propertyCompanyTel },
      { label: '物业地址', text: manager.propertyCompanyAddress },
    ],
  },
];

/**
 * The whole detail of a house can be passed as `roomKivDetail`; just the manager's fields are
 * read.
 */
type Props = { businessInfo: GardenBusinessInfo; roomKivDetail: Manager };

export const BuildingFacilitiesBlock = ({ businessInfo, roomKivDetail }: Props) => (
  <View style={styles.groups}>
    {groupsOf(businessInfo, roomKivDetail).map(({ name, icon, facts }) => (
      <View key={name} style={styles.group}>
        <View style={styles.head}>
          <IconFont name={icon} size={16} color={colors.active} />
          <Text style={styles.name}>{name}</Text>
        </View>
        <FactTable facts={facts} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  groups: { gap: space.medium },
  group: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: space.medium },
  name: { fontSize: text.medium, fontWeight: '600', color: colors.text },
});
