import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { joined } from '../../../core/tool/texts';
import type { Sharing } from '../../../domain/sharing';
import { Avatar } from '../../../widgets/media/Avatar';

/** Who shares, and what customers will see. */
export function PreviewFrame({ sharing, children }: { sharing: Sharing; children: ReactNode }) {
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

/** In place of pictures that nobody has taken yet. */
export const NoPictures = ({ height }: { height: number }) => (
  <View style={[styles.missing, { height }]}>
    <IconFont name="xiangji" size={20} color={colors.faint} />
    <Text style={styles.missingText}>待拍摄</Text>
  </View>
);

const styles = StyleSheet.create({
  frame: { padding: space.medium },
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
  missing: {
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: '#ECEFF5',
  },
  missingText: { fontSize: text.medium, color: colors.faint },
});
