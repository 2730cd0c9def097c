import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { screen } from '../../core/native/metrics';
import { ScrollView } from '../../core/theme/ScrollView';
import { radius, space } from '../../core/theme/theme';

type Props<Design> = {
  designs: readonly Design[];
  /** What one of them is, as in "海报1". */
  kind: string;
  preview: (design: Design, width: number) => ReactNode;
  onOpen: (index: number) => void;
  previewStyle?: StyleProp<ViewStyle>;
};

/** Small previews of designs to choose from, in two columns. */
export function DesignList<Design extends { name: string }>({
  designs,
  kind,
  preview,
  onOpen,
  previewStyle,
}: Props<Design>) {
  // Some browsers take room for a scroll bar, so the list may be narrower than the screen.
  const [listWidth, setListWidth] = useState(screen.width);
  const width = Math.floor((listWidth - 3 * space.medium) / 2);

  return (
    <ScrollView>
      <View
        // Behind another screen a browser measures 0.
        onLayout={({ nativeEvent: { layout } }) => layout.width && setListWidth(layout.width)}
        style={styles.list}
      >
        {designs.map((design, index) => (
          <Pressable
            key={design.name}
            role="button"
            accessibilityLabel={kind + (index + 1)}
            onPress={() => onOpen(index)}
            style={[styles.preview, { width }, previewStyle]}
          >
            {preview(design, width)}
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: space.medium,
    padding: space.medium,
  },
  preview: { overflow: 'hidden', borderRadius: radius.medium },
});
