import { useState } from 'react';

import { sizedImage } from '../../../core/http/pictureAddress';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { ActionSheet } from '../../dialogs/options/ActionSheet';
import { saveToAlbum } from '../saveToAlbum';
import { Caption, ZoomViewer } from './ZoomViewer';

/** Full-screen pictures that are given by their addresses, with or without captions. */
export function LookPhotoModal({ navigation, route }: ScreenProps<'LookPhotoModal'>) {
  const {
    imageData,
    curentIndex,
    isPrivate,
    hasSaveImg,
    appointImageType = [],
    unitName = [],
  } = route.params;
  const [index, setIndex] = useState(curentIndex);
  const urls = imageData.map((url) => sizedImage(url, '750x556'));

  const offerToSave = () =>
    ActionSheet.showActionSheetWithOptions({ options: ['保存图片', '取消'], cancelButtonIndex: 1 }, (row) => {
      if (row === 0) void saveToAlbum({ url: urls[index] });
    });
  // A unit only says whose picture it is, so it shows only together with a caption.
  const lines = appointImageType.length ? [unitName[index], appointImageType[index]].filter(Boolean) : [];

  return (
    <ZoomViewer
      urls={urls}
      cachePolicy={isPrivate ? 'memory' : undefined}
      index={index}
      onIndexChange={setIndex}
      footer={lines.map((line, row) => (
        <Caption key={row}>{line}</Caption>
      ))}
      onPress={navigation.goBack}
      onLongPress={hasSaveImg ? offerToSave : undefined}
    />
  );
}
