/*
 * Draws one tool as an icon with its label, a count badge and, for the business card, a "new" tag.
 * The count comes from the home page's counts through the tool's badge key, while the tag's state
 * comes from storage through useNewTag. A press first settles the tag and then hands the tool to
 * follow, which deals with rights and opening.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { loadOr, storage } from '../../core/storage/storage';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, text } from '../../core/theme/theme';
import type { HomeRedPoints } from '../../domain/replies/brokers/workbench';
import { CountBadge } from '../../widgets/page/CountBadge';
import { follow, type Tool } from './entries';

/**
 * Typed by the tool keys, so a tool added in entries without a colour here doesn't compile.
 */
const tints: Record<Tool['key'], string> = {
  invalidData: '#7B61D9',
  claims: '#F2994A',
  leads: '#376DEA',
  leadPackages: '#2FB28B',
  visitors: '#2FB28B',
  card: '#376DEA',
  assistant: '#2FB28B',
  plans: '#F2994A',
  addressBook: '#7B61D9',
  calculator: '#FB6041',
};

type Props = { tool: Tool; counts?: HomeRedPoints | null; isLarge?: boolean; width?: number };

/** A tool with the number of new things in it. */
export function ToolButton({ tool, counts, isLarge = false, width }: Props) {
  const isCard = tool.key === 'card';
  // Hooks can't be called conditionally, so this runs for other tools too; with false it reads
  // nothing from storage.
  const newTag = useNewTag(isCard);
  // A tool without a badge, counts that are still null and a missing number all end as 0, which
  // draws no badge.
  const count = (tool.badge && counts?.[tool.badge]) || 0;

  function press() {
    // Hidden before the rights are looked at, so the tag goes even if the card then stays closed.
    if (isCard) newTag.hide();
    follow(tool);
  }

  // Later styles win: a given width switches off the growing that flex: 1 brings, so the tools of
  // a scrolling row keep their size.
  return (
    <Pressable
      role="button"
      accessibilityLabel={tool.label}
      onPress={press}
      style={({ pressed }) => [
        styles.tool,
        isLarge ? styles.large : styles.small,
        !!width && { width, flexGrow: 0, flexBasis: 'auto' },
        pressed && styles.pressed,
      ]}
    >
      <View>
        <IconFont name={tool.icon} size={isLarge ? 27 : 22} color={tints[tool.key]} />
        {count > 0 && (
          <CountBadge top={-5} right={count > 9 ? -16 : -10}>
            {count}
          </CountBadge>
        )}
        {newTag.isShown && <Text style={styles.newTag}>new</Text>}
      </View>
      <Text numberOfLines={1} style={styles.label}>
        {tool.label}
      </Text>
    </Pressable>
  );
}

/** Marks the business card as new, until a day after it was last opened. */
function useNewTag(isWanted: boolean) {
  // Starts hidden, so a tag that was already dismissed doesn't flash up while storage is being
  // read.
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (isWanted) void loadOr('showBusinessCardNewTag', true).then(setIsShown);
  }, [isWanted]);
  return {
    isShown,
    hide() {
      setIsShown(false);
      // The state above removes the tag at once; nothing waits for the write.
      void storage.save({ key: 'showBusinessCardNewTag', data: false });
    },
  };
}

const styles = StyleSheet.create({
  tool: { alignItems: 'center', justifyContent: 'center' },
  large: {
    flex: 1,
    height: 65,
    gap: 4,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  small: { flex: 1, gap: 6, paddingTop: 6 },
  pressed: { opacity: 0.6 },
  label: { fontSize: text.small, color: colors.text },
  newTag: {
    position: 'absolute',
    top: -6,
    left: 15,
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 6,
    borderBottomLeftRadius: 0,
    fontSize: 9,
    lineHeight: 12,
    color: colors.surface,
    backgroundColor: colors.price,
  },
});
