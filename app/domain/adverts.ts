/**
 * Describes an advert: its picture and a jumpUrl that may be missing.
 */
export type AdvertRecord = { id: string; imgUrl: string; jumpUrl?: string | null };
