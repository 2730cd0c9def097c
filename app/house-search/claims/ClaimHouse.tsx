/*
 * Holds the state of the claiming page: the open tab, the status looked at, and the pages of the
 * three pools. Tabs and status are independent, so changing the status affects all three pools at
 * once. Notices about newly claimed houses run alongside: a change made in a list has them counted
 * again, and opening a claimed list marks that pool as looked at through notices.look. The counts
 * then flow into the tab labels and the status menu.
 */
import { useState } from 'react';

import { useFollowChanges } from '../../business/houses/follow-ups/followSource';
import { useAppEvent } from '../../core/events';
import { upTo99 } from '../../core/tool/numbers';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ClaimStatus } from '../../domain/houses/claimRecords';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { ClaimList } from './ClaimList';
import { CLAIM_LIST, type ClaimPool, claimPools, claimStatuses } from './claimPools';
import { ClaimStatusSelector } from './ClaimStatusSelector';
import { ClaimTabBar } from './ClaimTabBar';
import { useClaimNotices } from './useClaimNotices';

/** Houses without a broker. Whoever claims one first gets it. */
export function ClaimHouse() {
  const [index, setIndex] = useState(0);
  const [claimRoomStatusEnum, setStatus] = useState<ClaimStatus>('UNCLAIMED');
  const isClaimed = claimRoomStatusEnum === 'CLAIMED';
  const notices = useClaimNotices();

  // All three are loaded at once, because the tabs show their counts.
  const rent = useClaimPages('RENT', claimRoomStatusEnum);
  const sale = useClaimPages('SALE', claimRoomStatusEnum);
  const entrust = useClaimPages('ENTRUST', claimRoomStatusEnum);
  const pages = { RENT: rent, SALE: sale, ENTRUST: entrust };

  function changeStatus({ value, label }: (typeof claimStatuses)[number]) {
    sendBuryingPointAndSave('ROOM', 'CLAIM_ROOM', 'SWITCH_LIST', { 落地列表名: label });
    // Only the pool in the open tab comes into view, so the notices of the other two stay until
    // their tabs are opened.
    if (value === 'CLAIMED') void notices.look(claimPools[index]);
    // Setting the same status again would change no query and load nothing, so choosing the
    // current one refreshes all pools instead.
    if (value === claimRoomStatusEnum) Object.values(pages).forEach(({ refresh }) => refresh());
    else setStatus(value);
  }

  function goTo(next: number) {
    if (next === index) return;
    setIndex(next);
    // Moving between tabs shows another claimed list, which counts as looking at it; among
    // unclaimed houses there is nothing to look at.
    if (isClaimed) void notices.look(claimPools[next]);
    sendBuryingPointAndSave('ROOM', 'CLAIM_ROOM', 'SWITCH_TABS', {
      落地标签页: claimPools[next].tabLabel,
      列表名: isClaimed ? '已认领' : '待认领',
    });
  }

  // The number means something different per status. Unclaimed: the size of the pool, so 12 gives
  // "公盘租 (12)", while 0 or a count not yet loaded gives the bare label. Claimed: the notices,
  // shown as a badge beside an unchanged label.
  const tabs = claimPools.map(({ tabLabel, claimRoomTypeEnum: pool }) => {
    const { recordCount } = pages[pool];
    const notified = notices.counts[pool];
    return isClaimed
      ? { label: tabLabel, badge: notified }
      : { label: recordCount ? `${tabLabel} (${upTo99(recordCount)})` : tabLabel };
  });

  return (
    <Page
      title="认领房源"
      right={
        <ClaimStatusSelector
          value={claimRoomStatusEnum}
          newlyClaimed={notices.total}
          onChange={changeStatus}
        />
      }
    >
      <PagedTabs
        tabs={claimPools.map(({ tabLabel }) => tabLabel)}
        index={index}
        onIndexChange={goTo}
        tabBar={(bar) => <ClaimTabBar {...bar} tabs={tabs} />}
      >
        {claimPools.map((pool) => (
          <ClaimList
            key={pool.tabLabel}
            pool={pool}
            claimRoomStatusEnum={claimRoomStatusEnum}
            houses={pages[pool.claimRoomTypeEnum]}
            onChanged={() => void notices.count()}
          />
        ))}
      </PagedTabs>
    </Page>
  );
}

/**
 * Binds one pool to its query and reloads it when houses or their follow-ups change elsewhere. It
 * contains hooks, so it has to run the same number of times per render; hence the three plain
 * calls above instead of a loop over a changing list.
 */
function useClaimPages(claimRoomTypeEnum: ClaimPool['claimRoomTypeEnum'], claimRoomStatusEnum: ClaimStatus) {
  const houses = usePages({ path: CLAIM_LIST, fields: { claimRoomTypeEnum, claimRoomStatusEnum } });
  useAppEvent('refreshHouseList', houses.reload);
  useFollowChanges(houses.reload);
  return houses;
}
