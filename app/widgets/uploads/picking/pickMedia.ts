import { Cancelled } from '../../../core/http/failures';
import { keepAwake } from '../../../core/native/keepAwake';
import { isAndroid, isIOS, isWeb } from '../../../core/native/platform';
import { requestPermission } from '../../../core/native/requestPermission';
import { globalToast } from '../../../core/toast';
import { saveFilm } from '../../media/saveToAlbum';
import { fitPhotos } from '../compressing/fitPhotos';
import { forgetCopy, withoutLeftovers } from './copies';
import { forgetAsker, noteAsker, takeLost } from './lostPhotos';
import { openCameraOrAlbum } from './openCameraOrAlbum';
import { takePickerTurn } from './pickerTurn';
import { pickFault, type PickRules } from './pickRules';

/** A file on the phone to be uploaded. In a browser `file` holds it. */
export type LocalFile = { uri: string; name: string; type: string; size: number; file?: File };
export type PickedMedia = LocalFile & {
  width: number;
  height: number;
  seconds?: number;
  /** Whether what he has filmed is also in his album. Missing if the app hasn't tried to put it there. */
  isInAlbum?: boolean;
};

export type MediaPick = PickRules & {
  from: 'camera' | 'album';
  kind?: 'photo' | 'video';
  /** Shown when the phone asks for access: what the app needs the camera or the album for. */
  reason: string;
  /** How many files may be chosen at once. */
  atOnce?: number;
  /** The quality at which pictures are stored, from 0 to 1. */
  quality?: number;
  /** Phones make larger photos smaller, in megabytes. By default those that the form wouldn't take. */
  shrinkAbove?: number;
  /** How long he may film. Not every Android's camera keeps to it. */
  maxSeconds?: number;
  /** Puts what he films into his album, too. The app's copy goes once it is sent, and the office may still refuse it. */
  keepsFilms?: boolean;
  /** Returns another reason why the files can't be taken, as a text for the broker. */
  judge?: (files: PickedMedia[]) => string | undefined;
  /** The form and grid that get the photo if Android closes the app meanwhile; set by `usePicking`. */
  place?: string;
};

/**
 * Lets the broker take or choose pictures, or one video. Settles when the camera or the album opens. Its `files` may
 * come minutes after he has closed it: an iPhone still has to fetch and convert them. There are none if the phone denies
 * access, can't read them or a rule is broken, which shows a toast. They fail with `Cancelled` if he chooses nothing.
 */
export async function pickMedia(pick: MediaPick): Promise<{ files: Promise<PickedMedia[]> }> {
  const { from, place } = pick;
  if (!(await isAllowed(pick))) return { files: Promise.resolve([]) };
  const endTurn = takePickerTurn();
  if (!endTurn) return { files: Promise.reject(new Cancelled()) };

  // Without that note he can still take photos.
  await noteAsker(from === 'camera' ? place : undefined).catch(() => {});
  // Locked, an iPhone would convert nothing. A browser may never tell that its file dialog was closed.
  const sleep = isWeb ? () => {} : keepAwake();
  return {
    files: withoutLeftovers(() => openCameraOrAlbum(pick))
      .finally(endTurn)
      .finally(from === 'camera' ? forgetAsker : undefined)
      .then((files) => accepted(files, pick))
      .finally(sleep),
  };
}

function isAllowed({ from, reason: message }: MediaPick) {
  // An iPhone's album needs no right: the app gets only what he picks there.
  if (isIOS && from === 'album') return true;
  const permissionName = from === 'camera' ? 'CAMERA' : 'STORAGE';
  return requestPermission({ permissionName, message }).catch(() => false);
}

/**
 * What the broker had taken for this place when the session or the app ended. It may be several photos. There was room
 * for them, even if the form still shows what he had deleted before.
 */
export const lostMedia = async (place: string, pick: MediaPick) =>
  accepted(await takeLost(place), { ...pick, atOnce: Infinity, maximum: 0 });

const isFilmed = ({ from, kind }: MediaPick) => !isWeb && from === 'camera' && kind === 'video';

const withAlbum = (films: PickedMedia[]) =>
  Promise.all(
    films.map(async (film) =>
      film.isInAlbum === undefined ? { ...film, isInAlbum: await saveFilm(film.uri) } : film,
    ),
  );

async function accepted(taken: PickedMedia[], pick: MediaPick) {
  const { kind = 'photo', atOnce = 1, shrinkAbove = pick.maxMegabytes, judge } = pick;
  const picked = pick.keepsFilms && isFilmed(pick) ? await withAlbum(taken) : taken;
  picked.slice(atOnce).forEach(forgetCopy);
  const first = picked.slice(0, atOnce);
  const files = kind === 'photo' ? await fitPhotos(first, shrinkAbove) : first;
  if (!files.length) return files;
  const fault = pickFault(files, pick, kind) ?? judge?.(files);
  if (fault) return refuse(files, fault, pick);
  if (picked.length > atOnce) globalToast.show(`每次最多选择${atOnce}张图片`);
  return files;
}

async function refuse(refused: PickedMedia[], fault: string, pick: MediaPick) {
  // There is no other copy of what he has just filmed.
  const files = isAndroid && isFilmed(pick) ? await withAlbum(refused) : refused;
  if (files.every(({ isInAlbum }) => isInAlbum)) globalToast.show(`${fault}，刚拍的已保存到系统相册`, 4000);
  else globalToast.show(fault);
  files.forEach(forgetCopy);
  return [];
}
