/*
 * Drives the upload grids through small forms, from the tap on the adding tile to the list that
 * the form ends up with. `add` puts files in the picker's folder, lets the mocked picker answer
 * them and taps through the sheet. The practice office answers with what `force` has queued for a
 * path, so answers are queued before the files arrive. The tests judge by the tiles on the screen,
 * the form's own list, and the copies still lying in the folder, which must go once nothing needs
 * them.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Directory, File as StoredFile, Paths } from 'expo-file-system';
import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import { useEffect, useState } from 'react';
import { PermissionsAndroid, Text } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { httpSetup } from '../../core/http/client';
import { Cancelled } from '../../core/http/failures';
import { setConfigParams } from '../../start-up/environment';
import { practiceOffice } from '../../testing/practiceOffice';
import { visitPicker } from '../../testing/returnToApp';
import { DialogHost } from '../dialogs/DialogHost';
import { ImageUploadGrid } from './ImageUploadGrid';
import { pickPdfs } from './picking/pickPdfs';
import { VideoUploadGrid } from './VideoUploadGrid';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));

const PICTURES = '/security/upload/file';
const VIDEOS = '/security/upload/video';

type Images = { imgUrl: string; id?: number }[];
type Videos = { videoUrl: string }[];
/**
 * The latest lists, copied out of `Form` by an effect after each drawing. Tests read it within
 * `waitFor` where an upload still has to end.
 */
let form: { images: Images; videos: Videos };

function Form() {
  // An extra field such as `id` must survive when other files are added.
  const [images, setImages] = useState<Images>([{ imgUrl: '/old.jpg', id: 7 }]);
  const [videos, setVideos] = useState<Videos>([]);
  useEffect(() => {
    form = { images, videos };
  });
  return (
    <>
      <ImageUploadGrid
        url={PICTURES}
        maximum={5}
        typeList={[{ id: 'COMPLAIN', name: '证据' }]}
        selected={images}
        onChangeImage={setImages}
      />
      <VideoUploadGrid maximum={1} selected={videos} onChangeVideo={setVideos} />
      <Text onPress={() => setVideos([])}>清空</Text>
      <DialogHost />
    </>
  );
}

async function openForm(element = <Form />) {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  setConfigParams();
  httpSetup.initInterceptors();
  const office = practiceOffice();
  // With the default, a timer for dropping unused queries would outlive the test and could keep
  // Jest from ending.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  await render(<QueryClientProvider client={client}>{element}</QueryClientProvider>);
  return office;
}

/** What the picker has copied for the app. */
const folder = () => new Directory(Paths.cache, 'ImagePicker');
const copies = () =>
  folder()
    .list()
    .map(({ name }) => name);

function copyOf(name: string) {
  const copy = new StoredFile(folder(), name);
  copy.create({ intermediates: true, overwrite: true });
  return copy;
}

