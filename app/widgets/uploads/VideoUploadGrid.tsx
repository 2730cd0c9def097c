/*
 * Joins three parts into a grid for videos: `usePicking` gets files from the camera or the album,
 * `useUploads` sends them, and `UploadGrid` draws the result. Picked files go to `upload` together
 * with the way in which videos are sent. The form owns the finished videos and gets changed lists
 * through `onChangeVideo`, while those under way stay in `uploads`.
 */
import type { MediaPick } from './picking/pickMedia';
import { countFault } from './picking/pickRules';
import { usePicking } from './picking/usePicking';
import { type TileOptions, UploadGrid } from './tiles/UploadGrid';
import type { UploadedVideo } from './uploadedFiles';
import { useUploads } from './useUploads';
import { videoWay } from './videoWay';

type Props<Item> = TileOptions<Item> & {
  /** How many videos it may hold; 0 for any number. */
  maximum?: number;
  /** Larger videos are compressed before they are sent, in megabytes. */
  compressAbove?: number;
  /**
   * These three take their types from `MediaPick` because they are passed on to the picker
   * unchanged.
   */
  judge?: MediaPick['judge'];
  maxSeconds?: MediaPick['maxSeconds'];
  keepsFilms?: MediaPick['keepsFilms'];
  selected: readonly Item[];
  disabled?: boolean;
  onChangeVideo: (videos: Item[]) => void;
};

/**
 * The keys are the sources that `pickFrom` is called with, so a new source needs a reason here
 * too.
 */
const reasons = { camera: 'App需要打开相机，用于拍摄视频', album: 'App需要打开相册，用于上传视频' };

/** The videos of a form, added one at a time. */
export function VideoUploadGrid<Item extends UploadedVideo>({
  maximum,
  compressAbove,
  judge,
  maxSeconds,
  keepsFilms,
  selected,
  disabled,
  onChangeVideo,
  isFixed,
  mark,
  onDelete,
}: Props<Item>) {
  const { uploads, held, upload, change } = useUploads(selected, onChangeVideo);
  const pickFrom = usePicking(
    !disabled && 'video',
    (from) => ({ from, kind: 'video', reason: reasons[from], judge, maxSeconds, keepsFilms, maximum, held }),
    (files) => upload(files, videoWay<Item>(compressAbove)),
  );

  return (
    <UploadGrid
      items={selected}
      {...{ uploads, change, disabled, isFixed, mark, onDelete }}
      addText="上传视频"
      sources={{ 拍摄: pickFrom('camera'), 从相册选择视频: pickFrom('album') }}
      fault={countFault({ maximum, held: selected.length + uploads.length }, 'video')}
    />
  );
}
