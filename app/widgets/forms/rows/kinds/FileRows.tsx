/*
 * Draws the rows whose field holds a list of files, each as an upload grid in a high row. The
 * field's list goes in as `selected`, and the list that the grid reports takes its place through
 * `change`; the rows keep no copy. A locked row disables its grid.
 */
import { View } from 'react-native';

import { ImageUploadGrid } from '../../../uploads/ImageUploadGrid';
import { MediaUploadGrid } from '../../../uploads/MediaUploadGrid';
import { VideoUploadGrid } from '../../../uploads/VideoUploadGrid';
import { FormStyles } from '../../FormStyles';
import type { RowProps } from '../RowProps';
import { RowFrame } from './RowFrame';

export function ImagesRow({ row, form, isLocked, change }: RowProps<'images'>) {
  // The options are handed over by name, so a new one reaches the grid only if it is added here.
  // `lookOf` leaves `isFixed` and `mark` as functions, for the grid itself to use.
  const { field, url, maximum, imgType, typeList, showSelect, kindField, from, picks, isFixed, mark } = row;
  return (
    <RowFrame row={row} isHigh>
      <View style={FormStyles.files}>
        <ImageUploadGrid
          {...{ url, maximum, imgType, typeList, showSelect, kindField, from, picks, isFixed, mark }}
          selected={form[field]}
          disabled={isLocked}
          onChangeImage={(images) => change({ [field]: images })}
        />
      </View>
    </RowFrame>
  );
}

export function VideosRow({ row, form, isLocked, change }: RowProps<'videos'>) {
  const { field, maximum, isFixed, mark } = row;
  return (
    <RowFrame row={row} isHigh>
      <View style={FormStyles.files}>
        <VideoUploadGrid
          {...{ maximum, isFixed, mark }}
          selected={form[field]}
          disabled={isLocked}
          onChangeVideo={(videos) => change({ [field]: videos })}
        />
      </View>
    </RowFrame>
  );
}

export function MediaRow({ row, form, isLocked, change }: RowProps<'media'>) {
  const { field } = row;
  return (
    <RowFrame row={row} isHigh>
      <View style={FormStyles.files}>
        <MediaUploadGrid
          selected={form[field]}
          disabled={isLocked}
          onChange={(files) => change({ [field]: files })}
        />
      </View>
    </RowFrame>
  );
}
