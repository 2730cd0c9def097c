/*
 * Lists the broker's leads page by page, with a switch for the calls that were not answered. The
 * rows of `leads` serve three sides at once: the list draws them, the switch waits for the first
 * of them, and the player checks in them whether its recording still has a row.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { isIOS } from '../../core/native/platform';
import { SwitchFace } from '../../core/theme/SwitchFace';
import { colors, space, text } from '../../core/theme/theme';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { AudioProvider } from '../../widgets/media/player/AudioProvider';
import { ClueListRow } from './ClueListRow';
import { findLeadSource } from './leadSource';

/** The broker's own leads, with the recordings of their calls. */
export function MyClueList() {
  // Part of the request's fields, so the office does the filtering and the loaded pages are not
  // searched here.
  const [missed, setMissed] = useState(false);
  const leads = usePages({
    path: APIS.pageClue,
    fields: { pageSize: 20, type: '线索管理列表接口', noAnswered: missed },
  });

  // After a reload the broker stays where he was, though the lead that he has dealt with is gone.
  useAppEvent('customerListRefresh', leads.reloadQuietly);

  const [isListData, setIsListData] = useState(false);
  // Set during the render and guarded by the flag, so it happens once and can't loop. It is never
  // reset: a broker without leads sees no switch, but one who filters his list down to nothing
  // keeps it and can turn it off.
  if (leads.rows.length && !isListData) setIsListData(true);

  const open = useOpening();
  // Tells the player whether the row of a recording is still listed. If lead 5 was dealt with and
  // the reload returns only 4 and 6, the answer for 5 is false.
  function isThere(id: string) {
    // On iPhones, pulling the list down stops the recording.
    if (isIOS && leads.isPulled) return false;
    return leads.rows.some(({ clueId }) => clueId === id);
  }

  return (
    <>
      {isListData && (
        <Pressable role="switch" aria-checked={missed} onPress={() => setMissed(!missed)} style={styles.bar}>
          <Text style={styles.label}>未接听线索</Text>
          <SwitchFace isOn={missed} height={22} />
        </Pressable>
      )}
      <AudioProvider resumes isThere={isThere}>
        <PagedList
          query={leads}
          rowKey="clueId"
          countText={(count) => `共找到${count}条线索`}
          endText="没有更多数据了"
          renderRow={(lead) => (
            <ClueListRow item={lead} onSource={() => void open(() => findLeadSource(lead))} />
          )}
          contentContainerStyle={styles.rows}
          style={styles.list}
        />
      </AudioProvider>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.small,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  label: { fontSize: text.normal, color: colors.text },
  list: { backgroundColor: colors.page },
  rows: { paddingTop: 10 },
});
