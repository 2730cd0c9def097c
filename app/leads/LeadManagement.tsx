/*
 * Shows the leads in tabs over one content area, of which only the chosen tab's content is
 * mounted. The route's params decide whether there is a package tab, whether it opens first, and
 * whether it holds packages or their rules. Each tab carries its own usage point, which is sent
 * for the first tab on entry and for the others when they are chosen.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { emit } from '../core/events';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { colors } from '../core/theme/theme';
import { sendBuryingPointAndSave } from '../core/usage';
import { BackButton } from '../widgets/page/BackButton';
import { PageContainer } from '../widgets/page/PageContainer';
import { TextTabBar } from '../widgets/page/tabs/TextTabBar';
import { MyClueList } from './own/MyClueList';
import { BundledClues } from './packages/BundledClues';
import { ClueRuleContent } from './packages/ClueRuleContent';
import { usePackageEvents } from './packages/usePackageEvents';
import { ShareClueList } from './pool/ShareClueList';

/**
 * `track` is a function because the tabs are built anew on each render, which must not send
 * anything by itself.
 */
type Tab = {
  label: string;
  track: () => void;
  content: ReactNode;
};

const DONE = { 操作结果: '成功' };

/** The broker's own leads, his lead packages, and the pool that is open to all. */
export function LeadManagement({ route: { params } }: ScreenProps<'LeadManagement'>) {
  const { entrance, personInfo, permissionPackge } = params ?? {};
  const isForPackages = entrance === 'STALKER' && !!permissionPackge;
  const packages: Tab = {
    label: '潜客包',
    track: () =>
      sendBuryingPointAndSave('线索管理', '潜客包', '进入潜客包模块', {
        入口: isForPackages ? '潜客包' : '线索管理',
      }),
    content: personInfo?.buyCustomerOrder ? <BundledClues /> : <ClueRuleContent entrance="LIST" />,
  };
  const tabs: Tab[] = [
    {
      label: '我的线索',
      track: () => sendBuryingPointAndSave('线索管理', '我的线索', '查询我的线索', DONE),
      content: <MyClueList />,
    },
    ...(permissionPackge ? [packages] : []),
    {
      label: '潜客池',
      track: () => sendBuryingPointAndSave('线索管理', '共享线索', '查询共享线索', DONE),
      content: <ShareClueList />,
    },
  ];

  // With the permission the order is own leads 0, packages 1, pool 2. Without it, index 1 is the
  // pool, which is why `isForPackages` asks for the permission as well as the entrance.
  const [selectedTab, setSelectedTab] = useState(isForPackages ? 1 : 0);
  // Lets the effect below read `tabs` and `selectedTab` without depending on them. As dependencies
  // they would run it again on later renders, tracking the entry twice and refreshing the red dot
  // while the screen is still open.
  const trackEntry = useEffectEvent(() => tabs[selectedTab].track());
  useEffect(() => {
    trackEntry();
    // Leads that were called or became customers no longer count in the red dot of the home page.
    return () => emit('refreshHomeRedPoint');
  }, []);
  usePackageEvents();

  return (
    <PageContainer paddingBottom={0} style={styles.page}>
      <View style={styles.bar}>
        <View style={styles.back}>
          <BackButton />
        </View>
        <View style={styles.tabs}>
          <TextTabBar
            tabs={tabs.map(({ label }) => label)}
            activeTab={selectedTab}
            goToPage={(index) => {
              tabs[index].track();
              setSelectedTab(index);
            }}
          />
        </View>
      </View>
      {/* A tab loads again each time it is chosen. */}
      <View key={selectedTab} style={[styles.content, { paddingBottom: useSafeAreaInsets().bottom }]}>
        {tabs[selectedTab].content}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  bar: { flexDirection: 'row' },
  back: {
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  tabs: { flex: 1 },
  content: { flex: 1, backgroundColor: colors.page },
});
