/*
 * Lays a banner over the pictures while a house still has to be verified. Brokers who aren't in
 * charge see a plain notice, while the one in charge sees a countdown and can tap to choose a
 * method. The first two methods load the record again and open a form with it, and the third only
 * explains in a toast what to do. The end of the countdown is reported through
 * recordChanged.house.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { leases } from '../../business/houses/leases';
import { secondsLeft } from '../../business/houses/secondsLeft';
import { recordChanged } from '../../business/recordChanged';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { usePerson } from '../../core/session/person';
import { IconFont } from '../../core/theme/IconFont';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { isClosed, isInVerification } from '../../domain/houses/roomStates';
import { useBarHeight } from '../../widgets/details/page/TopBar';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { CountdownText } from '../../widgets/page/CountdownText';

/**
 * chooseMethod goes by the position in this list, with 0 for cancelling. Whoever reorders or
 * inserts an option must change the numbers there too.
 */
const methods = ['取消', '验真方式1 短信验证码验真', '验真方式2 证据举证验真', '验真方式3 上传实勘/委卖'];
const byUpload = '在房源详情中上传实勘/委卖，平台审核通过后，该房源验真成功。';

/** Shown over the pictures until the house is proved real, with the time that is left. */
export function VerifyBanner({ house }: { house: RoomRecord }) {
  const { data: person } = usePerson();
  const { holds } = useRights();
  const work = useWork();
  const styles = stylesIn(useWindowDimensions().width);
  const banner = [styles.banner, { top: useBarHeight() + space.tiny }];
  // Comes after the hooks, which have to run at each render. While the person is loading,
  // verifySwitch is undefined and no banner is shown.
  if (!person?.verifySwitch || !isInVerification(house) || isClosed(house)) return null;

  const lease = leases[house.leaseTypeEnum];
  // The right counts as much as being the broker named by expandId. The person is known to be
  // loaded here because of the return above.
  const isInCharge = house.expandId === person.id || holds('ROOM_EDIT_FOR_ATTACHE');
  if (!isInCharge) {
    return (
      <View style={banner}>
        <Text style={styles.text}>该房源未验真</Text>
      </View>
    );
  }

  const chooseMethod = () =>
    ActionSheet.showActionSheetWithOptions(
      { title: '选择验真方式', options: methods, cancelButtonIndex: 0 },
      (index) => {
        // The third method has no form of its own, so its explanation stays for 5 seconds. Index 0
        // matches neither condition and does nothing.
        if (index === 3) globalToast.show(byUpload, 5000);
        if (index === 1 || index === 2) {
          void work(async (here) => {
            // The time left has changed since the house was opened, so it is loaded again.
            const record = await here(get(lease.record, { roomId: house.roomId, imgSize: '750x556' }));
            // The lease type is taken from the house already shown, so the form has it even if the
            // fresh record comes without one.
            const roomKivDetail = { ...record, leaseTypeEnum: house.leaseTypeEnum };
            push(index === 1 ? 'ShortLetter' : 'AdduceEvidence', { roomKivDetail });
          });
        }
      },
    );

  // The countdown has a key made of the server's time. When a reload brings another value, React
  // mounts a new countdown that starts from it, instead of keeping the old one.
  return (
    <Pressable role="button" onPress={chooseMethod} style={banner}>
      <Text style={styles.text}>该房源未完成验真，剩余</Text>
      <CountdownText
        key={house.differenceTime ?? house.verifyTime}
        time={secondsLeft(house)}
        onEnd={() => recordChanged.house(house.leaseTypeEnum)}
        style={styles.clock}
        timeStyle={styles.time}
      />
      <Text style={styles.text}>点击去完成验真</Text>
      <IconFont name="jiantou" size={12} color={RED} />
    </Pressable>
  );
}

const RED = '#FA3326';

/** Shrinks with narrow windows, so that everything stays on one line. */
function stylesIn(width: number) {
  // A window 375 wide gives 1. At 320 the unit is about 0.85, which makes the banner about 32 high
  // instead of 38. From 450 on it stays at 1.2, so tablets don't get a huge banner.
  const unit = Math.min(width / 375, 1.2);
  return StyleSheet.create({
    banner: {
      position: 'absolute',
      left: 15 * unit,
      right: 15 * unit,
      height: 38 * unit,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 5 * unit,
      paddingHorizontal: 8 * unit,
      borderRadius: 4 * unit,
      backgroundColor: '#FFF4F4',
    },
    text: { fontSize: 13 * unit, color: RED },
    clock: {
      width: 66 * unit,
      height: 18 * unit,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 4 * unit,
      backgroundColor: RED,
    },
    time: { fontSize: 13 * unit, fontWeight: '600' },
  });
}
