/*
 * Draws the room number and the key of a house, each with a link beside it as long as the server's
 * mask stands in place of the value. The two exported components decide from the record what to
 * show and whether a look-up makes sense, and the shared one draws it. Nothing is kept here: once
 * the caller passes a record with the real value, the link goes away.
 */
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../../core/theme/IconFont';
import { colors, space, text } from '../../../../core/theme/theme';
import type { RoomRecord } from '../../../../domain/houses/roomRecord';
import { MASK } from '../../../../domain/houses/roomStates';
import { ThemedButton } from '../../../../widgets/buttons/ThemedButton';
import { useSlowPress } from '../../../../widgets/buttons/useSlowPress';

type Use = { house: RoomRecord; onPress: (event: GestureResponderEvent) => unknown };

/**
 * `fact` is shown in either case; `isMasked` merely adds the link after it.
 */
type Props = Pick<Use, 'onPress'> & { fact: string; isMasked: boolean; link: string };

/** A fact that is masked until the broker looks it up. */
function MaskedFact({ fact, isMasked, link, onPress }: Props) {
  // While `isSlow` holds, a spinner takes the place of the eye, and the text of the link stays.
  const { isSlow, press } = useSlowPress(onPress);
  return (
    <View style={styles.fact}>
      <Text style={styles.text}>{fact}</Text>
      {isMasked && (
        <ThemedButton type="view" onPress={(event) => void press(event)} style={styles.link}>
          {isSlow ? (
            <ActivityIndicator accessibilityLabel="加载中" size={16} color={colors.accent} />
          ) : (
            <IconFont name="zhengyan" size={16} color={colors.accent} />
          )}
          <Text style={styles.linkText}>{link}</Text>
        </ThemedButton>
      )}
    </View>
  );
}

/**
 * An empty number becomes "--" and gets no link, since there is nothing to uncover.
 */
export const RoomNumber = ({ house: { roomNumber }, onPress }: Use) => (
  <MaskedFact
    fact={roomNumber || '--'}
    isMasked={roomNumber === MASK}
    link="查看楼层房号"
    onPress={onPress}
  />
);

/**
 * A key of type 实体钥匙 with the remark 前台 reads "实体钥匙(前台)", and without a remark just "实体钥匙". A
 * masked remark without a type shows the mask but no link.
 */
export function RoomKey({ house: { keyRemark, keyTypeEnumDesc: type }, onPress }: Use) {
  const isCovered = keyRemark === MASK;
  const known = type ? type + (keyRemark ? `(${keyRemark})` : '') : '--';
  return (
    <MaskedFact
      fact={isCovered ? MASK : known}
      isMasked={isCovered && !!type}
      link="查看钥匙信息"
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  fact: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.small },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  link: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  linkText: { fontSize: 13, lineHeight: 20, color: colors.active },
});
