import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { contentOf } from '../../business/posters/contentOf';
import { posterDesigns } from '../../business/posters/posterDesigns';
import { PosterThumbnail } from '../../business/posters/PosterThumbnail';
import { profileOf } from '../../business/shared-facts/profile';
import { useMiniProgramCode } from '../../business/sharing/useMiniProgramCode';
import { screen } from '../../core/native/metrics';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, radius, space } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';

const WIDTH = Math.floor((screen.width - 3 * space.medium) / 2);

/** The designs of posters, each filled with what is being shared. */
export function PosterList({ route: { params: sharing } }: ScreenProps<'PosterList'>) {
  const designs = posterDesigns[sharing.sharePageType];
  const content = contentOf(sharing, useMiniProgramCode(sharing).code);
  const posterUrls = designs.map(({ name }) => name);

  return (
    <Page title={profileOf(sharing).name + '海报'} background={colors.page}>
      <ScrollView contentContainerStyle={styles.posters}>
        {designs.map((design, posterIndex) => (
          <Pressable
            key={design.name}
            role="button"
            accessibilityLabel={`海报${posterIndex + 1}`}
            onPress={() => push('MakePoster', { ...sharing, posterIndex, posterUrls })}
            style={styles.poster}
          >
            <PosterThumbnail design={design} content={content} width={WIDTH} />
          </Pressable>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  posters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.medium,
    padding: space.medium,
  },
  poster: { overflow: 'hidden', borderRadius: radius.medium },
});
