/*
 * Stacks sample upload grids in one scrolling view, so that their variants can be tried without a
 * real form. Each editable grid is controlled: it gets its list from its own state as `selected`
 * and hands a changed list to that state's setter. The lists live only in this component and are
 * gone once it unmounts. The read-only grid gets a constant list instead, and its change handler
 * does nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { settings } from '../../core/settings';
import { colors, space, text } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { ThemedButton } from '../buttons/ThemedButton';
import { ImageUploadGrid } from './ImageUploadGrid';
import type { UploadedImage, UploadedVideo } from './uploadedFiles';
import { VideoUploadGrid } from './VideoUploadGrid';

const proofs: EnumItem<string>[] = [{ id: 'COMPLAIN', name: '证据' }];
const contracts: EnumItem<string>[] = [{ id: 'CONTRACT', name: '合同' }];
/**
 * The `id` of the first one is also the `imgType` that the grid of certificates gets, so the two
 * have to change together.
 */
const certificates: EnumItem<string>[] = [
  { id: 'PROPERTY', name: '房产证' },
  { id: 'CONTRACT_OF_SALE', name: '购房合同' },
];

/** The upload grids of the forms: with PDF files, with kinds, read-only, and for videos. */
export function UploadSamples() {
  const [images, setImages] = useState<UploadedImage[]>([]);
  const [papers, setPapers] = useState<UploadedImage[]>([]);
  const [files, setFiles] = useState<UploadedImage[]>([]);
  const [videos, setVideos] = useState<UploadedVideo[]>([]);

  function clear() {
    // These three setters take the same type of list and can share a loop. Videos have a type of
    // their own, so their setter is called separately.
    [setImages, setPapers, setFiles].forEach((set) => set([]));
    setVideos([]);
  }

  return (
    <ScrollView contentContainerStyle={styles.samples}>
      <Text style={styles.label}>图片(支持PDF格式,最多9张)</Text>
      <ImageUploadGrid
        url="/security/upload/file"
        maximum={9}
        typeList={proofs}
        selected={images}
        onChangeImage={setImages}
      />
      <Text style={styles.label}>房产证照片(最多10张)</Text>
      <ImageUploadGrid
        url="/security/upload/imageSafe"
        maximum={10}
        imgType="PROPERTY"
        typeList={certificates}
        showSelect
        selected={papers}
        onChangeImage={setPapers}
      />
      <Text style={styles.label}>合同</Text>
      <ImageUploadGrid
        url="/security/upload/imageSafe"
        maximum={3}
        typeList={contracts}
        selected={files}
        onChangeImage={setFiles}
      />
      <Text style={styles.label}>视频(最多3个)</Text>
      <VideoUploadGrid maximum={3} selected={videos} onChangeVideo={setVideos} />
      <Text style={styles.label}>只读</Text>
      <ImageUploadGrid disabled url="" selected={stored} onChangeImage={() => {}} />
      <ThemedButton type="primary" width="100%" onPress={clear}>
        清空表单
      </ThemedButton>
    </ScrollView>
  );
}

const host = settings.environments.production.officeHost;
/**
 * `{size}` has no dollar sign, so unlike `${host}` it stays in the address as literal text. The
 * second entry is a PDF and has no direction.
 */
const stored: UploadedImage[] = [
  { imgUrl: `${host}/pictures/room/1.svg!vmra_{size}`, directionEnum: 'HORIZONTAL' },
  { imgUrl: `${host}/files/none.pdf!vmra_{size}` },
];

const styles = StyleSheet.create({
  samples: { gap: space.small, padding: 10 },
  label: { fontSize: text.normal, color: colors.muted },
});
