/**
 * The screens that are still to be built, by their folders. Until then each opens a page that names it.
 * Whoever builds one moves its name to the folder's own routes.
 */
export const upcomingScreens = [] as const;

export type UpcomingRoutes = Record<(typeof upcomingScreens)[number], Record<string, unknown> | undefined>;
