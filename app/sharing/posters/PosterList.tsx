/*
 * Shows the poster designs for one type of sharing as thumbnails and opens the tapped one in
 * `MakePoster`. The content is built once per render and handed to each thumbnail, so the previews
 * differ only in design.
 */
import { contentOf } from '../../business/posters/contentOf';
import { DesignList } from '../../business/posters/DesignList';
import { posterDesigns } from '../../business/posters/posterDesigns';
import { PosterThumbnail } from '../../business/posters/PosterThumbnail';
import { profileOf } from '../../business/shared-facts/profile';
import { useMiniProgramCode } from '../../business/sharing/useMiniProgramCode';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';

/** The designs of posters, each filled with what is being shared. */
export function PosterList({ route: { params: sharing } }: ScreenProps<'PosterList'>) {
  const designs = posterDesigns[sharing.sharePageType];
  const content = contentOf(sharing, useMiniProgramCode(sharing).code);
  // Same order as `designs`, because `MakePoster` uses one index for both lists: index 2 means the
  // third design and the third name.
  const posterUrls = designs.map(({ name }) => name);

  return (
    <Page title={profileOf(sharing).name + '海报'} background={colors.page}>
      <DesignList
        designs={designs}
        kind="海报"
        preview={(design, width) => <PosterThumbnail design={design} content={content} width={width} />}
        onOpen={(posterIndex) => push('MakePoster', { ...sharing, posterIndex, posterUrls })}
      />
    </Page>
  );
}
