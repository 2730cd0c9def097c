/*
 * Shows the facts of the shared record as a card, with the broker above and a strip with picture
 * and caption below. The facts come from `factsOf` for the 'card' use, after `useMetroFact` has
 * added the distance to the metro if it found one. Pictures and caption come from the profile of
 * the same record.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { spread } from '../../../core/tool/texts';
import type { Sharing } from '../../../domain/sharing';
import { Picture } from '../../../widgets/media/Picture';
import { HousePhoto } from '../../posters/pieces/HousePhoto';
import { factsOf } from '../../shared-facts/facts';
import { profileOf } from '../../shared-facts/profile';
import { useMetroFact } from '../useMetroFact';
import { PreviewFrame } from './PreviewFrame';

/** The card that a friend gets in WeChat. */
export function ShareCardPreview({ sharing }: { sharing: Sharing }) {
  // The first fact serves as the title without its label, the others become rows. The list grows
  // by itself when the metro distance arrives, because the hook then renders again with a changed
  // copy. If there are no facts, `headline` is undefined, hence the `?.` below.
  const [headline, ...facts] = factsOf(useMetroFact(sharing), 'card');
  // Taken from `sharing` as it was passed in, so a metro distance found later doesn't reach the
  // caption.
  const { pictures, caption } = profileOf(sharing);
  return (
    <>
      <PreviewFrame sharing={sharing}>
        <Text numberOfLines={2} style={styles.title}>
          {headline?.value}
        </Text>
        {facts.map(({ label, value }) => (
          <View key={label} style={styles.fact}>
            <Text style={styles.label}>{spread(label)}：</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </PreviewFrame>
      <View style={styles.strip}>
        {pictures.length ? (
          <Picture url={pictures[0].imgUrl} size="750x556" style={styles.picture} />
        ) : (
          <HousePhoto style={styles.missing} />
        )}
        <Text numberOfLines={2} style={styles.caption}>
          {caption}
        </Text>
      </View>
    </>
  );
}

/**
 * The strip lies outside the frame and so stays in place while the facts scroll. Label and value
 * need the same `lineHeight`, or a value that wraps would no longer line up with its label on the
 * first line.
 */
const styles = StyleSheet.create({
  title: { marginBottom: space.small, fontSize: 19, fontWeight: 'bold', color: colors.text },
  fact: { flexDirection: 'row', paddingVertical: 2 },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.muted },
  value: { flex: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    margin: space.medium,
    marginTop: space.small,
    padding: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  picture: { width: 40, height: 40, borderRadius: radius.small },
  missing: { height: 40, paddingHorizontal: 10, borderRadius: radius.small },
  caption: { flex: 1, fontSize: text.small, lineHeight: 17, color: colors.text },
});
