/*
 * Lays out a scrolling preview with the broker's photo, position and name on top and the given
 * content below a line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space } from '../../../core/theme/theme';
import { joined } from '../../../core/tool/texts';
import type { Sharing } from '../../../domain/sharing';
import { Avatar } from '../../../widgets/media/Avatar';

/** The broker who shares, and below him what customers will see. */
export function PreviewFrame({ sharing, children }: { sharing: Sharing; children: ReactNode }) {
  // Both the photo and the name have a second choice, and `||` skips empty strings as well as
  // missing values. With the position 区域经理, no alias and the name 林知行, the line reads "区域经理 林知行".
  const { personInfo, wechatCard: card } = sharing;
  return (
    <ScrollView contentContainerStyle={styles.frame}>
      <View style={styles.broker}>
        <Avatar url={card.squarePhotoUrl || card.photoUrl} />
        <Text numberOfLines={1} style={styles.name}>
          {joined([personInfo.positionName, card.personAlias || card.personName], ' ')}
        </Text>
      </View>
      {children}
    </ScrollView>
  );
}

/**
 * `flexGrow` lets short content fill the whole height, which children that stretch rely on, while
 * longer content can still scroll.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, padding: space.medium },
  broker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: space.medium,
    paddingBottom: space.medium,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
});
