/** In a browser a form judges photos as they are. Only surveys make them smaller, with `compressPhoto`. */
export const fitPhotos = async <Photo>(photos: Photo[]) => photos;
