/** A browser sends photos as they are. */
export const fitPhotos = async <Photo>(photos: Photo[]) => photos;
