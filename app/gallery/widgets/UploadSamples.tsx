/*
 * Shows four upload grids that can be edited, three for images and one for videos, and a read-only
 * one with fixed files. An editable grid reports its new list to a setter and gets it back as
 * `selected`, so the lists live in this component. The button at the end empties those four and
 * leaves the read-only grid as it is.
 */
import { useState } from 'react';

import { APIS } from '../../core/http/apis';
import { settings } from '../../core/settings';
import type { EnumItem } from '../../domain/enumItems';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { ImageUploadGrid } from '../../widgets/uploads/ImageUploadGrid';
import type { UploadedImage, UploadedVideo } from '../../widgets/uploads/uploadedFiles';
import { VideoUploadGrid } from '../../widgets/uploads/VideoUploadGrid';
import { Sample, Samples, type SamplesProps } from '../Samples';

const proofs: EnumItem<string>[] = [{ id: 'COMPLAIN', name: '证据' }];
const contracts: EnumItem<string>[] = [{ id: 'CONTRACT', name: '合同' }];
/**
 * Two types to choose between, where the lists above have one. The grid that uses them also gets
 * showSelect and PROPERTY as its imgType, which has to be an id from this list.
 */
const certificates: EnumItem<string>[] = [
  { id: 'PROPERTY', name: '房产证' },
  { id: 'CONTRACT_OF_SALE', name: '购房合同' },
];

export function UploadSamples({ title }: SamplesProps) {
  // Each grid has a list of its own, so files added to one do not count towards the maximum of
  // another.
  const [images, setImages] = useState<UploadedImage[]>([]);
  const [papers, setPapers] = useState<UploadedImage[]>([]);
  const [files, setFiles] = useState<UploadedImage[]>([]);
  const [videos, setVideos] = useState<UploadedVideo[]>([]);

  // The image setters share a type and can run in one loop; videos have a different element type
  // and are emptied separately. This resets the lists held here and sends no request itself.
  function clear() {
    [setImages, setPapers, setFiles].forEach((set) => set([]));
    setVideos([]);
  }

  // The limits in the headings are typed by hand and must follow the maximum props: 9 images, 10
  // certificates, 3 videos.
  return (
    <Samples title={title}>
      <Sample name="图片(支持PDF格式,最多9张)" margin={-5}>
        <ImageUploadGrid
          url={APIS.file}
          maximum={9}
          typeList={proofs}
          selected={images}
          onChangeImage={setImages}
        />
      </Sample>
      <Sample name="房产证照片(最多10张)" margin={-5}>
        <ImageUploadGrid
          url={APIS.imageSafe}
          maximum={10}
          imgType="PROPERTY"
          typeList={certificates}
          showSelect
          selected={papers}
          onChangeImage={setPapers}
        />
      </Sample>
      <Sample name="合同" margin={-5}>
        <ImageUploadGrid
          url={APIS.imageSafe}
          maximum={3}
          typeList={contracts}
          selected={files}
          onChangeImage={setFiles}
        />
      </Sample>
      <Sample name="视频(最多3个)" margin={-5}>
        <VideoUploadGrid maximum={3} selected={videos} onChangeVideo={setVideos} />
      </Sample>
      <Sample name="只读" margin={-5}>
        <ImageUploadGrid disabled url={APIS.file} selected={stored} onChangeImage={() => {}} />
      </Sample>
      <ThemedButton type="primary" width="100%" onPress={clear}>
        清空表单
      </ThemedButton>
    </Samples>
  );
}

/**
 * Declared below the component that uses `stored`, which works because the component reads it when
 * rendering, after the whole module has run.
 */
const host = settings.environments.production.officeHost;
/**
 * One picture with a direction and one PDF. The size suffix follows the extension, so the second
 * address contains .pdf but does not end in it.
 */
const stored: UploadedImage[] = [
  { imgUrl: `${host}/pictures/room/1.svg!vmra_{size}`, directionEnum: 'HORIZONTAL' },
  { imgUrl: `${host}/files/none.pdf!vmra_{size}` },
];
