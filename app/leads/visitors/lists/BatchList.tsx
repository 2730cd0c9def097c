/*
 * Lets the broker tick several visitors and then block, unblock or tag them together. The rows
 * come from a query of its own, with the blacklist and time filters of the list that opened it.
 * The ticked ids are the state that the title, the rows and both footer actions share. After a
 * change of the blacklist the rows reload, and the page normally closes itself a moment later.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { holdTapsBriefly } from '../../../core/native/touch/doubleTaps';
import { isInFront } from '../../../core/navigation/frontScreen';
import { closeRoute, push } from '../../../core/navigation/navigation';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { colors } from '../../../core/theme/theme';
import { pause } from '../../../core/time/timers';
import { globalToast } from '../../../core/toast';
import { arrayAddAnDel } from '../../../core/tool/arrays';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { useChange } from '../../../widgets/changes/useChange';
import { FooterItem } from '../../../widgets/details/FooterItem';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePages } from '../../../widgets/lists/usePages';
import { Page } from '../../../widgets/page/Page';
import { blacklistText, changeOfBlacklist } from '../blacklist';
import { VisitorFooter } from '../VisitorFooter';
import { VisitorRow } from './VisitorRow';

/** Time (in ms) to read the toast before the screen closes. */
const A_MOMENT = 1000;

/** Shows the visitors of the list again, so that several can be changed at once. */
export function BatchList({ route: { params } }: ScreenProps<'BatchList'>) {
  const { navTitle, data, personInfo } = params;
  const { black, interactStartTime, interactEndTime } = data;
  const visitors = usePages({
    path: APIS.pageVisitor,
    fields: { pageSize: 20, black, interactStartTime, interactEndTime },
  });
  // Reloads on an event from elsewhere, besides the reload that follows a change made here.
  useAppEvent('BlackRefresh', visitors.reload);

  const [chosen, setChosen] = useState<string[]>([]);
  // One button does both: if anything is ticked it clears, otherwise it ticks the visitors in
  // rows. With 3 of 20 ticked, the first tap leaves none and the second ticks 20.
  const chooseAll = () => {
    if (!visitors.rows.length) globalToast.show('请选择访客');
    setChosen(chosen.length ? [] : visitors.rows.map(({ visitorId }) => visitorId));
  };

  // Names this very screen, so that after the pause close() ends this one and not whatever is on
  // top by then.
  const { key } = useRoute();
  const change = useChange();
  function close() {
    // His next tap was meant for this page.
    if (isInFront(key)) holdTapsBriefly();
    closeRoute(key);
  }
  // Keeps both footer actions from starting with an empty list of ids.
  const withChosen = (act: () => void) => (chosen.length ? act() : globalToast.show('请选择访客'));
  const changeAll = () =>
    change({
      ...changeOfBlacklist({ ids: chosen, isBlack: black, operationId: personInfo?.id }),
      // The outer chosen holds the ids that were sent, and now holds the current ticks. If a and b
      // were sent and c was ticked since, a late answer leaves c ticked and the page open.
      // Otherwise the ticks stay until the page closes.
      onDone(isLate) {
        visitors.reload();
        if (isLate) setChosen((now) => now.filter((id) => !chosen.includes(id)));
        else void pause(A_MOMENT).then(close);
      },
    });

  return (
    <Page
      title={chosen.length ? `已选择${chosen.length}个` : navTitle}
      background={colors.page}
      right={
        <ThemedButton type="text" onPress={chooseAll}>
          {chosen.length ? '全不选' : '全选'}
        </ThemedButton>
      }
      footer={
        <VisitorFooter>
          <FooterItem
            icon="heimingdan"
            label={blacklistText(black)}
            onPress={() => withChosen(() => void changeAll())}
          />
          <FooterItem
            icon="buludaikan"
            label="设置标签"
            onPress={() => withChosen(() => push('SettingTag', { personInfo, visitorId: chosen }))}
          />
        </VisitorFooter>
      }
    >
      <PagedList
        query={visitors}
        rowKey="visitorId"
        countText={null}
        endText="没有更多数据了"
        renderRow={(visitor) => (
          <VisitorRow
            visitor={visitor}
            isTicked={chosen.includes(visitor.visitorId)}
            onPress={() => setChosen((ids) => arrayAddAnDel(ids, visitor.visitorId))}
          />
        )}
        contentContainerStyle={styles.rows}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 10 },
});
