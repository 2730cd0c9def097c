import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { InvitationWebPage } from './InvitationWebPage';
import { savePicture } from './savePicture';

const PICTURE = 'data:image/png;base64,';

/** Shows whom the broker has invited, and posters to invite more. */
export const InvitePage = ({ route }: ScreenProps<'InvitePage'>) => (
  <InvitationWebPage
    path="invitation-and-relation?platform=VMRA"
    authcode={route.params?.authcode}
    onMessage={(text) => {
      const picture = pictureIn(text);
      if (picture) void savePicture(picture);
    }}
  />
);

/** The picture in a message of the page, if there is one. */
function pictureIn(text: string): string | undefined {
  if (!text.includes(PICTURE)) return;
  try {
    const { file } = JSON.parse(text);
    if (String(file).startsWith(PICTURE)) return file;
  } catch {
    // Not a message for the app.
  }
}
