/*
 * Gathers the photos for a puzzle and passes the chosen ones to `MakePuzzle`. The list starts with
 * the stored pictures. New ones go from the action sheet through `pickMedia` and `onlySharp` to
 * `useUploads`, which gets `setPhotos` to add them. The choice is kept apart from the list, so an
 * uploaded photo isn't chosen until it is tapped.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { profileOf } from '../../business/shared-facts/profile';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { Page } from '../../widgets/page/Page';
import { forgetCopy } from '../../widgets/uploads/picking/copies';
import { type PickedMedia, pickMedia } from '../../widgets/uploads/picking/pickMedia';
import { pickFault } from '../../widgets/uploads/picking/pickRules';
import { SendingTile } from '../../widgets/uploads/tiles/SendingTile';
import { tileStyles } from '../../widgets/uploads/tiles/tileStyles';
import { useUploads } from '../../widgets/uploads/useUploads';
import { PhotoFooter } from './PhotoFooter';
import { PhotoTiles } from './PhotoTiles';
import { useChosenPhotos } from './useChosenPhotos';

/**
 * The position of an option is its key in `sources`: 1 is the album, 2 the camera. 0 cancels and
 * has no source. A new order must also change those keys and `cancelButtonIndex`.
 */
const options = ['取消', '从相册选择图片', '拍照'];
const sources = {
  1: { from: 'album', atOnce: 5, reason: 'App需要打开相册，用于上传照片视频' },
  2: { from: 'camera', reason: 'App需要打开相机，用于拍照' },
} as const;

/** Photos of a puzzle are shown large. */
const sharp = { minPixels: [800, 600] } as const;

/**
 * Tests all photos together first, so that several faults give a single toast, then each alone to
 * sort them. If one of three is too small, its copy is forgotten, as it won't be uploaded, and the
 * other two go on in their order. The result may be empty.
 */
function onlySharp(picked: PickedMedia[]) {
  const fault = pickFault(picked, sharp);
  if (fault) globalToast.show(fault);
  const isSharp = (photo: PickedMedia) => !pickFault([photo], sharp);
  picked.filter((photo) => !isSharp(photo)).forEach(forgetCopy);
  return picked.filter(isSharp);
}

/** Chooses the photos of a puzzle, among the stored ones and new ones from the phone. */
export function PuzzleList({ route: { params: sharing } }: ScreenProps<'PuzzleList'>) {
  // The pictures of the sharing are only the starting value. Uploads extend this list and leave
  // `sharing` as it is.
  const [photos, setPhotos] = useState(profileOf(sharing).pictures);
  const { uploads, upload } = useUploads(photos, setPhotos);
  const choice = useChosenPhotos();

  async function add(row: number) {
    // The cast doesn't check anything. For the row that cancels there is no source, and `add` ends
    // before a picker opens.
    const source = sources[row as keyof typeof sources];
    if (!source) return;
    const { files } = await pickMedia({ ...source, quality: 0.6 });
    // `files` is a promise and is passed on without waiting here. The check is chained to it, so
    // `upload` receives only the photos that passed. `itemOf` turns the address of an uploaded
    // picture into the same shape as the stored ones.
    upload(files.then(onlySharp), { name: '图片', url: APIS.image, itemOf: (imgUrl) => ({ imgUrl }) });
  }

  // `selectPic` keeps the order of the taps, and the other fields of the sharing travel beside it.
  return (
    <Page
      title="请选择展示图片"
      footer={
        <PhotoFooter
          choice={choice}
          onConfirm={() => push('MakePuzzle', { ...sharing, selectPic: choice.chosen })}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <PhotoTiles photos={photos} choice={choice} viewSize="750x556">
          {uploads.map((one) => (
            <SendingTile key={one.id} upload={one} />
          ))}
          <Pressable
            role="button"
            accessibilityLabel="添加图片"
            onPress={() =>
              void ActionSheet.showActionSheetWithOptions(
                { options, cancelButtonIndex: 0 },
                (row) => void add(row),
              )
            }
            style={tileStyles.column}
          >
            <View style={tileStyles.tile}>
              <IconFont name="tianjia" size={28} color={colors.faint} />
            </View>
          </Pressable>
        </PhotoTiles>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: 10 },
});
