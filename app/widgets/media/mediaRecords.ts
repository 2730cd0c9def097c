/** A picture as forms, follow-ups and complaints keep it. */
export type PictureRecord = {
  imgUrl?: string | null;
  directionEnum?: string | null;
  /** An attachment's address. */
  accessoryUrl?: string | null;
};

export type VideoRecord = { videoUrl?: string | null; accessoryUrl?: string | null };

export type SoundRecord = { audioFileUrl?: string | null; url?: string | null };

/** A photo or video of a house, a building or an outlet. */
export type GalleryItem = {
  /** For a video, its cover picture. */
  imgUrl: string;
  videoUrl?: string | null;
  /** The office hasn't approved it yet. */
  isAudit?: boolean;
  /** Who uploaded it, and when. */
  peopleName?: string | null;
  createTime?: string | number | null;
  appointImageTypeEnumDesc?: string | null;
  typeDesc?: string | null;
  videoCategoryDesc?: string | null;
  customName?: string | null;
  areaNameDesc?: string | null;
};

/** Photos and videos by the tabs that show them. */
export type MediaLists = Readonly<Record<string, readonly GalleryItem[] | null | undefined>>;
