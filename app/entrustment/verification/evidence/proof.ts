import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type {
  EvidenceFile,
  RelatedRoomItem,
  RoomVerifyRecord,
  SentProof,
  SentSupplement,
  VerifyStatus,
} from '../../../domain/houses/verification';
import type { Shape } from '../../../widgets/forms/record/edits';
import { isSameFile, type UploadedImage, type UploadedVideo } from '../../../widgets/uploads/uploadedFiles';
import { pictureFiles, videoFiles } from '../evidenceFiles';
import { roomOf } from '../verifiedHouse';

/** A call that was just chosen from the follow-ups, or a stored one. */
export type Recording = Partial<RoomFollowRecord> & Partial<EvidenceFile>;

/** The evidence that a house is real, and the other houses that it is for. */
export type HouseProof = {
  images: UploadedImage[];
  videos: UploadedVideo[];
  recordings: Recording[];
  rooms: readonly RelatedRoomItem[];
};

export const storedProof = (record: RoomVerifyRecord | null): HouseProof => ({
  images: (record?.imageModels ?? []).map((file) => ({ ...file, imgUrl: file.url })),
  videos: (record?.videoModels ?? []).map((file) => ({ ...file, videoUrl: file.url })),
  recordings: (record?.audioModels ?? []).map((file) => ({ ...file, audioFileUrl: file.url })),
  rooms: record?.roomVOS ?? [],
});

export const hasEvidence = ({ images, videos, recordings }: HouseProof) =>
  [images, videos, recordings].some((files) => files.length > 0);

export const isInAudit = (status?: string | null) => status === 'TO_AUDIT' || status === 'TO_DOUBLE_AUDIT';

/** Identifies a call, whether it comes from the follow-ups or from the proof. */
export const callOf = ({ followId, id }: Recording) => followId || id;

/** Two brokers may add evidence at the same time. */
export const proofShape: Shape<HouseProof> = {
  lists: {
    images: isSameFile,
    videos: isSameFile,
    recordings: (one, other) => callOf(one) === callOf(other),
    rooms: (one, other) => one.roomId === other.roomId,
  },
};

/** The person who was called. */
export const calledIn = ({ more, contactName, phone }: Recording) =>
  more ?? `${contactName ?? ''}${phone ?? ''}`;

export const sentProof = (
  house: RoomRecord,
  { images, videos, recordings, rooms }: HouseProof,
): SentProof => ({
  ...roomOf(house),
  roomStatusEnum: house.roomStatusEnum,
  roomIds: rooms.map(({ roomId }) => roomId),
  imageModels: pictureFiles(images),
  videoModels: videoFiles(videos),
  audioModels: recordings.map((call) => ({
    ...call,
    url: call.audioFileUrl ?? '',
    followId: callOf(call),
    more: calledIn(call),
    fileTypeEnum: 'AUDIO',
  })),
});

export const sentSupplement = (
  house: RoomRecord,
  { id }: RoomVerifyRecord,
  verifyStatusEnum: VerifyStatus,
  proof: HouseProof,
): SentSupplement => ({
  id,
  ...sentProof(house, proof),
  verifyStatusEnum,
  verifyRemark: house.verifyRemark,
});
