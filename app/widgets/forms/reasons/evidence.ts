import type { ComponentProps } from 'react';

import { APIS } from '../../../core/http/apis';
import type { ImageUploadGrid } from '../../uploads/ImageUploadGrid';
import type { UploadedImage, UploadedVideo } from '../../uploads/uploadedFiles';
import type { Check } from '../checks';
import type { FormRow } from '../FormRow';

export type Proof = { images: UploadedImage[]; videos: UploadedVideo[] };

type Files = { label?: string; note?: string; maximum?: number };

/** The pictures and videos that prove what a broker says. */
export type Evidence = {
  /** Stands small after the heading. */
  note?: string;
  /** Told when there is neither picture nor video. Without it the words alone will do. */
  missingText?: string;
  /** `typeList` lets PDF files in, as `ImageUploadGrid` says. */
  images: Files & Pick<ComponentProps<typeof ImageUploadGrid>, 'typeList' | 'kindField' | 'picks'>;
  videos?: Files;
};

export const evidenceRows = ({ images, videos }: Evidence): FormRow<Proof>[] => [
  { key: 'images', kind: 'images', field: 'images', url: APIS.file, maximum: 9, ...images },
  ...(videos ? [{ key: 'videos', kind: 'videos', field: 'videos', maximum: 3, ...videos } as const] : []),
];

export const evidenceChecks = ({ missingText }: Evidence): Check<Proof>[] =>
  missingText ? [['images', (_, { images, videos }) => !images.length && !videos.length, missingText]] : [];
