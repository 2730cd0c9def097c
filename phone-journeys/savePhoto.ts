import type { Broker } from './broker.ts';

/** Opens a photo of a house. */
export async function openPhoto(broker: Broker) {
  const { photoUrl } = await broker.office.asks('/security/personal/pickPersonInfo');
  await broker.opens('previewFileModal', {
    imageData: { roomImages: [{ imgUrl: photoUrl }] },
    tabs: [{ id: 'roomImages', name: '房源图片' }],
    activeTabName: 'roomImages',
    curentIndex: 0,
  });
}

/** The same, and saves it to the album. */
export async function savePhoto(broker: Broker) {
  await openPhoto(broker);
  await broker.taps('下载');
  await broker.sees('保存成功');
}
