/*
 * Turns a `PosterDocument` into views. One factor, the drawn width divided by `posterWidth`,
 * converts all of its measures, and `Item` passes each entry to the component for its type.
 * Components that take a `scale` convert their own measures; the others get sizes that are already
 * multiplied.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { BrokerPhoto } from '../pieces/BrokerPhoto';
import { FramedPhoto } from '../pieces/FramedPhoto';
import { HousePhoto } from '../pieces/HousePhoto';
import { MiniProgramCode } from '../pieces/MiniProgramCode';
import { Tags } from '../pieces/Tags';
import { PosterPicture } from '../PosterPicture';
import { CanvasParagraphs } from './CanvasParagraphs';
import { CanvasText } from './CanvasText';
import type { PosterDocument, PosterItem } from './PosterDocument';

type Props = { data: PosterDocument; /** The window's width by default */ width?: number };

/** Draws all items of a poster at their places. */
export function PosterCanvas({ data, width = screen.width }: Props) {
  const { posterBg, posterWidth, posterHeight, isDimmed, children } = data;
  const scale = width / posterWidth;
  // What comes later is drawn on top: the background, then the dimming, then the items in their
  // given order. Dimming therefore never darkens an item.
  return (
    <View style={{ width, height: Math.round(posterHeight * scale), overflow: 'hidden' }}>
      {!!posterBg && <PosterPicture source={posterBg} size="1080x800" style={StyleSheet.absoluteFill} />}
      {isDimmed && (
        <LinearGradient colors={DIM} locations={[0, 0.38, 0.62, 1]} style={StyleSheet.absoluteFill} />
      )}
      {children.map((item, index) => (
        <Item key={index} item={item} scale={scale} />
      ))}
    </View>
  );
}

/**
 * Pairs up with the four `locations`, so both lists need the same length. The upper 38 percent
 * stays nearly clear, and most of the darkening happens between there and 62 percent.
 */
const DIM = [
  'rgba(8, 16, 38, 0)',
  'rgba(8, 16, 38, 0.08)',
  'rgba(8, 16, 38, 0.82)',
  'rgba(8, 16, 38, 0.95)',
] as const;

type ItemProps = { item: PosterItem; scale: number };

function Item({ item, scale }: ItemProps) {
  // Texts may be placed by their baseline and paragraphs by their bottom edge, so both must be
  // handled before `place` reads `css.top`.
  if (item.type === 'text') return <CanvasText {...item} scale={scale} />;
  if (item.type === 'paragraphs') return <CanvasParagraphs {...item} scale={scale} />;
  if (item.type === 'framedImg') return <FramedPhoto url={item.data} css={item.css} scale={scale} />;

  const { css } = item;
  const place = { position: 'absolute', left: css.left * scale, top: css.top * scale } as const;
  if (item.type === 'textList') {
    const { look, width } = item.css;
    // `Tags` gets no scale, so its look is converted here. A font size of 20 at a scale of 1.5
    // arrives as 30.
    const scaled = { ...look, fontSize: look.fontSize * scale, borderRadius: look.borderRadius * scale };
    return (
      <View style={[place, { width: width * scale, alignItems: item.css.alignItems }]}>
        <Tags texts={item.data} lead={item.lead} width={width * scale} look={scaled} />
      </View>
    );
  }
  // 'fill' stretches the picture to exactly its box, even if the proportions differ.
  if (item.type === 'picture') {
    const { width, height } = item.css;
    const box = { width: width * scale, height: height * scale };
    return <PosterPicture source={item.data} contentFit="fill" style={[place, box]} />;
  }
  if (item.type === 'houseImg') {
    const { width, height, borderRadius = 0 } = item.css;
    const box = { width: width * scale, height: height * scale, borderRadius: borderRadius * scale };
    return <HousePhoto url={item.data} style={[place, box]} />;
  }
  // Only the mini-program's code and the broker's photo are left here, and both give a single
  // `size`. The code's ring is 5 units wide unless the item says otherwise.
  const size = item.css.size * scale;
  return (
    <View style={place}>
      {item.type === 'ewmImg' ? (
        <MiniProgramCode url={item.data} size={size} margin={(item.css.margin ?? 5) * scale} />
      ) : (
        <BrokerPhoto
          url={item.data}
          size={size}
          style={{ borderWidth: 2 * scale, borderColor: item.css.borderColor ?? '#fff' }}
        />
      )}
    </View>
  );
}
