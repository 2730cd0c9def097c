/*
 * Shows the head of a profile: the photo, the name with the position, and the organisations below.
 * The whole head is one press target. The caller says with `canChange` whether it reacts and with
 * `isChanging` which arrow it shows, and keeps that state itself.
 */
import { type GestureResponderEvent, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { PersonRecord } from '../../domain/persons/persons';
import { Avatar } from '../../widgets/media/Avatar';

type Props = {
  /**
   * Each field may be absent, but only a missing name leaves the head empty.
   */
  person: Partial<PersonRecord>;
  /**
   * Without it the head has no button role and no arrow, and ignores presses.
   */
  canChange: boolean;
  isChanging: boolean;
  /**
   * The event is passed on unchanged, so the caller can read from it where the touch was.
   */
  onPress: (event: GestureResponderEvent) => void;
};

/** The broker's name and position. If he has several positions, he can change them here. */
export function ProfileHead({ person, canChange, isChanging, onPress }: Props) {
  const { name, positionName, parentOrgName, orgName } = person;
  // An empty name counts as missing too. The empty view keeps the minimum height of 50, so what
  // stands below hardly moves when the name arrives.
  if (!name) return <View style={styles.head} />;

  return (
    <Pressable
      role={canChange ? 'button' : undefined}
      aria-expanded={canChange ? isChanging : undefined}
      disabled={!canChange}
      onPress={onPress}
      style={styles.head}
    >
      <Avatar url={person.squarePhotoUrl || person.photoUrl} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name + ' '}
            <Text style={styles.position}>{positionName}</Text>
          </Text>
          {canChange && (
            <IconFont name={isChanging ? 'xiala' : 'xiala-down'} size={10} color={colors.muted} />
          )}
        </View>
        <Text numberOfLines={1} style={styles.team}>
          {joined([parentOrgName, orgName], '/')}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * `flexShrink` lets a long name be cut off within its one line, so that the arrow beside it keeps
 * its place.
 */
const styles = StyleSheet.create({
  head: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flexShrink: 1, fontSize: text.title, fontWeight: 'bold', color: colors.text },
  position: { fontSize: text.normal, fontWeight: 'normal' },
  team: { fontSize: text.small, color: '#5E6B85' },
});
