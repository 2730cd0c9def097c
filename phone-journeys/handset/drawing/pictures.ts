/*
 * Turns the addresses that views name into images, from the app's own files or else through the
 * office. The album keeps promises and not images, so those who ask at the same time share one
 * load. A failed load stays in the album as undefined and isn't tried again.
 */
import { existsSync, readFileSync } from 'node:fs';

import { type Image, loadImage } from '@napi-rs/canvas';

import type { Office } from '../Handset.ts';
import type { View } from '../View.ts';

/** What a view shows, the best first. */
export function picturesOf({ props: { source, src } }: View): string[] {
  const all = [source ?? src ?? []].flat();
  return all.map((one) => (typeof one === 'string' ? one : one?.uri)).filter(Boolean);
}

/** A picture of the app's own, in the sharpest of its sizes. */
function readAsset(uri: string) {
  const [, name, ending] =
    /^http:[/][/]localhost:8081[/]assets[/](.*?)(?:@\dx)?([.]\w+)(?:[?]|$)/.exec(uri) ?? [];
  const files = ['@3x', '@2x', ''].map(
    (sharpness) => `${decodeURIComponent(name ?? '')}${sharpness}${ending}`,
  );
  const file = files.find((one) => existsSync(one));
  return file ? readFileSync(file) : undefined;
}

async function fetchPicture(uri: string, office: Office) {
  const answer = await office.fetch(new Request(uri));
  return answer.ok ? Buffer.from(await answer.arrayBuffer()) : undefined;
}

/** Loads each picture once. */
export function openAlbum(office: Office) {
  const album = new Map<string, Promise<Image | undefined>>();
  async function load(uri: string) {
    const data = uri.startsWith('http') ? (readAsset(uri) ?? (await fetchPicture(uri, office))) : undefined;
    return data ? loadImage(data) : undefined;
  }
  function get(uri: string) {
    // Whatever can't be drawn is left grey.
    if (!album.has(uri))
      album.set(
        uri,
        load(uri).catch(() => undefined),
      );
    return album.get(uri)!;
  }
  return {
    get,
    async sizeOf(uri: string) {
      // Without an image there are still two numbers to reckon with.
      const { width, height } = (await get(uri)) ?? { width: 800, height: 600 };
      return { width, height };
    },
  };
}
