import { type ColorValue, Text, View } from 'react-native';

import { textWidth } from './fitText';

export type TagsLook = {
  fontSize: number;
  color: ColorValue;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  borderRadius: number;
  /** The background of the first tag, if there is a `lead`. */
  leadColor: ColorValue;
  leadTextColor: ColorValue;
};

type Props = {
  texts: string[];
  /** Shown first, in another style. */
  lead?: string;
  /** If there are too many tags, all are drawn smaller. */
  width: number;
  look: TagsLook;
};

/** Short texts in a row. */
export function Tags({ texts, lead, width, look }: Props) {
  const all = lead ? [lead, ...texts] : texts;
  const { borderColor, borderRadius, backgroundColor } = look;
  const padding = look.fontSize * 0.55;
  const gap = look.fontSize * 0.6;
  const room = width - all.length * (2 * padding + gap + 2) + gap;
  const fontSize = Math.min(look.fontSize, room / textWidth(all.join('')));
  return (
    <View style={{ flexDirection: 'row', gap }}>
      {all.map((text, index) => {
        const isLead = !!lead && !index;
        return (
          <View
            key={index}
            style={{
              justifyContent: 'center',
              height: look.fontSize * 1.75,
              paddingHorizontal: padding,
              borderWidth: borderColor ? 1 : 0,
              borderColor: isLead ? look.leadColor : borderColor,
              borderRadius,
              backgroundColor: isLead ? look.leadColor : backgroundColor,
            }}
          >
            <Text style={{ fontSize, color: isLead ? look.leadTextColor : look.color }}>{text}</Text>
          </View>
        );
      })}
    </View>
  );
}
