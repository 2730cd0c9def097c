import { useNavigation } from '@react-navigation/native';

import { emit } from '../../../core/events';
import { context } from '../../../core/session/context';
import { WebPage } from '../../../widgets/web/WebPage';

type Props = {
  path: string;
  /** Identifies the broker and his position to the sister platform. */
  authcode?: string;
  /** Gets the messages that this component doesn't handle. */
  onMessage?: (text: string) => void;
};

/** A page of the sister platform. It draws its own header and posts a message to go back. */
export function InvitationWebPage({ path, authcode, onMessage }: Props) {
  const navigation = useNavigation();

  function obey(text: string) {
    if (text === 'back') navigation.goBack();
    else if (text === 'Logout') emit('Logout');
    else onMessage?.(text);
  }

  return (
    <WebPage
      host={context.trizH5Domain}
      path={'/business-invitation/' + path}
      onLoadEnd={() => ({ authcode })}
      onMessage={({ data }) => obey(data)}
    />
  );
}
