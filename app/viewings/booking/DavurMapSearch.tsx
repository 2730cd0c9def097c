import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { context } from '../../core/session/context';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { WebPage } from '../../widgets/web/WebPage';
import { placeIn } from './placeIn';

/** The map on which the broker chooses the meeting place. It is a web page of the platform. */
export function DavurMapSearch({ route }: ScreenProps<'DavurMapSearch'>) {
  const { event, locations, selectLocation } = route.params;
  const answer = usePickerAnswer(event);
  return (
    <WebPage
      title="见面地点"
      host={context.webViewBaseURL}
      path="/mobile/davur/mapDavurSearch.html"
      onLoadEnd={() => ({ locations, selectLocation })}
      onMessage={({ data }) => {
        const place = placeIn(data);
        if (place) void answer(place);
      }}
    />
  );
}
