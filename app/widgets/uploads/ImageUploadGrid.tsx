import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { openPdf } from '../media/openPdf';
import { Picture } from '../media/Picture';
import type { PathTo } from '../../domain/replies/replies';
import { KindButton } from './KindButton';
import { type MediaPick, pickMedia, type PickedMedia } from './pickMedia';
import { pickPdfs } from './pickPdfs';
import { countFault, type PickRules } from './pickRules';
import { isPdf, type UploadedImage } from './uploadedFiles';
import { UploadGrid } from './UploadGrid';
import { useUploads } from './useUploads';

export type ImageUploadGridRef = {
  /** Takes every picture's kind away, when the form's kinds have changed. */
  resetImgType: () => void;
};

type Props<Item> = {
  ref?: Ref<ImageUploadGridRef>;
  url: PathTo<string>;
  /** Most files; 0 for any number. */
  maximum?: number;
  /** The kind that each new file gets. */
  imgType?: string;
  /** The kinds to choose from. CONTRACT takes PDF files only, REVOKE and COMPLAIN take them, too. */
  typeList?: readonly EnumItem<string>[];
  /** Carries a file's kind, and with "Desc" behind it the kind's name. Empty where files have no kind. */
  kindField?: string;
  /** Shows each file's kind under it, to be changed there. */
  showSelect?: boolean;
  /** What the form says or demands otherwise when a picture is taken or chosen. */
  picks?: Partial<Record<Source, Partial<MediaPick>>>;
  selected?: readonly Item[];
  disabled?: boolean;
  onChangeImage: (images: Item[]) => void;
};

type Source = MediaPick['from'];

const usually = {
  camera: { reason: 'App需要打开相机，用于拍摄或选择照片' },
  album: { reason: 'App需要打开相册，用于上传照片视频', atOnce: 5, maxMegabytes: 5 },
};

/** The pictures and PDF files of a form. */
export function ImageUploadGrid<Item extends UploadedImage>({
  ref,
  url,
  maximum,
  imgType,
  typeList = [],
  kindField = 'entrustImageTypeEnum',
  showSelect,
  picks,
  selected = [],
  disabled,
  onChangeImage,
}: Props<Item>) {
  const rules: PickRules = { maximum, held: selected.length };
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
  const { upload, add, ...busy } = useUploads({ url, items: selected, onChange: onChangeImage, itemOf });

  const pickFrom = (from: Source) => async () =>
    upload(await pickMedia({ from, ...usually[from], ...picks?.[from], ...rules }));
  async function pickPdf() {
    const picked = await pickPdfs(rules);
    if (typeof picked === 'string') add(itemOf(picked, {}));
    else upload(picked);
  }

  function open(image: Item) {
    if (isPdf(image)) return openPdf(image.imgUrl);
    const pictures = selected.filter((one) => !isPdf(one));
    push('PhotoLookModal', { fileData: pictures, curentIndex: pictures.indexOf(image), isRotate: true });
  }

  const setKind = (image: Item, kind: EnumItem) =>
    onChangeImage(selected.map((one) => (one === image ? { ...one, ...ofKind(kind.id) } : one)));
  useImperativeHandle(ref, () => ({
    resetImgType: () => onChangeImage(selected.map((image) => ({ ...image, ...ofKind() }))),
  }));

  return (
    <UploadGrid
      items={selected}
      addText={knows('CONTRACT') ? '添加文件' : '添加图片'}
      sources={{
        ...(!knows('CONTRACT') && {
          拍摄: pickFrom('camera'),
          从相册选择图片: pickFrom('album'),
        }),
        ...(knows('CONTRACT', 'REVOKE', 'COMPLAIN') && { 上传PDF: pickPdf }),
      }}
      fault={countFault(rules, 'photo')}
      disabled={disabled}
      {...busy}
      nameOf={(image) => (isPdf(image) ? '文件' : '图片')}
      draw={(image) =>
        isPdf(image) ? (
          <IconFont name="PDFtubiao" size={32} color={colors.faint} />
        ) : (
          <Picture url={image.imgUrl} style={styles.picture} />
        )
      }
      drawBelow={(image: Item & Record<string, any>) =>
        showSelect && (
          <KindButton
            selected={image[kindField]}
            name={image[kindField + 'Desc']}
            kinds={typeList}
            onChange={(kind) => setKind(image, kind)}
          />
        )
      }
      onOpen={open}
      onDelete={(index) => onChangeImage(selected.filter((_, position) => position !== index))}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
