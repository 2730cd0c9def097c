/*
 * Draws one follow-up of a house: a recording gets a player, a written one its text, and below
 * both stand the writer and the time. The source tells which fields of the record hold the text
 * and the team, since houses and shared offices name them differently. A recording also carries a
 * share switch for the person who made it, whose state and saving come from `useShareAudio`.
 * Playing is reported as a usage event with the ids of the house and the follow-up.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { usePerson } from '../../../core/session/person';
import { IconFont } from '../../../core/theme/IconFont';
import { SwitchFace } from '../../../core/theme/SwitchFace';
import { colors, space, text } from '../../../core/theme/theme';
import { handleDate } from '../../../core/time/dates';
import { useNow } from '../../../core/time/useNow';
import { globalToast } from '../../../core/toast';
import { joined } from '../../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import { FollowAudioBar } from './FollowAudioBar';
import type { FollowSource } from './followSource';
import { useShareAudio } from './useShareAudio';

type Props = {
  item: RoomFollowRecord;
  source: FollowSource;
  /** The writer's role for this house. Without it his team and position are shown. */
  operatorDesc?: string;
};

/** A written follow-up or a recorded call. */
export function FollowRecordRow({ item, source, operatorDesc }: Props) {
  const { id, audioFileUrl, createOperatorName, peoplePositionName, createTime } = item;
  const now = useNow();
  // A shared office keeps the text in `info` and the team in `creator`, a house in `followInfo`
  // and `peopleOrgName`. Both kinds then go through the same markup below.
  const [written, team] = source.hasShareRoom
    ? [item.info, item.creator]
    : [item.followInfo, item.peopleOrgName];

  // Runs from the audio bar's `onHandlePlay`, so merely showing the row reports nothing.
  const trackPlay = () =>
    sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'PLAY_ROOM_RECORDING', {
      房源ID: source.roomId,
      跟进id: id,
    });

  // An `audioFileUrl` wins: a record with both a recording and a text shows only the player. With
  // neither, just the footer is left. The `!!` turns an empty text into `false`, because React
  // Native allows no bare string in a `View`.
  return (
    <View style={styles.row}>
      {audioFileUrl ? (
        <>
          <View style={styles.line}>
            <Text style={styles.text}>录音</Text>
            <SharingSwitch item={item} source={source} />
          </View>
          <FollowAudioBar item={item} onHandlePlay={trackPlay} />
        </>
      ) : (
        !!written && (
          <Text numberOfLines={20} style={styles.text}>
            {written}
          </Text>
        )
      )}
      <View style={[styles.line, styles.footer]}>
        <Text numberOfLines={1} style={styles.writer}>
          {joined([createOperatorName, operatorDesc], ' ')}
          {!operatorDesc && <Text style={styles.faint}>{` ${joined([team, peoplePositionName], '-')}`}</Text>}
        </Text>
        {!!createTime && <Text style={styles.faint}>{handleDate(createTime, now)}</Text>}
      </View>
    </View>
  );
}

/** Only the broker who has made a recording may share it. */
function SharingSwitch({ item, source }: Pick<Props, 'item' | 'source'>) {
  const { data: person } = usePerson();
  // Both hooks have to stay above the early return, since React needs the same hooks in the same
  // order on each render.
  const { isShared, change } = useShareAudio(item, source);
  // The check for an id comes first. While the person is still loading, his id is undefined, and a
  // record without a writer's id would otherwise match him and show the switch.
  if (!person?.id || person.id !== item.createOperatorId) return null;
  return (
    <View style={styles.sharing}>
      <Pressable
        role="button"
        accessibilityLabel="共享说明"
        hitSlop={8}
        onPress={() => globalToast.show('共享开关打开后，其他人可查看该录音')}
      >
        <IconFont name="tishi" size={15} color={colors.faint} />
      </Pressable>
      <Pressable
        role="switch"
        aria-checked={isShared}
        accessibilityLabel="共享录音"
        // The gap on the left belongs to the small icon there.
        hitSlop={{ top: 8, right: 8, bottom: 8 }}
        onPress={() => void change(!isShared)}
        style={styles.sharing}
      >
        <Text style={styles.sharingText}>共享:</Text>
        <SwitchFace isOn={isShared} height={18} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: space.medium,
    marginBottom: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#E6E6E6',
    backgroundColor: colors.surface,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.small },
  text: { fontSize: text.medium, lineHeight: 22, color: colors.text },
  footer: { marginTop: 10 },
  writer: { flexShrink: 1, fontSize: text.small, color: '#878C98' },
  faint: { fontSize: text.small, color: colors.faint },
  sharing: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  sharingText: { fontSize: text.medium, color: colors.active },
});
