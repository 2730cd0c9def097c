/*
 * Lays out a column of paragraphs in poster units, multiplying each measure by `scale` as it is
 * drawn. `fitParagraphs` first adapts the whole list to the column, then `Lines` draws one
 * paragraph at a time, either as text with an optional label and quotation marks or as text with a
 * prompt button beside it. Both forms rely on `Touch`, which decides whether a press does
 * anything.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { exact } from '../pieces/posterStyles';
import { QuoteMark } from '../pieces/QuoteMark';
import { fitParagraphs } from './fitParagraphs';
import type { ColumnPlace, Paragraph, PromptLook } from './PosterDocument';
import { useTypeface } from './typefaces';

type Props = { data: Paragraph[]; css: ColumnPlace; scale: number };

/** Paragraphs below each other. Those with an `onPress` are buttons. */
export const CanvasParagraphs = ({ data, css, scale }: Props) => (
  <View
    style={{
      position: 'absolute',
      left: css.left * scale,
      width: css.width * scale,
      ...('top' in css ? { top: css.top * scale } : { bottom: css.bottom * scale }),
      gap: (css.gap ?? 0) * scale,
      pointerEvents: 'box-none',
    }}
  >
    {fitParagraphs(data, css).map((paragraph, index) => (
      <Lines key={index} {...paragraph} scale={scale} />
    ))}
  </View>
);

/**
 * Takes a paragraph as `fitParagraphs` returned it, so sizes here are final except for `scale`.
 */
function Lines({ data, label, css, quotes, prompt, onPress, scale }: Paragraph & { scale: number }) {
  const { fontSize, fontWeight, color, textAlign } = css;
  const fontFamily = useTypeface(css.fontFamily);
  const look = { ...exact, fontSize: fontSize * scale, fontWeight, color, fontFamily };
  const lines = { ...look, textAlign, lineHeight: css.lineHeight * scale };
  // An absent width or minimum height stays undefined instead of becoming a number, which leaves
  // that size to the layout.
  const place = {
    marginLeft: (css.indent ?? 0) * scale,
    width: css.width && css.width * scale,
    minHeight: css.minHeight && css.minHeight * scale,
  };

  // In this branch `onPress` goes to the button alone, so the text beside it doesn't react. Label
  // and quotation marks aren't drawn here.
  if (prompt) {
    return (
      <View style={[styles.prompt, place, textAlign === 'center' && styles.middle]}>
        <Text style={lines}>{data}</Text>
        <PromptButton {...prompt} fontFamily={fontFamily} onPress={onPress} scale={scale} />
      </View>
    );
  }
  // The label's font size is set after `label.css` because the one in there isn't scaled yet. A
  // label without its own size takes the paragraph's.
  return (
    <Touch onPress={onPress} style={place}>
      <Text style={lines}>
        {label && (
          <Text style={[label.css, { fontSize: (label.css.fontSize ?? fontSize) * scale }]}>
            {label.data}
          </Text>
        )}
        {data}
      </Text>
      {quotes && (
        <>
          <QuoteMark
            color={quotes}
            width={QUOTE * scale}
            style={{ left: -1.08 * QUOTE * scale, top: 2 * scale }}
          />
          <QuoteMark
            color={quotes}
            width={QUOTE * scale}
            isClosing
            style={{ right: -1.08 * QUOTE * scale, bottom: 0 }}
          />
        </>
      )}
    </Touch>
  );
}

/**
 * Width of a quotation mark in poster units. Each mark is shifted outwards by 1.08 times this,
 * 24.3 units, so it stands beside the text with a gap of 1.8 and takes no room from the lines.
 */
const QUOTE = 22.5;

type PromptProps = {
  data: string;
  css: PromptLook;
  fontFamily?: string;
  onPress?: () => void;
  scale: number;
};

/**
 * `color` is taken out of the look because it belongs to the text and the icon, while the border
 * and background colours style the chip itself.
 */
const PromptButton = ({ data, css: { color, ...chip }, fontFamily, onPress, scale }: PromptProps) => (
  <Touch
    onPress={onPress}
    style={[
      styles.chip,
      chip,
      { gap: 4 * scale, width: 56.5 * scale, height: 19.5 * scale, borderRadius: 10 * scale },
    ]}
  >
    <Text style={{ fontSize: 12 * scale, color, fontFamily }}>{data}</Text>
    <IconFont name="icon_play" size={5 * scale} color={String(color)} />
  </Touch>
);

type TouchProps = { onPress?: () => void; style: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Without `onPress` this is a plain view, so that text isn't announced as a button. `hitSlop`
 * widens the small target a little.
 */
const Touch = ({ onPress, style, children }: TouchProps) =>
  onPress ? (
    <Pressable role="button" hitSlop={2} onPress={onPress} style={style}>
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );

const styles = StyleSheet.create({
  prompt: { flexDirection: 'row', alignItems: 'center' },
  middle: { justifyContent: 'center' },
  chip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
