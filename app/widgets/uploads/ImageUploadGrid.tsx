import { type Ref, useImperativeHandle } from 'react';

import type { EnumItem } from '../../domain/enumItems';
import type { PathTo } from '../../domain/replies/replies';
import type { MediaPick, PickedMedia } from './picking/pickMedia';
import { pickPdfs } from './picking/pickPdfs';
import { countFault, type PickRules } from './picking/pickRules';
import { usePicking } from './picking/usePicking';
import { KindButton, type Kinds } from './tiles/KindButton';
import { type TileOptions, UploadGrid } from './tiles/UploadGrid';
import type { UploadedImage } from './uploadedFiles';
import { useUploads } from './useUploads';

type ImageUploadGridRef = {
  /** Removes the kind of every picture, for a form whose kinds have changed. */
  resetImgType: () => void;
};

type Props<Item> = TileOptions<Item> & {
  ref?: Ref<ImageUploadGridRef>;
  url: PathTo<string>;
  /** How many files it may hold; 0 for any number. */
  maximum?: number;
  /** The kind that each new file gets. */
  imgType?: string;
  /** The kinds to choose from. With CONTRACT it takes only PDF files, with REVOKE or COMPLAIN PDF files, too. */
  typeList?: readonly EnumItem<string>[];
  /** Where to load the kinds, if the form doesn't have them. */
  kinds?: Kinds;
  /**
   * The field for a file's kind; the same with "Desc" behind it holds the kind's
   * name. Empty if files have no kind.
   */
  kindField?: string;
  /** Shows a button with its kind under each file. */
  showSelect?: boolean;
  /** Where pictures may come from. */
  from?: readonly Source[];
  /** Changes the usual rules and texts for taking or choosing a picture. */
  picks?: Partial<Record<Source, Partial<MediaPick>>>;
  /** Changes a picture before it is sent. */
  prepare?: (picture: PickedMedia) => Promise<PickedMedia>;
  selected?: readonly Item[];
  disabled?: boolean;
  onChangeImage: (images: Item[]) => void;
};

type Source = MediaPick['from'];

const usually = {
  camera: { reason: 'App需要打开相机，用于拍摄或选择照片' },
  album: { reason: 'App需要打开相册，用于上传照片视频', atOnce: 5, maxMegabytes: 5 },
};

const names = { camera: '拍摄', album: '从相册选择图片' };

/** The pictures and PDF files of a form. */
export function ImageUploadGrid<Item extends UploadedImage>({
  ref,
  url,
  maximum,
  imgType,
  typeList = [],
  kinds = { options: typeList },
  kindField = 'entrustImageTypeEnum',
  showSelect,
  from = ['camera', 'album'],
  picks,
  prepare,
  selected = [],
  disabled,
  onChangeImage,
  isFixed,
  mark,
  onDelete,
}: Props<Item>) {
  const { uploads, held, upload, change } = useUploads(selected, onChangeImage);
  const rules: PickRules = { maximum, held };
  const knows = (...kinds: string[]) => typeList.some(({ id }) => kinds.includes(id));

  const ofKind = (id?: EnumItem['id']) =>
    kindField && {
      [kindField]: id || null,
      [kindField + 'Desc']: typeList.find((kind) => kind.id === id)?.name ?? null,
    };
  const itemOf = (imgUrl: string, file: Partial<PickedMedia>) =>
    ({
      imgUrl,
      ...ofKind(imgType),
      ...(file.width && { directionEnum: file.width > file.height! ? 'HORIZONTAL' : 'VERTICAL' }),
    }) as Item;

  const pickFrom = usePicking(
    !disabled && (imgType ?? 'photo'),
    (source) => ({ from: source, ...usually[source], ...picks?.[source], ...rules }),
    (files) => upload(files, { name: '图片', url, itemOf, prepare }),
  );
  const pickPdf = () => upload(pickPdfs(rules), { name: '文件', url, itemOf });

  const setKind = (image: Item, kind: EnumItem) =>
    change((held) =>
      held.map((one) =>
        one === image ? { ...one, [kindField]: kind.id, [kindField + 'Desc']: kind.name } : one,
      ),
    );
  useImperativeHandle(ref, () => ({
    resetImgType: () => change((held) => held.map((image) => ({ ...image, ...ofKind() }))),
  }));

  const pictures = knows('CONTRACT') ? [] : from.map((source) => [names[source], pickFrom(source)]);
  return (
    <UploadGrid
      items={selected}
      {...{ uploads, change, disabled, isFixed, mark, onDelete }}
      addText={knows('CONTRACT') ? '添加文件' : '添加图片'}
      sources={{
        ...Object.fromEntries(pictures),
        ...(knows('CONTRACT', 'REVOKE', 'COMPLAIN') && { 上传PDF: pickPdf }),
      }}
      alwaysAsks={knows('CONTRACT')}
      fault={countFault({ maximum, held: selected.length + uploads.length }, 'photo')}
      drawBelow={(image: Item & Record<string, any>) =>
        showSelect && (
          <KindButton
            selected={image[kindField]}
            name={image[kindField + 'Desc']}
            kinds={kinds}
            disabled={isFixed?.(image)}
            onChange={(kind) => setKind(image, kind)}
          />
        )
      }
    />
  );
}
