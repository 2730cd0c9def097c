/*
 * Shows who holds a role for the house and which expected roles are still open. useRoles loads the
 * holders, and HouseDetails calls it ahead of time as well. DetailSection gets the query and
 * passes the loaded list to the function inside it, which draws a Holder for each entry. openRoles
 * then compares that list with what this kind of house should have, and each role left over
 * becomes a line of its own.
 */
import { StyleSheet, Text, View } from 'react-native';

import { callAbout } from '../../business/houses/contact/callAbout';
import { APIS } from '../../core/http/apis';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { type RoomRoleHolder, roomRoles, type RoomRoleType } from '../../domain/houses/roomRoles';
import { hasCommittees, isPlatformHouse, isSharedOffice } from '../../domain/houses/roomStates';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { Avatar } from '../../widgets/media/Avatar';

/** Houses of the platform have no roles. */
export function useRoles(house: RoomRecord) {
  const { roomId, roomNo, leaseTypeEnum } = house;
  // The lease type is sent under the name roomTypeEnum. For a platform house, false takes the
  // place of the parameters, since the hook can't be skipped.
  return useRecord(
    APIS.queryRoomRoleInfo,
    !isPlatformHouse(house) && { roomId, roomNo, roomTypeEnum: leaseTypeEnum },
  );
}

/** The brokers who hold a role for the house, and the roles that are still open. */
export function RoleInfoSection({ house }: { house: RoomRecord }) {
  const holders = useRoles(house);
  return (
    <DetailSection tab="角色" title="角色人信息" query={holders}>
      {(list) => (
        <View style={styles.list}>
          {list.map((holder, index) => (
            <Holder
              key={index}
              {...holder}
              onCall={() => callAbout(house.leaseTypeEnum, { name: holder.name, number: holder.phone })}
            />
          ))}
          {openRoles(house, list).map((role) => (
            <Text key={role} style={styles.open}>{`暂无${roomRoles[role]}`}</Text>
          ))}
        </View>
      )}
    </DetailSection>
  );
}

/** Roles that the house should have and that nobody holds. */
function openRoles(house: RoomRecord, holders: readonly RoomRoleHolder[]) {
  // These two are expected of each house that gets here. The order of the list is the order in
  // which open roles are shown.
  const expected: RoomRoleType[] = ['EXPAND', 'APPOINT'];
  // A shared office expects nothing beyond the first two. Other houses also need KEY, and those
  // for sale need either COMMITTEE or ENTRUST before it, never both.
  if (!isSharedOffice(house)) {
    if (house.leaseTypeEnum === 'SALE') expected.push(hasCommittees(house) ? 'COMMITTEE' : 'ENTRUST');
    expected.push('KEY');
  }
  // For example, a house for sale without committees expects EXPAND, APPOINT, ENTRUST and KEY. If
  // the holders have EXPAND and KEY, then APPOINT and ENTRUST are left. Several holders of one
  // role count like one.
  return expected.filter((role) => !holders.some(({ roomRoleTypeEnum }) => roomRoleTypeEnum === role));
}

/**
 * onCall is split off, so that holder has just the facts from the server.
 */
function Holder({ onCall, ...holder }: RoomRoleHolder & { onCall: () => void }) {
  const { roomRoleTypeEnum, name, positionName, status } = holder;
  // Only a photographer's position is shown. Any other gives an empty string, which leaves the
  // name as it is.
  const position = positionName === '摄影师' ? `( ${positionName} )` : '';
  // Any status other than 'ENABLED', a missing one included, puts the mark 离职 after the name. The
  // button for calling stays in either case.
  return (
    <View style={styles.holder}>
      <Avatar url={holder.photoUrl} size={44} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.name}>{joined([roomRoles[roomRoleTypeEnum], name], '-') + position}</Text>
          {status !== 'ENABLED' && <Text style={styles.gone}>离职</Text>}
        </View>
        <Text style={styles.office}>{joined([holder.parentOrgName, holder.orgName], '-')}</Text>
      </View>
      <ThemedButton type="view" accessibilityLabel={`联系${name ?? ''}`} onPress={onCall}>
        <IconFont name="dianhua1" size={26} color={colors.active} />
      </ThemedButton>
    </View>
  );
}

/**
 * flexShrink on the name lets a long one give way to the mark beside it. On iOS, a Text needs
 * overflow 'hidden' for its background to follow the rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: space.medium, paddingHorizontal: space.medium },
  holder: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: text.medium, color: colors.text },
  office: { fontSize: text.small, color: colors.faint },
  gone: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 15,
    color: colors.muted,
    backgroundColor: '#EFF2FA',
  },
  open: {
    paddingVertical: 12,
    overflow: 'hidden',
    borderRadius: radius.small,
    textAlign: 'center',
    fontSize: text.normal,
    color: colors.faint,
    backgroundColor: colors.page,
  },
});
