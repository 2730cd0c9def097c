/*
 * Draws one viewing as an entry of a timeline, with its time, place, rooms, companions and remark.
 * Facts that are missing leave out their whole line. The status picks the label of the time and
 * decides whether the remark or the buttons appear, and isPreview trims what is shown for use
 * inside another screen.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { spread } from '../../core/tool/texts';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { knownRooms, viewedRoomText } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord, BandLookRoom } from '../../domain/viewings/viewings';
import { TimelineItem } from '../../widgets/lists/TimelineItem';
import { ViewingActs } from './ViewingActs';

type Props = { viewing: BandLookRecord; order: CustomerOrder; isPreview: boolean };

/** Those who work with the customer can change, finish or cancel a booked viewing. */
export function ViewingRow({ viewing, order, isPreview }: Props) {
  const { bandLookStatus, bandLookTime, meetLocation, bandLookOperatorVOS: companions, remark } = viewing;
  const isBooked = bandLookStatus === 'APPOINT_BAND_LOOK';
  // The heading of the rooms depends on this filtered list, so a viewing whose rooms are all
  // dropped shows no empty heading.
  const rooms = knownRooms(viewing.bandLookRoomDetailVOS);
  // The map needs both coordinates, and a preview has no map button even if they are there.
  const hasPlace = !isPreview && !!viewing.longitude && !!viewing.latitude;

  return (
    <TimelineItem>
      <View style={styles.facts}>
        <Line label={isBooked ? '预约时间' : '带看时间'}>{bandLookTime}</Line>
        {!!meetLocation && (
          <Line label="见面地点" end={hasPlace && <MapButton viewing={viewing} />}>
            {meetLocation}
          </Line>
        )}
        {rooms.length > 0 && (
          <View style={styles.line}>
            <Text style={styles.label}>带看房源</Text>
            <View style={styles.rooms}>
              {rooms.map((room) => (
                <RoomChip key={room.roomId} room={room} isPreview={isPreview} />
              ))}
            </View>
          </View>
        )}
        {!!companions?.length && (
          <Line label={spread('带看人')}>{companions.map(({ name }) => name).join(',')}</Line>
        )}
        {!!remark && bandLookStatus === 'COMPLETE_BAND_LOOK' && <Remark>{remark}</Remark>}
      </View>
      {isBooked && order.myEnabledOrder && <ViewingActs viewing={viewing} order={order} />}
    </TimelineItem>
  );
}

/**
 * An undefined lines leaves the text at full length. The end may be false, as the place passes the
 * result of a condition, and React then draws nothing.
 */
type LineProps = { label: string; lines?: number; end?: ReactNode; children: string };

const Line = ({ label, lines, end, children }: LineProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={lines} style={styles.value}>
      {children}
    </Text>
    {end}
  </View>
);

/**
 * The non-null assertions below rest on ViewingRow, which draws this button only inside the line
 * of a present meeting place and only if hasPlace is true. Another caller has to make the same
 * checks.
 */
function MapButton({ viewing: { meetLocation, longitude, latitude } }: { viewing: BandLookRecord }) {
  const detailsItem = {
    gardenLongitude: longitude!,
    gardenLatitude: latitude!,
    gardenName: meetLocation!,
  };
  return (
    <Pressable
      role="button"
      accessibilityLabel="查看地图"
      hitSlop={10}
      onPress={() => push('DavurMapDetails', { detailsItem, mapType: 'ORDER', tabText: '' })}
    >
      <IconFont name="ditu1" size={18} color={colors.accent} />
    </Pressable>
  );
}

/**
 * A chip may take five lines in a preview but two in the full list. The mark for a reported room
 * appears in the preview only, nested in the same text so that it flows on after the name and is
 * cut off with it.
 */
const RoomChip = ({ room, isPreview }: { room: BandLookRoom; isPreview: boolean }) => (
  <Text numberOfLines={isPreview ? 5 : 2} style={styles.room}>
    {viewedRoomText(room)}
    {isPreview && room.reported && <Text style={styles.reported}> 已报备</Text>}
  </Text>
);

/**
 * The length of the string decides about the fold button, not the lines it takes: 30 characters
 * give none, 31 give one.
 */
const LONG = 30;

function Remark({ children }: { children: string }) {
  // Each remark keeps its own state and starts folded to two lines, so opening one leaves those of
  // the other viewings as they are.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Line label={spread('备注')} lines={isOpen ? undefined : 2}>
        {children}
      </Line>
      {children.length > LONG && (
        <Pressable
          role="button"
          accessibilityLabel={isOpen ? '收起备注' : '展开备注'}
          aria-expanded={isOpen}
          hitSlop={10}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.fold, { transform: [{ rotate: isOpen ? '-90deg' : '90deg' }] }]}
        >
          <IconFont name="jiantou" size={15} color={colors.faint} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The value may shrink, which makes long text wrap beside its label instead of pushing the map
 * button out of the row. The least width of the labels lines up the values below each other.
 */
const styles = StyleSheet.create({
  facts: { gap: space.small },
  line: { flexDirection: 'row', gap: space.small },
  label: { minWidth: 60, fontSize: text.normal, lineHeight: 20, color: colors.faint },
  value: { flexShrink: 1, minWidth: 0, fontSize: text.normal, lineHeight: 20, color: colors.text },
  rooms: { flex: 1, alignItems: 'flex-start', gap: 6 },
  room: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 13,
    lineHeight: 18,
    color: colors.text,
    backgroundColor: colors.page,
  },
  reported: { fontSize: 11, color: colors.active },
  fold: { alignSelf: 'center' },
});
