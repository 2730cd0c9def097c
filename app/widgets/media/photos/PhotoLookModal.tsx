/*
 * Turns the picture records from the route into addresses for a zooming viewer, and keeps which
 * page is in front and whether it stands upside down. A press on a picture goes back. On an
 * iPhone, if the route asks for it, a button below turns the picture by 180 degrees.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';

import { sizedImage } from '../../../core/http/pictureAddress';
import { isIOS } from '../../../core/native/platform';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import type { PictureRecord } from '../mediaRecords';
import { Caption, ZoomViewer } from './ZoomViewer';

/** Full-screen pictures of a form, a follow-up or a complaint. */
export function PhotoLookModal({ navigation, route }: ScreenProps<'PhotoLookModal'>) {
  const { fileData, curentIndex, isRotate } = route.params;
  const [index, setIndex] = useState(curentIndex);
  const [isUpsideDown, setIsUpsideDown] = useState(false);

  // The half turn belongs to one picture, so the next page starts upright.
  function turnTo(page: number) {
    setIndex(page);
    setIsUpsideDown(false);
  }

  const turnButton = (
    <Pressable role="button" hitSlop={10} onPress={() => setIsUpsideDown(!isUpsideDown)}>
      <Caption>旋转图片</Caption>
    </Pressable>
  );
  return (
    <ZoomViewer
      urls={fileData.map(pictureOf)}
      // A form may show identity cards and contracts, which must not stay in the phone's picture cache.
      cachePolicy="memory"
      index={index}
      onIndexChange={turnTo}
      isUpsideDown={isUpsideDown}
      footer={isIOS && isRotate && turnButton}
      onPress={navigation.goBack}
    />
  );
}

function pictureOf({ imgUrl, directionEnum, accessoryUrl }: PictureRecord) {
  // Only a picture with an `imgUrl` can be asked for upright. An attachment's address gets 750x556
  // even if the record says VERTICAL.
  const size = imgUrl && directionEnum === 'VERTICAL' ? '556x750' : '750x556';
  return sizedImage(imgUrl || accessoryUrl, size);
}
