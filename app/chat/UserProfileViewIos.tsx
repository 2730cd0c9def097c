/*
 * Shows the phone's own view of a contact below the title of the app. A tap on the remark opens
 * `EditRemark`, and the new remark returns as the event `TitleChange`, which is passed on to the
 * native view. `MobileChatIos` listens to the same event for its title.
 */
import { useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';
import { UserProfileView } from '../core/native/views/chatViews';
import { viewTagOf } from '../core/native/views/nativeView';
import { useTap } from '../core/native/views/useTap';
import { isUppermost } from '../core/navigation/frontScreen';
import { push } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { colors } from '../core/theme/theme';
import { Page } from '../widgets/page/Page';

/** The remark for a contact and the settings of his chat. */
export function UserProfileViewIos({ route }: ScreenProps<'UserProfileViewIos'>) {
  const { detail } = route.params;
  const profile = useRef<React.ComponentRef<typeof View>>(null);
  // The record is the phone's own, and its ids may be numbers.
  const imUserId = String(detail.imUserId ?? '');
  // `EditRemark` takes the id as a string: 1001 arrives as '1001', a missing id as ''.
  useTap('TapIMRemark', (remark) => push('EditRemark', { remark, imUserId }));
  // The tag is looked up when the event comes, because the ref is empty during the first render.
  useAppEvent('TitleChange', (title) => {
    if (isUppermost(route)) nativeBridge.updateIMRemarkName({ viewTag: viewTagOf(profile.current), title });
  });

  return (
    <Page title="聊天设置" background={colors.page}>
      <UserProfileView ref={profile} userData={detail} />
    </Page>
  );
}
