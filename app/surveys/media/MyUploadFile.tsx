import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { PhotoPicker } from './PhotoPicker';
import { VideoPicker } from './VideoPicker';

/** Collects the photos or the video of a survey. "保存" passes them to the form. */
export const MyUploadFile = ({ route }: ScreenProps<'MyUploadFile'>) =>
  route.params.fileType === 'photo' ? <PhotoPicker {...route.params} /> : <VideoPicker {...route.params} />;
