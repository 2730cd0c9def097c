import { useState } from 'react';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { context } from '../../core/session/context';
import { loadPerson } from '../../core/session/person';
import { WebPage } from '../../widgets/web/WebPage';

/** The broker's coin account. The page draws its own header and posts a message to go back. */
export function Coin({ navigation }: ScreenProps<'Coin'>) {
  // Part of the address, so that no cached page shows an old balance.
  const [openedAt] = useState(Date.now);

  return (
    <WebPage
      host={context.coinWebViewURL}
      path={'/?timestamp=' + openedAt}
      base={context.coinWebViewURL}
      onLoadEnd={whoIsSignedIn}
      onMessage={({ data }) => {
        if (asksToGoBack(data)) navigation.goBack();
      }}
    />
  );
}

async function whoIsSignedIn() {
  const { imeiCode, managerSid } = context;
  const { id: userId, phone, name, photoUrl, shortId } = await loadPerson();
  return { imeiCode, managerSid, userId, phone, name, photoUrl, shortId };
}

function asksToGoBack(text: string) {
  try {
    return JSON.parse(text)?.type === 'GOBACK';
  } catch {
    return false;
  }
}
