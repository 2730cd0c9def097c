/*
 * Draws the rows of the two lists on a visitor's page as timeline items. The parent owns the
 * queries and the refs, and the tabs pass both on to PagedList. An interaction is split into
 * pieces that sit inside one Text, so they wrap as a single sentence, and its time is shown as it
 * comes. The time of a follow-up is formatted, or left blank if it is missing.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { formatDate } from '../../../core/time/dates';
import type { VisitorFollow, VisitorInteraction } from '../../../domain/leads/visitors';
import { PagedList } from '../../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../../widgets/lists/QueryList';
import { TimelineItem } from '../../../widgets/lists/TimelineItem';
import type { Pages } from '../../../widgets/lists/usePages';
import { interactionPieces } from './interactionPieces';

/**
 * The ref is declared as a plain prop and reaches PagedList with the spread, so the parent's
 * handle belongs to the list itself.
 */
type Props<Row> = { query: Pages<Row>; ref: Ref<PagedListHandle> };

/**
 * Shared by both tabs and spread before the props, so a prop of the same name would win.
 */
const look = { countText: null, endText: '没有更多数据了' };

/** What the visitor did in the mini-program. */
export const VisitorInteractionTab = (props: Props<VisitorInteraction>) => (
  <PagedList
    {...look}
    {...props}
    renderRow={({ text: sentence, createTime }) => (
      <TimelineItem>
        <View style={styles.ends}>
          <Text style={styles.small}>来自小程序</Text>
          <Text style={styles.small}>{createTime}</Text>
        </View>
        <Text style={styles.text}>
          {interactionPieces(sentence).map((piece, index) => (
            <Text key={index} style={piece.isStrong && styles.strong}>
              {piece.text}
            </Text>
          ))}
        </Text>
      </TimelineItem>
    )}
  />
);

/** What brokers have written about him. */
export const VisitorFollowTab = (props: Props<VisitorFollow>) => (
  <PagedList
    {...look}
    {...props}
    renderRow={({ content, personName, createTime }) => (
      <TimelineItem>
        <Text numberOfLines={20} style={styles.text}>
          {content}
        </Text>
        <View style={styles.ends}>
          <Text style={styles.small}>{personName}</Text>
          <Text style={styles.small}>{createTime ? formatDate(createTime, 'yyyy-MM-dd hh:mm') : ''}</Text>
        </View>
      </TimelineItem>
    )}
  />
);

/**
 * A strong piece sets only its colour, because nested texts inherit size and line height from the
 * Text around them.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  small: { fontSize: text.small, lineHeight: 20, color: colors.muted },
  text: { fontSize: text.normal, lineHeight: 22, color: colors.text },
  strong: { color: colors.active },
});
