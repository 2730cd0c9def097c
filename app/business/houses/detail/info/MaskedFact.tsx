import { StyleSheet, Text, View } from 'react-native';

import { useWork } from '../../../../core/useWork';
import { IconFont } from '../../../../core/theme/IconFont';
import { colors, space, text } from '../../../../core/theme/theme';
import type { RoomRecord } from '../../../../domain/roomRecord';
import { MASK } from '../../../../domain/roomStates';
import { ThemedButton } from '../../../../widgets/buttons/ThemedButton';
import { looks } from './looks';

export type LookUse = {
  house: RoomRecord;
  /** Takes what was uncovered into the record. */
  onLook: (uncovered: Partial<RoomRecord>) => void;
};

type Props = LookUse & { kind: keyof typeof looks; fact: string; isMasked: boolean; link: string };

/** A fact that the server covers until the broker asks for it. */
function MaskedFact({ house, onLook, kind, fact, isMasked, link }: Props) {
  const work = useWork();
  return (
    <View style={styles.fact}>
      <Text style={styles.text}>{fact}</Text>
      {isMasked && (
        <ThemedButton
          type="view"
          onPress={({ nativeEvent }) => work(async () => onLook(await looks[kind](house, nativeEvent.pageY)))}
        >
          <View style={styles.link}>
            <IconFont name="zhengyan" size={16} color={colors.accent} />
            <Text style={styles.linkText}>{link}</Text>
          </View>
        </ThemedButton>
      )}
    </View>
  );
}

export const RoomNumber = (use: LookUse) => {
  const { roomNumber } = use.house;
  const isMasked = roomNumber === MASK;
  return (
    <MaskedFact {...use} kind="room" fact={roomNumber || '--'} isMasked={isMasked} link="查看楼层房号" />
  );
};

export const RoomKey = (use: LookUse) => {
  const { keyRemark, keyTypeEnumDesc } = use.house;
  const isCovered = keyRemark === MASK;
  const known = keyTypeEnumDesc ? keyTypeEnumDesc + (keyRemark ? `(${keyRemark})` : '') : '--';
  return (
    <MaskedFact
      {...use}
      kind="key"
      fact={isCovered ? MASK : known}
      isMasked={isCovered && !!keyTypeEnumDesc}
      link="查看钥匙信息"
    />
  );
};

const styles = StyleSheet.create({
  fact: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.small },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  link: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  linkText: { fontSize: 13, lineHeight: 20, color: colors.active },
});
