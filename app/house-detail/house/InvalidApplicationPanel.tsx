/*
 * Asks the broker in charge whether a house reported as off the market is really gone. Agreeing
 * posts the answer through useChange and then sets isGone, which hides the panel and starts the
 * timer that leaves the page. Contradicting opens a form instead. Taps are held briefly at two
 * moments when the page moves under the broker's finger: when the panel appears late and when the
 * page closes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { insist } from '../../core/http/request';
import { holdTapsBriefly } from '../../core/native/touch/doubleTaps';
import { goBack, push } from '../../core/navigation/navigation';
import { usePerson } from '../../core/session/person';
import { colors, space, text } from '../../core/theme/theme';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useChange } from '../../widgets/changes/useChange';
import { hasOpenWindow } from '../../widgets/dialogs/windows/openWindows';

/**
 * In milliseconds: the time between the success and going back, in which the broker can read the
 * message.
 */
const READING_TIME = 1000;

/**
 * The lease type picks both the request and the word in the success message, so a rented house is
 * reported as 已租 and a sold one as 已售.
 */
const endings = {
  RENT: { path: APIS.confirmRoomApplyInValid, state: '已租' },
  SALE: { path: APIS.confirmRoomApplyInValidSale, state: '已售' },
};

/**
 * Somebody has reported the broker's house as off the market. Only this broker can confirm that or prove the
 * opposite.
 */
export function InvalidApplicationPanel({ house }: { house: RoomRecord }) {
  const navigation = useNavigation();
  const change = useChange();
  const { data: person } = usePerson();
  const [isGone, setIsGone] = useState(false);
  // The timer starts once isGone turns true. If the checks stop it from going back, it isn't tried
  // again: the page stays open without the panel.
  useEffect(() => {
    if (!isGone) return;
    const timer = setTimeout(() => {
      // Doesn't close a screen that the broker has opened meanwhile, nor one on which he is being asked something.
      if (!navigation.isFocused() || hasOpenWindow()) return;
      // His next tap was meant for this page.
      holdTapsBriefly();
      goBack();
    }, READING_TIME);
    // Stops the timer if the broker leaves the page by himself within that second, so that it
    // doesn't outlive the page.
    return () => clearTimeout(timer);
  }, [isGone, navigation]);

  const application = house.roomApplyInvalidForRoomDetailVO;
  const agree = () => {
    const { path, state } = endings[house.leaseTypeEnum];
    // An operationType of 0 agrees that the house is gone, while contradict passes 1 with the same
    // id. The button exists only while there is an application, so the id isn't read from a
    // missing one.
    const agreement = { applyInvalidId: application?.applyInvalidId, operationType: 0 } as const;
    return change({
      record: `house ${house.roomId}`,
      act: 'end',
      about: `房源${house.roomNo}的转无效申请`,
      send: (signal) => insist('post', path, agreement, '处理失败', signal),
      doneText: `处理成功，房源已转为${state}/资料房源`,
      tellOthers: () => recordChanged.endOfHouse(house.leaseTypeEnum, house.actualUseEnum),
      // Hides the panel at once, even while the house on the page still says TO_CONFIRM.
      onDone: () => setIsGone(true),
    });
  };

  // Without the first check, a house without expandId would seem to be his while the person is
  // still loading, because undefined === undefined is true.
  const isHis = !!house.expandId && house.expandId === person?.id;
  const isAsked = !isGone && isHis && application?.roomApplyInvalidStatusEnum === 'TO_CONFIRM';
  const panel = useRef<HostInstance>(null);
  const stoodHere = useRef(false);
  // Runs before the new layout is painted. On the first run stoodHere is still false, so a panel
  // that was there from the start holds no taps. If isAsked turns true later, the View has been
  // mounted and panel.current is set.
  useLayoutEffect(() => {
    // Comes into a page that he is already using.
    if (isAsked && stoodHere.current) holdTapsBriefly(panel.current!);
    stoodHere.current = true;
  }, [isAsked]);

  // Has to stay below the hooks, which must run at each render. It also tells TypeScript that
  // application exists from here on.
  if (!isAsked) return null;
  const { applyInvalidId, applyInvalidOperationName, applyInvalidCreateTimeDesc, applyInvalidRemark } =
    application;

  const contradict = () =>
    push('RoomApplyInValidForm', { data: { applyInvalidId, operationType: 1 }, roomKivDetail: house });

  return (
    <View ref={panel} style={styles.panel}>
      <Text role="heading" style={styles.title}>
        转无效申请
      </Text>
      <Text style={styles.line}>
        {`发起人：${applyInvalidOperationName ?? ''} ${applyInvalidCreateTimeDesc ?? ''}`}
      </Text>
      <Text style={styles.line}>{`理由：${applyInvalidRemark ?? ''}`}</Text>
      <View style={styles.answers}>
        <ThemedButton
          style={styles.agree}
          fontStyle={styles.agreeText}
          width={155}
          onPress={() => void agree()}
        >
          确认无效
        </ThemedButton>
        <ThemedButton type="highlight" width={155} onPress={contradict}>
          确认有效
        </ThemedButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: space.small,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.surface,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  line: { fontSize: text.normal, lineHeight: 20, color: '#878C98' },
  answers: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.tiny },
  agree: { backgroundColor: '#EDEDED' },
  agreeText: { color: '#777777' },
});
