/*
 * Lays out the back button, the search box and an optional text button in one row. It holds no
 * text itself: whatever isn't a prop of the bar goes on to `SearchBox`, so the page keeps the
 * value and its handlers.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';
import { BackButton } from '../page/BackButton';
import { SearchBox } from './SearchBox';

type Props = ComponentProps<typeof SearchBox> & {
  /** The text of the button beside the box. */
  action?: string;
  /**
   * Without `action` there is no button, and neither this nor `isBusy` has an effect.
   */
  onAction?: () => void;
  isBusy?: boolean;
  /** False where that button is the way back. */
  hasBack?: boolean;
};

/** The head of a search page. */
export const SearchBar = ({ action, onAction, isBusy, hasBack = true, ...box }: Props) => (
  <View style={[styles.bar, !hasBack && styles.withoutBack, !action && styles.withoutAction]}>
    {hasBack && <BackButton />}
    <View style={styles.box}>
      <SearchBox {...box} />
    </View>
    {!!action && (
      <ThemedButton type="text" loading={isBusy} style={styles.action} onPress={onAction}>
        {action}
      </ThemedButton>
    )}
  </View>
);

/**
 * The bar pads a side only where its button is missing. The action button brings the same padding
 * itself, which also widens the area that can be tapped.
 */
const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center' },
  withoutBack: { paddingLeft: space.medium },
  withoutAction: { paddingRight: space.medium },
  box: { flex: 1 },
  action: { height: '100%', paddingHorizontal: space.medium },
});
