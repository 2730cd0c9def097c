/*
 * Draws each sample with all the poster designs that fit its type, one tab per sample. A sample is
 * joined with the broker, a code is requested for the result, and `contentOf` turns both into what
 * a design can draw.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { contentOf } from '../../business/posters/contentOf';
import { flowingDesigns } from '../../business/posters/flowing/flowingDesigns';
import { posterDesigns } from '../../business/posters/posterDesigns';
import { useMiniProgramCode } from '../../business/sharing/useMiniProgramCode';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { Shared, Sharing } from '../../domain/sharing';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import type { SamplesProps } from '../Samples';
import { sampleBroker, samples } from './sampleShared';

/**
 * Used for the titles as well as the pages, which keeps the two in the same order.
 */
const names = Object.keys(samples);

/** Each design of a poster, with content that is hard to draw. */
export function PosterSamples({ title }: SamplesProps) {
  const [tab, setTab] = useState(0);
  return (
    <Page title={title} background={colors.page}>
      <PagedTabs tabs={names} index={tab} onIndexChange={setTab}>
        {names.map((name) => (
          <Posters key={name} of={samples[name]} />
        ))}
      </PagedTabs>
    </Page>
  );
}

/**
 * A component of its own because it calls a hook: each sample needs its own code, and hooks can't
 * be called inside the `map` above.
 */
function Posters({ of: shared }: { of: Shared }) {
  // The broker's fields are spread last, so they win over fields of the same name in the sample.
  const sharing: Sharing = { ...shared, ...sampleBroker };
  const { code } = useMiniProgramCode(sharing);
  // Picks the designs from both tables. Each needs a list for this type, since spreading undefined
  // into an array throws. The names serve as keys, so they have to differ across the two lists.
  const type = shared.sharePageType;
  return (
    <ScrollView>
      {[...posterDesigns[type], ...flowingDesigns[type]].map(({ name, Poster, officeFormat }) => (
        <View key={name} role="group" aria-label={name}>
          <Text style={styles.name}>{name}</Text>
          <Poster content={contentOf(sharing, code, officeFormat)} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  name: { padding: space.small, fontSize: text.small, color: colors.muted },
});
