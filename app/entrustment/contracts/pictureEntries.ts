/** How merging recognises the pictures of a contract. New uploads have no `id` yet. */
export const pictureEntries = {
  id: ({ id }: { id?: string | null }) => id ?? undefined,
  says: ({ imgUrl }: { imgUrl: string }) => imgUrl,
};
