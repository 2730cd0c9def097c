/** How the pictures of a contract are told apart. Those that were just uploaded have no id yet. */
export const pictureEntries = {
  id: ({ id }: { id?: string | null }) => id ?? undefined,
  says: ({ imgUrl }: { imgUrl: string }) => imgUrl,
};
