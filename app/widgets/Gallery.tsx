/*
 * Shows the sample pages of the shared widgets under tabs, one section at a time. The labels and
 * the pages come from the same array, so a tab and its page can't get out of step.
 */
import { useState } from 'react';

import { Page } from './page/Page';
import { PagedTabs } from './page/PagedTabs';
import { DialogSamples } from './dialogs/DialogSamples';
import { ListSamples } from './lists/ListSamples';
import { PageSamples } from './page/PageSamples';
import { PickerSamples } from './pickers/PickerSamples';
import { MediaSamples } from './media/MediaSamples';
import { UploadSamples } from './uploads/UploadSamples';
import { WebSamples } from './web/WebSamples';

/**
 * The order here is the order of the tabs. A title is also the React key of its page, so no two
 * sections may share one.
 */
const sections = [
  { title: '弹窗', Samples: DialogSamples },
  { title: '页面', Samples: PageSamples },
  { title: '列表', Samples: ListSamples },
  { title: '选择', Samples: PickerSamples },
  { title: '上传', Samples: UploadSamples },
  { title: '媒体', Samples: MediaSamples },
  { title: '网页', Samples: WebSamples },
];

/** Every shared widget in all its states, to look at and to try. */
export function Gallery() {
  // Kept here because `PagedTabs` is controlled: it reports a new index and gets it back as a
  // prop.
  const [index, setIndex] = useState(0);
  return (
    <Page title="组件">
      <PagedTabs tabs={sections.map(({ title }) => title)} index={index} onIndexChange={setIndex}>
        {sections.map(({ title, Samples }) => (
          <Samples key={title} />
        ))}
      </PagedTabs>
    </Page>
  );
}
