/** The screens of this folder, with their parameters. */
export type ComplaintRoutes = {
  /** Whose complaints; without it, those of the signed-in broker. */
  ComplainList: { userInfo?: { id?: string; name?: string } } | undefined;
};

export const complaintScreens = {
  ComplainList: () => require('./lists/ComplainList').ComplainList,
};
