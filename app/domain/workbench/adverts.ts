/**
 * Describes an advert by its id and two addresses, of which `jumpUrl` may also be missing.
 */
export type AdvertRecord = { id: string; imgUrl: string | null; jumpUrl?: string | null };
