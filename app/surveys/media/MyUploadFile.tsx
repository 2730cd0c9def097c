import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { PhotoPicker } from './PhotoPicker';
import { VideoPicker } from './VideoPicker';

/** Gathers the photos of a survey, or its video. The form gets them with "保存". */
export const MyUploadFile = ({ route }: ScreenProps<'MyUploadFile'>) =>
  route.params.fileType === 'photo' ? <PhotoPicker {...route.params} /> : <VideoPicker {...route.params} />;
