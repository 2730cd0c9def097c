import type { ComponentProps } from 'react';

import { APIS } from '../../../core/http/apis';
import type { ImageUploadGrid } from '../../uploads/ImageUploadGrid';
import { isSameFile, type UploadedImage, type UploadedVideo } from '../../uploads/uploadedFiles';
import type { Check } from '../checks';
import type { FormRow } from '../FormRow';

export type Proof = { images: UploadedImage[]; videos: UploadedVideo[] };

/** A photo that was taken before the app was closed may arrive while he is asked whether to go on with the others. */
export const proofLists = { images: isSameFile, videos: isSameFile };

type Files = { label?: string; note?: string; maximum?: number };

/** What a form says about the pictures and videos that prove a broker's claim. */
export type Evidence = {
  /** Shown in small letters after the heading. */
  note?: string;
  /** The toast if there is neither a picture nor a video. Without it none is needed. */
  missingText?: string;
  /** Some kinds in `typeList` also allow PDF files; see `ImageUploadGrid`. */
  images: Files & Pick<ComponentProps<typeof ImageUploadGrid>, 'typeList' | 'kindField' | 'picks'>;
  videos?: Files;
};

export const evidenceRows = ({ images, videos }: Evidence): FormRow<Proof>[] => [
  { key: 'images', kind: 'images', field: 'images', url: APIS.file, maximum: 9, ...images },
  ...(videos ? [{ key: 'videos', kind: 'videos', field: 'videos', maximum: 3, ...videos } as const] : []),
];

export const evidenceChecks = ({ missingText }: Evidence): Check<Proof>[] =>
  missingText ? [['images', (_, { images, videos }) => !images.length && !videos.length, missingText]] : [];
