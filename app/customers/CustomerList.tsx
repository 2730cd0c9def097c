/*
 * Shows the customers of one class, with a sheet in the header to choose another. The class and a
 * counter of choices form the key of `ClassOfCustomers`, so a choice discards its filters and
 * scroll state by mounting it anew. Choices come from the sheet or from new route params, and both
 * go through `choose`. The list is mounted only for a broker who holds the right to see customers.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { navigate, push } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { useRights } from '../core/session/permissions';
import { IconFont } from '../core/theme/IconFont';
import { colors, space, text } from '../core/theme/theme';
import { type OrderFollowType, orderFollowTypes } from '../domain/customers/customers';
import { items } from '../domain/enumItems';
import { ActionSheet } from '../widgets/dialogs/options/ActionSheet';
import { useSlideAwayDownwards } from '../widgets/lists/scrolling/useSlideAway';
import { Page } from '../widgets/page/Page';
import { StatusView } from '../widgets/page/status/StatusView';
import { HeaderSearchBox } from '../widgets/search/HeaderSearchBox';
import { AddCustomerButton } from './lists/AddCustomerButton';
import { FilteredCustomers } from './lists/FilteredCustomers';

/**
 * The sheet shows these in this order, and its answer is turned back into a class by position.
 */
const classes = items(orderFollowTypes);

/** Opened over other screens, unlike `CustomerTab`. Whoever opens it may choose the class. */
export function CustomerList({ route: { params } }: ScreenProps<'CustomerList'>) {
  const rights = useRights();

  // Each tap on a class, also on the current one, begins with an unfiltered list.
  const [{ followType, choices }, setChosen] = useState({
    followType: params?.orderFollowTypeEnum ?? 'FOLLOWING',
    choices: 0,
  });
  // The counter changes even if the class doesn't: tapping the current one turns the key
  // `FOLLOWING 0` into `FOLLOWING 1`.
  const choose = (next: typeof followType) => setChosen({ followType: next, choices: choices + 1 });
  const [followed, setFollowed] = useState(params);
  // Params are compared by identity, so being sent here again for the same class also clears the
  // filters. Setting state while rendering makes React render again before the old class is shown;
  // `setFollowed` has to come with it, or this would repeat endlessly.
  if (params !== followed) {
    setFollowed(params);
    // Params that name no class leave the current one and its filters alone.
    if (params?.orderFollowTypeEnum) choose(params.orderFollowTypeEnum);
  }

  // 取消 takes index 0, so index 1 means `classes[0]`. Cancelling changes nothing, not even the
  // counter.
  const askForClass = () =>
    ActionSheet.showActionSheetWithOptions(
      { options: ['取消', ...classes.map(({ name }) => name)], cancelButtonIndex: 0 },
      (index) => index > 0 && choose(classes[index - 1].id),
    );

  // Until the rights have loaded the page body stays empty, so that a broker who has the right
  // doesn't see the refusal flash up.
  return (
    <Page
      onBackPress={() => navigate('TabHome')}
      box={<HeaderSearchBox text="客户姓名/手机号/意向区域/归属人" onPress={() => push('CustomerSearch')} />}
      right={
        <Pressable role="button" hitSlop={8} onPress={askForClass} style={styles.class}>
          <Text style={styles.className}>{orderFollowTypes[followType]}</Text>
          <IconFont name="xiala-down" size={9} color={colors.muted} />
        </Pressable>
      }
    >
      {rights.holds('KIV_ORDER_SELECT') ? (
        <ClassOfCustomers key={`${followType} ${choices}`} followType={followType} />
      ) : (
        rights.loaded && <StatusView status="no-permission" />
      )}
    </Page>
  );
}

/**
 * The slide of the button lives in here, below the key, so the button starts in its resting place
 * with each chosen class.
 */
function ClassOfCustomers({ followType }: { followType: OrderFollowType }) {
  const { slide, follow } = useSlideAwayDownwards();
  return (
    <>
      <FilteredCustomers place="stacked" followType={followType} onScroll={follow} />
      <AddCustomerButton slide={slide} />
    </>
  );
}

const styles = StyleSheet.create({
  class: { flexDirection: 'row', alignItems: 'center', gap: space.tiny, paddingLeft: space.medium },
  className: { fontSize: text.normal, color: colors.text },
});
