/** Whether two pictures of a contract are the same one. New uploads have no `id` yet. */
export const isSamePicture = (
  one: { id?: string | null; imgUrl: string },
  other: { id?: string | null; imgUrl: string },
) => (!!one.id && one.id === other.id) || one.imgUrl === other.imgUrl;
