/**
 * Maps names to bundled images. The paths are written out because Metro resolves `require` while
 * bundling, and the keys limit which `picture` a status can name.
 */
export const statusPictures = {
  noData: require('../../assets/img/statusView/noData.png'),
  noSearch: require('../../assets/img/statusView/noSearch.png'),
  noPermission: require('../../assets/img/statusView/noPermission.png'),
  networkError: require('../../assets/img/statusView/networkError.png'),
  requestFailed: require('../../assets/img/statusView/requestFailed.png'),
  noClaim: require('../../assets/img/statusView/noClaim.png'),
  noNotice: require('../../assets/img/statusView/noNotice.png'),
};
