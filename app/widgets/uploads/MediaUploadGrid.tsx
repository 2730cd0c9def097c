/*
 * Offers a form two ways to add files, pictures or a video, and shows them in one `UploadGrid`.
 * Both ways pick from the album first and then hand the files to the same `upload`, so `selected`
 * and `onChange` serve both kinds.
 */
import { APIS } from '../../core/http/apis';
import { pickMedia } from './picking/pickMedia';
import { UploadGrid } from './tiles/UploadGrid';
import type { UploadedFile } from './uploadedFiles';
import { useUploads } from './useUploads';
import { videoWay } from './videoWay';

type Props = {
  selected: readonly UploadedFile[];
  disabled?: boolean;
  onChange: (files: UploadedFile[]) => void;
};

/** Pictures and videos in one list, for forms with a reason or a note. */
export function MediaUploadGrid({ selected, disabled, onChange }: Props) {
  const { uploads, upload, change } = useUploads(selected, onChange);

  async function addPictures() {
    const reason = 'App需要打开相册，用于上传图片';
    // If picking rejects, the function ends here and `upload` isn't called.
    const { files } = await pickMedia({ from: 'album', reason, atOnce: 5, quality: 0.6 });
    upload(files, { name: '图片', url: APIS.file, itemOf: (imgUrl) => ({ imgUrl }) });
  }
  async function addVideo() {
    const reason = 'App需要打开相册，用于上传视频';
    const { files } = await pickMedia({ from: 'album', kind: 'video', reason });
    // Videos take their upload settings from `videoWay`, while those for pictures are written out
    // above.
    upload(files, videoWay<UploadedFile>());
  }

  return (
    <UploadGrid
      items={selected}
      {...{ uploads, change, disabled }}
      addText="添加附件"
      sources={{ 上传图片: addPictures, 上传视频: addVideo }}
    />
  );
}
