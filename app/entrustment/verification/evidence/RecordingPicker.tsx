/*
 * Lets the broker choose recorded calls about a house as evidence and listen to them first.
 * `Calls` queries the audio follow-ups of the house and passes them to `EvidencePicker`, which
 * keeps the choice until it is confirmed. An `AudioProvider` surrounds the whole list, so the
 * audio bars of the rows share one player context.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { colors, space } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { usePages } from '../../../widgets/lists/usePages';
import { AudioProvider } from '../../../widgets/media/player/AudioProvider';
import { ChoiceTick } from './ChoiceTick';
import { EvidenceAudioBar } from './EvidenceAudioBar';
import { EvidencePicker, EvidenceSheet } from './EvidencePicker';
import { callOf, type Recording } from './proof';

/**
 * The label of the recordings in `evidenceRows` also names this number in its text, so both must
 * change together.
 */
const MOST = 3;

type Props = {
  visible: boolean;
  house: RoomRecord;
  /**
   * May hold stored recordings beside freshly chosen calls. `callOf` takes `followId` before `id`,
   * so a stored one matches its call in the list even if its own id is another.
   */
  recordings: readonly Recording[];
  onCancel: () => void;
  comfirm: (recordings: Recording[]) => void;
};

/** Offers the recorded calls about the house from the last seven days. */
export const RecordingPicker = ({ visible, ...props }: Props) => (
  <EvidenceSheet visible={visible} onCancel={props.onCancel}>
    <Calls {...props} />
  </EvidenceSheet>
);

function Calls({ house: { roomId, roomNo }, recordings, onCancel, comfirm }: Omit<Props, 'visible'>) {
  // Asks for follow-ups of the audio kind for this house. The seven days named in the description
  // aren't among these fields.
  const query = usePages({
    path: APIS.pageRoomFollowInfo,
    fields: { verify: true, specialForAudit: true, followInfoEnum: 'FOLLOW_AUDIO', roomId, roomNo },
  });
  // The provider learns from `isThere` whether an audio still belongs to a loaded row. The list is
  // read again at each call, so newly loaded pages count too.
  return (
    <AudioProvider isThere={(id) => query.rows.some((call) => call.id === id)}>
      <EvidencePicker<Recording>
        title="选择房源录音"
        description="仅可选择过去7天内房源中的跟进录音，暂不支持上传手机本地音频文件。"
        query={query}
        keyOf={callOf}
        chosen={recordings}
        mayAdd={(chosen) => {
          // Runs before the call is added: two chosen calls allow a third, three refuse a fourth
          // and show the toast. Removing a call doesn't come through here.
          if (chosen.length < MOST) return true;
          globalToast.show(`最多上传${MOST}条录音`);
          return false;
        }}
        draw={(call, isChosen, toggle) => (
          <RecordingRow call={call as RoomFollowRecord} isChosen={isChosen} onPress={toggle} />
        )}
        onCancel={onCancel}
        comfirm={comfirm}
      />
    </AudioProvider>
  );
}

type RowProps = { call: RoomFollowRecord; isChosen: boolean; onPress: () => void };

/**
 * The checkbox covers just the tick at the right, so that playing a recording doesn't choose it. A
 * call without an audio address gets no bar but can still be ticked.
 */
const RecordingRow = ({ call, isChosen, onPress }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.call}>
      <Text style={styles.name}>
        {`“${call.contactName ?? ''}”${call.phone ?? ''} `}
        <Text style={styles.time}>{call.createTimeDesc}</Text>
      </Text>
      {!!call.audioFileUrl && <EvidenceAudioBar item={call} />}
    </View>
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={`选择${call.contactName ?? '录音'} ${call.createTimeDesc ?? ''}`}
      onPress={onPress}
      style={styles.tick}
    >
      <ChoiceTick isChosen={isChosen} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingLeft: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E6E6E6',
    backgroundColor: colors.surface,
  },
  call: { flex: 1, gap: space.small, paddingVertical: space.medium },
  name: { fontSize: 15, color: '#050505' },
  time: { fontSize: 10, color: colors.faint },
  tick: { width: 50, alignItems: 'center', justifyContent: 'center' },
});
