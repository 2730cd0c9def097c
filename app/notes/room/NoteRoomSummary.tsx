/*
 * Shows the facts of a house in a panel that slides in from the top, in a window above the page.
 * The caller's bar comes first, followed by `Sections` with media, title, basic facts, follow-ups
 * and building. `Sections` begins with the record that the caller already has and lays the loaded
 * one over it. The caller owns the open state: the backdrop and the back action both just call
 * `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BuildingInfoSection } from '../../business/houses/building/BuildingInfoSection';
import { HouseBasicInfo } from '../../business/houses/detail/HouseBasicInfo';
import { houseMedia } from '../../business/houses/detail/houseMedia';
import { HouseMediaSwiper } from '../../business/houses/detail/HouseMediaSwiper';
import { HouseTitleBlock } from '../../business/houses/detail/HouseTitleBlock';
import { useHouse } from '../../business/houses/detail/useHouse';
import { FollowPreview } from '../../business/houses/follow-ups/FollowPreview';
import { screen } from '../../core/native/metrics';
import { usePerson } from '../../core/session/person';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { AppWindow } from '../../widgets/dialogs/windows/AppWindow';
import { Backdrop } from '../../widgets/dialogs/windows/Backdrop';
import { SlidingPanel } from '../../widgets/page/SlidingPanel';

type Props = { house: RoomRecord; visible: boolean; onClose: () => void; bar: ReactNode };

/** The facts of the house, above its note. */
export const NoteRoomSummary = ({ house, visible, onClose, bar }: Props) => {
  // The top inset is padding, so the panel's background fills that strip while the bar starts
  // below it. The bottom inset is a margin, which keeps the panel itself clear of the edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppWindow visible={visible} onBack={onClose}>
      <Backdrop onPress={onClose} />
      <SlidingPanel
        isOpen={visible}
        from="top"
        duration={150}
        style={[styles.panel, { paddingTop: top, marginBottom: bottom }]}
      >
        {bar}
        <Sections house={house} />
      </SlidingPanel>
    </AppWindow>
  );
};

/** A component of its own, so that it loads only when the broker opens it. */
function Sections({ house: known }: Pick<Props, 'house'>) {
  const { leaseTypeEnum, roomId } = known;
  const { record, change } = useHouse(leaseTypeEnum, roomId);
  // Later spreads win: loaded fields replace known ones, and fields absent from the reply keep
  // their known value. Before the reply, `record` adds nothing. `leaseTypeEnum` comes last, so it
  // stays the one that the house was requested with.
  const house = { ...known, ...record, leaseTypeEnum };
  const { data: person } = usePerson();
  // The person may still be loading, in which case `houseMedia` gets undefined as the id and is
  // called again on the next render.
  const { roomVideos, roomImages } = houseMedia(house, person?.id);
  // Videos go first: one video and three images make four entries, starting with the video. If
  // there are none, a placeholder takes the swiper's place.
  const media = [...roomVideos, ...roomImages];

  return (
    <ScrollView style={styles.sections}>
      {media.length ? (
        <HouseMediaSwiper imageData={media} />
      ) : (
        <View style={styles.noMedia}>
          <IconFont name="xiangji" size={40} color={colors.faint} />
          <Text style={styles.noMediaText}>待拍摄</Text>
        </View>
      )}
      <HouseTitleBlock house={house} />
      <HouseBasicInfo house={house} onLook={change} />
      <FollowPreview followed={house} />
      <BuildingInfoSection roomKivDetail={house} hasPlans={false} />
    </ScrollView>
  );
}

/**
 * On a screen 800 high the sections ask for 640. `flexGrow: 0` keeps them from taking more, and
 * `flexShrink` lets the panel give way if the bar and the inset leave too little room.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: colors.surface },
  sections: { height: screen.height * 0.8, flexGrow: 0 },
  noMedia: {
    height: 278,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    backgroundColor: '#ECEFF5',
  },
  noMediaText: { fontSize: text.medium, color: colors.faint },
});
