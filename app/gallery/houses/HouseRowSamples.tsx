/*
 * Shows the same house list in four tabs, each with another way to act on a row. The tab's name is
 * passed down as `use`, and `offer` turns it into the extra props that `HouseListRow` gets. Each
 * tab is a separate `Houses` with its own pages and its own choice, so ticks in one don't appear
 * in another.
 */
import { useState } from 'react';

import { HouseListRow } from '../../business/houses/rows/HouseListRow';
import { APIS } from '../../core/http/apis';
import { globalToast } from '../../core/toast';
import { arrayAddAnDel } from '../../core/tool/arrays';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import type { SamplesProps } from '../Samples';

/**
 * These texts are both the tab titles and the cases that `offer` compares. `as const` makes them a
 * union type, so a misspelt comparison fails to compile.
 */
const uses = ['查看', '勾选图标', '勾选整行', '按钮'] as const;

export function HouseRowSamples({ title }: SamplesProps) {
  const [tab, setTab] = useState(0);
  return (
    <Page title={title}>
      <PagedTabs tabs={[...uses]} index={tab} onIndexChange={setTab}>
        {uses.map((use) => (
          <Houses key={use} use={use} />
        ))}
      </PagedTabs>
    </Page>
  );
}

function Houses({ use }: { use: (typeof uses)[number] }) {
  const houses = usePages({ path: APIS.pageRoom });
  // Holds room ids, not records, so a choice doesn't depend on which record object a row gets.
  const [chosen, setChosen] = useState<string[]>([]);

  const toggle = ({ roomId }: RoomListRecord) => setChosen(arrayAddAnDel(chosen, roomId));

  // Returns only what differs from a plain row. The cases return early, and what is left at the
  // end is the tab with the button.
  function offer(house: RoomListRecord, index: number) {
    const isChosen = chosen.includes(house.roomId);
    if (use === '勾选图标') {
      // Only the second row is refused. It stays tappable, but the tap explains the refusal and
      // leaves `chosen` alone.
      const isRefused = index === 1;
      const refuse = () => globalToast.show('该房源不可选择');
      return { tick: { isChosen, isRefused, onPress: isRefused ? refuse : () => toggle(house) } };
    }
    // `onPress` sits beside `tick` here and not inside it, so the row takes the tap.
    if (use === '勾选整行') return { tick: { isChosen }, onPress: () => toggle(house) };
    if (use === '查看') return {};
    const claim = () => globalToast.show(house.gardenName);
    return {
      action: (
        <ThemedButton type="primary" radius width={58} height={29} onPress={claim}>
          认领
        </ThemedButton>
      ),
    };
  }

  return (
    <PagedList
      query={houses}
      rowKey="roomId"
      separator
      renderRow={(house, index) => (
        <HouseListRow item={house} leaseTypeEnum="RENT" {...offer(house, index)} />
      )}
    />
  );
}
