/*
 * Lets the broker pick a follow of one house, with a search by the name of its operator. A tap
 * moves the mark and hands the follow to answer, and the check given there asks the server whether
 * the follow is still free.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space } from '../../core/theme/theme';
import { TickMark } from '../../widgets/buttons/TickMark';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { SubmittedSearch } from '../../widgets/search/SubmittedSearch';
import { FollowLine } from '../FollowLine';

export function SelectFollow({ route: { params } }: ScreenProps<'SelectFollow'>) {
  const { roomNo, roomId } = params.detailsItem;
  // Part of the query fields, so a submitted name changes what the list asks for.
  const [operatorName, setOperatorName] = useState('');
  // Starts at the follow chosen earlier, then moves with the taps.
  const [markedId, setMarkedId] = useState(params.id);
  const query = usePages({
    path: APIS.pageRoomFollowInfo,
    fields: { pageSize: 20, roomNo, roomId, operatorName },
  });
  const answer = usePickerAnswer(params.event, {
    // Compares with the id from the route, because markedId has already been set to the tapped
    // follow.
    isUnchanged: ({ id }) => id === params.id,
    async check({ id }) {
      // Asked at the tap, since somebody else may have complained about the follow after the list
      // was loaded. A falsy answer becomes the text of the refusal, and undefined means there is
      // no objection.
      const isFree = await get(APIS.checkRoomFollowVerify, { id });
      return isFree ? undefined : '该跟进已被投诉，正在处理中';
    },
  });

  return (
    <Page title="选择跟进">
      <View style={styles.box}>
        <SubmittedSearch placeholder="请输入姓名搜索" onSearch={setOperatorName} />
      </View>
      <PagedList
        query={query}
        rowKey="id"
        separator
        countText={null}
        endText=""
        renderRow={(follow) => (
          <Pressable
            role="radio"
            aria-checked={follow.id === markedId}
            onPress={() => {
              // Set before the answer, so the tick shows at once and doesn't wait for the server.
              setMarkedId(follow.id);
              void answer(follow);
            }}
            style={styles.row}
          >
            <TickMark isChosen={follow.id === markedId} color={colors.accent} />
            <FollowLine follow={follow} />
          </Pressable>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.medium, paddingBottom: space.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: space.medium },
});
