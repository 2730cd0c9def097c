/*
 * Draws short texts as a row of chips on one line. The letters shrink together until the joined
 * texts fit beside the paddings and gaps, while the chips keep the height that follows from the
 * full font size.
 */
import { Text, View } from 'react-native';

import { textWidth } from '../pieces/fittedSize';
import type { TagsPlace } from './PosterDocument';

type Props = { data: string[]; /** Comes first and stands out */ lead?: string; css: TagsPlace; scale: number };

const PADDING = 10;
const GAP = 12;

/** Short texts in a row. */
export function CanvasTags({ data, lead, css, scale }: Props) {
  const texts = lead ? [lead, ...data] : data;
  // Width left for letters. The last chip has no gap after it, so one is added back: three chips
  // in 300 leave 300 - 3 * 32 + 12 = 216.
  const room = css.width - texts.length * (2 * PADDING + GAP) + GAP;
  const fontSize = Math.min(css.fontSize, room / textWidth(texts.join(''))) * scale;
  return (
    <View
      style={{
        position: 'absolute',
        left: css.left * scale,
        top: css.top * scale,
        flexDirection: 'row',
        gap: GAP * scale,
      }}
    >
      {texts.map((text, index) => {
        // The first chip is the lead only if one was given.
        const isLead = !!lead && !index;
        return (
          <View
            key={text}
            style={{
              justifyContent: 'center',
              height: css.fontSize * 1.75 * scale,
              paddingHorizontal: PADDING * scale,
              borderWidth: css.borderColor ? scale : 0,
              borderColor: isLead ? css.leadColor : css.borderColor,
              borderRadius: css.borderRadius * scale,
              backgroundColor: isLead ? css.leadColor : css.backgroundColor,
            }}
          >
            <Text style={{ fontSize, color: isLead ? css.leadTextColor : css.color }}>{text}</Text>
          </View>
        );
      })}
    </View>
  );
}
