import type { ComponentProps } from 'react';

import { context } from '../../core/session/context';
import { textId } from '../../core/tool/textId';
import type { NearbyBuilding } from '../../domain/mapPlaces';
import { BridgedWebView } from '../../widgets/web/BridgedWebView';

type Props = Pick<ComponentProps<typeof BridgedWebView>, 'style' | 'children'> & {
  page: 'davurMap' | 'davurMapDetail' | 'mapDavurNavagate' | 'mapDavur';
  /** Sent to the page when it has loaded. */
  message: object;
  onText: (text: string) => void;
};

/** One of the platform's web pages with a map. */
export const MapWebPage = ({ page, message, onText, ...view }: Props) => (
  <BridgedWebView
    source={{
      uri: `${context.webViewBaseURL.replace(/\/$/, '')}/mobile/davur/${page}.html`,
      method: 'GET',
      headers: { 'Cache-Control': 'no-cache' },
    }}
    onLoadEnd={() => message}
    onMessage={({ data }) => data && onText(data)}
    {...view}
  />
);

/** A message of the page: the chosen kind of surroundings, or a tapped building. */
type MapMessage = { tabText?: unknown } & Partial<NearbyBuilding>;

/** Returns the message if it is a record. The page also posts others, which aren't for the app. */
export function readMapMessage(text: string): MapMessage | undefined {
  try {
    const said: unknown = JSON.parse(text, textId);
    if (said && typeof said === 'object' && !Array.isArray(said)) return said;
  } catch {
    // Not meant for the app.
  }
}
