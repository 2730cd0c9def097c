/*
 * Narrows the follow-ups by two independent choices: tabs for all of them or just recordings, and
 * a popover for the position of the writer. The filter belongs to the caller; only the place of
 * the open popover is kept here. Both choices go through change, which merges one field into the
 * present filter and reports the result, and are tracked afterwards.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { followerKinds } from '../../domain/houses/roomFollows';
import { OptionPopover } from '../../widgets/dialogs/options/OptionPopover';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';

/** `null` stands for all. */
type FollowFilter = { followInfoEnum: 'FOLLOW_AUDIO' | null; positionName: string | null };

/**
 * The filter to start with. FollowScreen spreads the filter into the fields of its request, so the
 * names of its properties are also those sent to the server.
 */
export const allFollows: FollowFilter = { followInfoEnum: null, positionName: null };

const tabs = [
  { id: null, name: '所有跟进' },
  { id: 'FOLLOW_AUDIO', name: '录音跟进' },
] as const;

/**
 * A position is its own label, so the text chosen here is what the request carries. The casts
 * widen the types so that null and the positions fit into one list.
 */
const followers = [
  { value: null, label: '不限' },
  ...followerKinds.map((kind) => ({ value: kind as string | null, label: kind as string })),
];

type Props = {
  filter: FollowFilter;
  /** A tap on the present choice passes the same object, so that the list knows to reload. */
  onChange: (filter: FollowFilter) => void;
};

/** Filters follow-ups by recordings and by the position of their writer. */
export function FollowFilterTabs({ filter, onChange }: Props) {
  // Tells both whether the popover is open and where. Undefined means closed, while 0 is a valid
  // place, hence the comparison with undefined below instead of a check for truth.
  const [openAt, setOpenAt] = useState<number>();
  // Taken off the height of the tap, which is measured from the top of the screen's root view.
  // With an inset of 44, a tap at 150 stores 106, and the popover is placed 16 below that, at 122.
  const { top } = useSafeAreaInsets();
  const change = (part: Partial<FollowFilter>) => {
    const next = { ...filter, ...part };
    // Compares field by field, because next is a new object even if nothing has changed. Choosing
    // '品质' while recordings are shown keeps FOLLOW_AUDIO and changes only the position, so next is
    // passed on.
    const isSame = next.followInfoEnum === filter.followInfoEnum && next.positionName === filter.positionName;
    onChange(isSame ? filter : next);
  };
  const track = (event: 'SWITCH_TABS' | 'SWITCH_FOLLOW_PERSON', what: Record<string, string>) =>
    sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', event, what);

  return (
    <View style={styles.bar}>
      <ChoiceTabs
        tabs={tabs}
        chosen={filter.followInfoEnum}
        onChoose={({ id, name }) => {
          // A tap on the present tab also goes through change and is tracked.
          change({ followInfoEnum: id });
          track('SWITCH_TABS', { 落地标签: name });
        }}
        look={{ tab: styles.tab }}
      />
      <Pressable
        role="button"
        hitSlop={8}
        onPress={({ nativeEvent }) => setOpenAt(nativeEvent.pageY - top)}
        style={styles.follower}
      >
        <Text style={styles.label}>
          跟进人：{followers.find(({ value }) => value === filter.positionName)?.label}
        </Text>
        <IconFont name="xiala-down" size={10} color={colors.muted} />
      </Pressable>
      <OptionPopover
        visible={openAt !== undefined}
        dataSource={followers}
        value={filter.positionName}
        position={{ right: space.medium, top: (openAt ?? 0) + 16 }}
        onClose={() => setOpenAt(undefined)}
        onPress={({ value, label }) => {
          change({ positionName: value });
          track('SWITCH_FOLLOW_PERSON', { 选择跟进人类型: label });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: space.medium,
  },
  // Stands out from the grey page.
  tab: { height: 32, paddingHorizontal: 12, backgroundColor: '#EBEEF4' },
  label: { fontSize: text.normal, color: colors.muted },
  follower: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
});
