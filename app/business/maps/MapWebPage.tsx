import type { ComponentProps } from 'react';

import { context } from '../../core/session/context';
import type { NearbyBuilding } from '../../domain/mapPlaces';
import { BridgedWebView } from '../../widgets/web/BridgedWebView';

type Props = Pick<ComponentProps<typeof BridgedWebView>, 'style'> & {
  page: 'davurMap' | 'davurMapDetail' | 'mapDavurNavagate' | 'mapDavur';
  /** Told to the page once it is there. */
  message: object;
  onText: (text: string) => void;
};

/** One of the platform's map pages. */
export const MapWebPage = ({ page, message, onText, style }: Props) => (
  <BridgedWebView
    source={{
      uri: `${context.webViewBaseURL.replace(/\/$/, '')}/mobile/davur/${page}.html`,
      method: 'GET',
      headers: { 'Cache-Control': 'no-cache' },
    }}
    onLoadEnd={() => message}
    onMessage={({ data }) => data && onText(data)}
    style={style}
  />
);

/** What the broker looks at on a page, or a building that he has tapped. */
type MapMessage = { tabText?: unknown } & Partial<NearbyBuilding>;

/** What a page says as a record. Anything else that it posts is none of the app's business. */
export function readMapMessage(text: string): MapMessage | undefined {
  try {
    const said: unknown = JSON.parse(text);
    if (said && typeof said === 'object' && !Array.isArray(said)) return said;
  } catch {
    // Not meant for the app.
  }
}
