/*
 * Holds the small parts around the upload grids: a coloured bar for the hint, a link to the guide
 * and a faint note. The bar puts its children after the hint, which is where the photo page places
 * the link, while the video page uses the bar without children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { colors, radius, space, text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';

/** The requirements for the files below. */
export const HintBar = ({ hint, children }: { hint: string; children?: ReactNode }) => (
  <View style={styles.bar}>
    <Text style={styles.hint}>{hint}</Text>
    {children}
  </View>
);

export const GuideLink = ({ subject: { roomId, roomNo } }: { subject: SurveySubject }) => (
  <Text
    role="link"
    onPress={() => {
      // Opens the guide and then records the visit with the ID and number of the room, the only
      // fields the link takes from the subject.
      push('AppointGuide');
      sendBuryingPointAndSave('房源', '普通房源实勘', '查看实勘指引', {
        房源ID: roomId,
        房源编号: roomNo,
      });
    }}
    style={styles.link}
  >
    {'实勘指引>'}
  </Text>
);

export const Note = ({ children }: { children: string }) => <Text style={styles.note}>{children}</Text>;

/**
 * `flex: 1` gives the hint the width that the link leaves, so a long hint wraps beside it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: radius.medium,
    backgroundColor: '#FFF4EC',
  },
  hint: { flex: 1, fontSize: text.small, lineHeight: 18, color: colors.price },
  link: { fontSize: text.small, color: colors.active },
  note: { paddingBottom: space.medium, fontSize: text.small, lineHeight: 18, color: colors.faint },
});
