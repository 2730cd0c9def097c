/*
 * Shows the newest follow-ups of a house as a section of its detail. `followSource` gives the
 * source that the query, the rows and the button for the full list share. The section hands the
 * loaded items to its child function, where one `AudioProvider` surrounds all rows.
 */
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import type { Followed } from '../../../domain/houses/roomFollows';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { AudioProvider } from '../../../widgets/media/player/AudioProvider';
import { FollowRecordRow } from './FollowRecordRow';
import { followSource, useFollowChanges, useLatestFollows, writerRole } from './followSource';

/**
 * The rows, the button and `isThere` must agree on this number: three items show no button, four
 * do. A recording beyond the third item counts as not there, since its row isn't drawn.
 */
const SHOWN = 3;

/** The latest follow-ups, on a detail, with a link to all of them. */
export function FollowPreview({ followed }: { followed: Followed }) {
  const source = followSource(followed);
  const follows = useLatestFollows(source);
  // Reloads the preview when follow-ups change, as it would otherwise keep showing the earlier
  // ones.
  useFollowChanges(follows.refresh);

  return (
    <DetailSection title="跟进信息" tab="跟进" query={follows} empty="暂无跟进信息">
      {({ items }) => (
        <AudioProvider isThere={(id) => items.slice(0, SHOWN).some((follow) => follow.id === id)}>
          <View style={styles.rows}>
            {items.slice(0, SHOWN).map((item) => (
              <FollowRecordRow
                key={item.id}
                item={item}
                source={source}
                operatorDesc={writerRole(item, followed)}
              />
            ))}
          </View>
          {items.length > SHOWN && (
            <View style={styles.more}>
              <ThemedButton height={40} width="100%" onPress={source.openAll}>
                更多跟进
              </ThemedButton>
            </View>
          )}
        </AudioProvider>
      )}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: space.medium },
  more: { paddingHorizontal: space.medium },
});
