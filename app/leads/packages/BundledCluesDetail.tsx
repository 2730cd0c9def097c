/*
 * Shows one lead package in a view that the phone draws, under a header with a link to the rules.
 * The package comes whole in the route's `detail` and is handed on to that view. On
 * `refreshClueList` the bridge is told to reload this view, named by its type and its tag, which
 * differ from those of the list of packages.
 */
import { useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { BundledCluesDetailView } from '../../core/native/views/leadPackages';
import { viewTagOf } from '../../core/native/views/nativeView';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';

/** One lead package. `usePackageEvents` in the screen of leads handles its taps. */
export function BundledCluesDetail({ route: { params } }: ScreenProps<'BundledCluesDetail'>) {
  const view = useRef<React.ComponentRef<typeof View>>(null);
  useAppEvent('refreshClueList', () =>
    nativeBridge.refreshIMListData({ type: 'BundledCluesDetail', viewTag: viewTagOf(view.current) }),
  );
  return (
    <Page
      title="套餐详情"
      background={colors.page}
      right={
        <ThemedButton type="text" onPress={() => push('ClueRuleList')}>
          规则说明
        </ThemedButton>
      }
    >
      <BundledCluesDetailView ref={view} detailData={params.detail} />
    </Page>
  );
}
