import { sizedImage } from '../../../core/http/pictureAddress';
import { formatDate } from '../../../core/time/dates';
import type { GalleryItem, MediaLists } from '../mediaRecords';

export type SequenceItem = GalleryItem & { tab: string; url: string };

/** All lists as one, in their order. */
export const sequenceOf = (lists: MediaLists): SequenceItem[] =>
  Object.entries(lists).flatMap(([tab, items]) =>
    (items ?? []).map((item) => ({ ...item, tab, url: sizedImage(item.imgUrl, '1080x800') })),
  );

/** Where a tab begins in the sequence, and how many items it has. */
export const placeOf = (sequence: SequenceItem[], tab: string) => ({
  first: sequence.findIndex((item) => item.tab === tab),
  count: sequence.filter((item) => item.tab === tab).length,
});

const captions: Record<string, (item: GalleryItem) => string | null | undefined> = {
  roomVideos: () => '视频',
  roomImages: (item) => item.appointImageTypeEnumDesc,
  gardenImages: (item) => item.typeDesc,
  gardenVideos: (item) => item.videoCategoryDesc,
  areaImages: (item) => item.customName || item.areaNameDesc,
};

/** "2/3 会议室": the place within the tab, and what is shown. */
export function titleOf(sequence: SequenceItem[], index: number) {
  const item = sequence[index];
  if (!item) return '';
  const caption = captions[item.tab]?.(item) ?? '';
  if (sequence.length === 1) return caption;
  const { first, count } = placeOf(sequence, item.tab);
  return `${index - first + 1}/${count}\u00a0${caption}`;
}

// The server sends the time of a house's own photos and videos as a finished text.
const isWritten = ({ tab }: SequenceItem) => ['roomVideos', 'roomImages'].includes(tab);

export const timeOf = (item: SequenceItem) =>
  !item.createTime || isWritten(item) ? item.createTime : formatDate(item.createTime, 'yyyy-MM-dd hh:mm');
