/** A phone has made large photos smaller by the time that they are sent: see `fitPhotos`. */
export const compressPhoto = undefined;
