/*
 * Lists the follow-ups of a house or of a shared office below a box for writing and a filter.
 * followSource derives from the route what differs between the two: paths, fields, body, texts,
 * usage and the event for changes. A saved text isn't added to the list here; the box emits that
 * event through tellOthers, and useFollowChanges has the pages loaded again in place. The rows sit
 * inside an AudioProvider, which can ask whether a follow-up is still listed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FollowRecordRow } from '../../business/houses/follow-ups/FollowRecordRow';
import { followSource, useFollowChanges, writerRole } from '../../business/houses/follow-ups/followSource';
import { FollowWriteBox } from '../../business/houses/follow-ups/FollowWriteBox';
import { emit } from '../../core/events';
import { post } from '../../core/http/request';
import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { reloadInPlace, usePages } from '../../widgets/lists/usePages';
import { AudioProvider } from '../../widgets/media/player/AudioProvider';
import { Page } from '../../widgets/page/Page';
import { allFollows, FollowFilterTabs } from './FollowFilterTabs';

const PAGE_SIZE = 20;

/** All follow-ups of a house or a shared office, and a box to write another one. */
export function FollowScreen({ route: { params } }: ScreenProps<'houseFollow' | 'ShareFollow'>) {
  const source = followSource(params);
  const [filter, setFilter] = useState(allFollows);
  const list = useRef<PagedListHandle>(null);
  // The filter is part of the fields, so another choice leads to another request.
  const follows = usePages({
    path: source.path,
    fields: { ...source.fields, ...filter, pageSize: PAGE_SIZE },
    emptyStatus: 'no-data-follow',
  });
  // Passes only the fields of the source, without filter or page size, so the call is the same
  // whichever filter is chosen.
  useFollowChanges(() => void reloadInPlace(source.path, source.fields));

  // The two routes say differently that the broker came to write: a shared office by the entrance
  // 'add', a house by autoFocus. The result sets the focus of the box and the entrance that is
  // tracked.
  const isWriting = params.shareRoomId != null ? params.entrance === 'add' : !!params.autoFocus;
  // As an effect event it reads the current values without being a dependency, so the effect below
  // can have an empty list and report the entry when the screen appears, not on later renders.
  const trackEntry = useEffectEvent(() => {
    const entry = { ...source.usage, 入口: isWriting ? '点击写跟进按钮' : '点击更多跟进' };
    sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'ENTER_FOLLOW_LIST', entry);
  });
  useEffect(() => trackEntry(), []);

  // Only a route with roomNo gives the box a name for its messages, such as '跟进（ZB100042）：保存成功'.
  // The end text is left to the list only if the source has a shared room and more than 20 rows
  // are loaded; with exactly 20 it is still empty.
  return (
    <Page title="跟进" background={colors.page}>
      <FollowWriteBox
        record={source.roomId}
        about={'roomNo' in params ? params.roomNo : undefined}
        placeholder="请勿填写楼层、房号、钥匙等敏感信息"
        button="跟进"
        emptyText={source.emptyText}
        autoFocus={isWriting}
        onPress={() => sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'SAVE_ROOM_FOLLOW', source.usage)}
        save={(text, signal) => post(source.savePath, source.bodyOf(text), signal)}
        tellOthers={() => emit(source.changed)}
      />
      <FollowFilterTabs
        filter={filter}
        onChange={(next) => {
          setFilter(next);
          // FollowFilterTabs passes the same object for a repeated choice. Setting it again
          // changes no state and so requests nothing, which is why the list is refreshed by hand.
          if (next === filter) list.current?.refresh();
        }}
      />
      <AudioProvider isThere={(id) => follows.rows.some((follow) => follow.id === id)}>
        <PagedList
          ref={list}
          query={follows}
          rowKey="id"
          countText={null}
          endText={source.hasShareRoom && follows.rows.length > PAGE_SIZE ? undefined : ''}
          renderRow={(item) => (
            <View style={styles.row}>
              <FollowRecordRow item={item} source={source} operatorDesc={writerRole(item, params)} />
            </View>
          )}
          {...dragHidesKeyboard}
        />
      </AudioProvider>
    </Page>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: space.medium } });