/** `source` is the row of the sheet to tap. A grid with a single source opens no sheet. */
async function add(adding: string, source: string | undefined, ...names: string[]) {
  const assets = names.map((name) => ({
    uri: copyOf(name).uri,
    file: new File(['-'], name),
    // Android tells the size of the original, not of the copy that is sent.
    fileSize: 8_000_000,
    width: 800,
    height: 600,
  }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  await userEvent.press(screen.getByText(adding));
  if (source) await userEvent.press(await screen.findByText(source));
}
const addPictures = (...names: string[]) => add('添加图片', '从相册选择图片', ...names);

it('adds what arrives to the form, and lets the broker retry or drop the rest', async () => {
  const office = await openForm();
  // The first picture takes this answer and holds its turn. Only three are sent at a time, so
  // 4.jpg goes when 2.jpg or 3.jpg has failed.
  await office.force({ path: PICTURES, result: '/stuck.jpg', isHeld: true });
  await office.force({ path: PICTURES, status: 'E0001', message: '图片格式不支持' });
  // A success without an address.
  await office.force({ path: PICTURES, result: null });
  await office.force({ path: PICTURES, result: '/quick.jpg' });
  await addPictures('1.jpg', '2.jpg', '3.jpg', '4.jpg');

  await waitFor(() => expect(screen.getAllByLabelText('重新上传图片')).toHaveLength(2));
  expect(screen.getByText('图片格式不支持')).toBeOnTheScreen();
  const quick = expect.objectContaining({ imgUrl: '/quick.jpg', directionEnum: 'HORIZONTAL' });
  await waitFor(() => expect(form.images).toEqual([{ imgUrl: '/old.jpg', id: 7 }, quick]));
  // Only 4.jpg has reached the form, so only its copy is gone. The held one and the two failed
  // ones still need theirs, for sending and for a retry.
  expect(copies()).toEqual(['1.jpg', '2.jpg', '3.jpg']);

  await office.force({ path: PICTURES, result: '/again.jpg' });
  await userEvent.press(screen.getAllByLabelText('重新上传图片')[0]);
  await waitFor(() => expect(form.images.at(-1)).toMatchObject({ imgUrl: '/again.jpg' }));
  // Tiles keep the order in which they were added, so the first is the held 1.jpg. Stopping it
  // removes its tile and its copy and adds nothing: the form keeps old, quick and again, which
  // makes three.
  await userEvent.press(screen.getAllByLabelText('取消上传图片')[0]);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(form.images).toHaveLength(3);
  expect(copies()).toEqual(['3.jpg']);
  // Leaving the form also ends the failed upload of 3.jpg, which frees the last copy.
  await screen.unmount();
  expect(copies()).toEqual([]);
});

it('adds no more files than the form may hold', async () => {
  const office = await openForm();
  // One held and five picked make six for a maximum of five. None is taken, not even the four that
  // would fit, and their copies are dropped without a request.
  await addPictures('1.jpg', '2.jpg', '3.jpg', '4.jpg', '5.jpg');
  expect(await screen.findByText('最多上传5张图片')).toBeOnTheScreen();
  expect(copies()).toEqual([]);
  expect(await office.asked(PICTURES)).toEqual([]);

  practicePhone.answer('openPDFPicker', [{ path: '/a.pdf', size: 9, file: new File(['-'], 'a.pdf') }]);
  await office.force({ path: PICTURES, result: '/a.pdf' });
  await add('添加图片', '上传PDF');
  await waitFor(() => expect(form.images).toHaveLength(2));
  // The phone is told the room left when its list opens: five less the one picture held then.
  expect(practicePhone.calls.at(-1)).toMatchObject({ method: 'openPDFPicker', param: { fileCountLimit: 4 } });

  // An iPhone may answer a single file that still lies on the phone.
  practicePhone.answer('openPDFPicker', { fileUrl: 'file:///b.pdf' });
  await office.force({ path: PICTURES, result: '/b.pdf' });
  await add('添加图片', '上传PDF');
  await waitFor(() => expect(form.images.at(-1)).toMatchObject({ imgUrl: '/b.pdf' }));
});

it('asks for one list of PDFs, however slowly the phone opens it', async () => {
  // This answer never comes, so the first request stays open. The second must fail at once; if it
  // waited for the first, the test would hang.
  practicePhone.answer('openPDFPicker', new Promise(() => {}));
  void pickPdfs({});
  await expect(pickPdfs({})).rejects.toThrow(Cancelled);
  visitPicker();
});

it('waits for files that the phone still fetches, and takes them if there is room by then', async () => {
  const office = await openForm();
  // Four answers for the four files of the second pick, the only ones that are sent. They share an
  // address, and the form still keeps each as an entry of its own.
  await office.force({ path: PICTURES, result: '/new.jpg', times: 4 });
  const fetched: ((answer: ImagePickerResult) => void)[] = [];
  for (let pick = 0; pick < 3; pick++) {
    jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(new Promise((done) => fetched.push(done)));
    await userEvent.press(screen.getByText('添加图片'));
    await userEvent.press(await screen.findByText('从相册选择图片'));
    await waitFor(() => expect(screen.getAllByLabelText('正在读取图片')).toHaveLength(pick + 1));
    visitPicker();
  }
  // Drops the tile of the first pick, but the picker goes on: its file still arrives below, and
  // then only the copy must go.
  await userEvent.press(screen.getAllByLabelText('取消上传图片')[0]);

  const take = (pick: number, ...names: string[]) => {
    const assets = names.map((name) => ({ uri: copyOf(name).uri, width: 800, height: 600 }));
    return act(() => fetched[pick]({ canceled: false, assets }));
  };
  await take(0, 'unwanted.jpg');
  // One held and four new make five, which fits. The third pick is still pending, but without a
  // `percent` it isn't counted.
  await take(1, '1.jpg', '2.jpg', '3.jpg', '4.jpg');
  await waitFor(() => expect(form.images).toHaveLength(5));
  await take(2, '5.jpg');
  expect(await screen.findByText('最多上传5张图片')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(form.images).toHaveLength(5);
  expect(copies()).toEqual([]);
});

const kinds = [
  { id: 'PROPERTY', name: '房产证' },
  { id: 'QR_CODE', name: '二维码' },
];

function Papers() {
  const [images, setImages] = useState<Images>([]);
  return (
    <>
      <ImageUploadGrid
        url={PICTURES}
        imgType="PROPERTY"
        from={['album']}
        isFixed={({ imgUrl }) => imgUrl === '/2.jpg'}
        typeList={kinds}
        kindField="paperEnum"
        showSelect
        selected={images}
        onChangeImage={setImages}
      />
      <Text testID="papers">{JSON.stringify(images)}</Text>
      <DialogHost />
    </>
  );
}

it('stores the kind of a picture in the field that the form names', async () => {
  const office = await openForm(<Papers />);
  await office.force({ path: PICTURES, result: '/1.jpg' });
  await add('添加图片', undefined, '1.jpg');
  await userEvent.press(await screen.findByText('房产证'));
  await userEvent.press(await screen.findByText('二维码'));

  // Compared as a whole, so the usual `entrustImageTypeEnum` must not appear beside `paperEnum`.
  // Being 800 wide and 600 high, the picture counts as horizontal.
  const papers = [
    { imgUrl: '/1.jpg', paperEnum: 'QR_CODE', paperEnumDesc: '二维码', directionEnum: 'HORIZONTAL' },
  ];
  await waitFor(() => expect(JSON.parse(screen.getByTestId('papers').props.children)).toEqual(papers));

  await office.force({ path: PICTURES, result: '/2.jpg' });
  await add('添加图片', undefined, '2.jpg');
  expect(await screen.findByLabelText('查看图片2')).toBeOnTheScreen();
  expect(screen.getByLabelText('删除图片1')).toBeOnTheScreen();
  expect(screen.queryByLabelText('删除图片2')).toBeNull();
});

it('counts anew after the form has been cleared', async () => {
  const office = await openForm();
  await office.force({ path: VIDEOS, result: '/1.mp4' });
  await add('上传视频', '从相册选择视频', 'One.MP4');
  await waitFor(() => expect(form.videos).toEqual([{ videoUrl: '/1.mp4' }]));
  await userEvent.press(screen.getByText('上传视频'));
  expect(await screen.findByText('最多上传1个视频')).toBeOnTheScreen();

  // The form empties the list by itself, past the grid. A grid that kept a count or list of its
  // own would still refuse, or bring 1.mp4 back.
  await userEvent.press(screen.getByText('清空'));
  await office.force({ path: VIDEOS, result: '/2.mp4' });
  await add('上传视频', '从相册选择视频', '2.mp4');
  await waitFor(() => expect(form.videos).toEqual([{ videoUrl: '/2.mp4' }]));
  // `videoWay` lowers the name before sending: One.MP4 arrives as one.mp4.
  expect((await office.asked(VIDEOS))[0].body).toMatchObject({ file: { name: 'one.mp4' } });
});
