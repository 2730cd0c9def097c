/** The request for the adverts that are running at one place of the app. */
export const advertsAt = (adPlacement: 'KIV_HOME_PAGE' | 'OPEN_PAGE') => ({
  pageSize: 20,
  currentPage: 1,
  channel: 'VMRA',
  platform: 'KIV',
  status: 'ENABLED',
  adPlacement,
  isEffect: true,
});
