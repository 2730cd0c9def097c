import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useHardwareBack } from '../../../../core/navigation/hardwareBack';
import type { RoomSuggestion } from '../../../../domain/viewings/viewingPlans';
import { useKeywordSearch } from '../../../../widgets/search/useKeywordSearch';
import type { SearchKeys } from '../pickQuery';

export type RoomSearch = ReturnType<typeof useRoomSearch>;

type Options = {
  /** Answers what buildings, towers and outlets go by a name. */
  path: '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword';
  /** What the lists are narrowed by from the start. */
  start?: SearchKeys;
};

/** Finds a building, a tower or an outlet by its name and narrows the lists of houses to it. */
export function useRoomSearch({ path, start = {} }: Options) {
  const [keys, setKeys] = useState(start);
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isSuggesting, setIsSuggesting] = useState(false);
  const found = useKeywordSearch({ path, pause: 500, isWorthwhile: (words) => !!words });

  function type(words: string) {
    // An emptied box no longer narrows the lists.
    if (!words) setKeys({});
    setText(words);
    found.setText(words);
  }

  function cancel() {
    type('');
    setIsSuggesting(false);
    setIsOpen(false);
    Keyboard.dismiss();
  }
  useHardwareBack(() => {
    cancel();
    return true;
  }, isOpen);

  return {
    keys,
    text,
    isOpen,
    isSuggesting,
    found,
    type,
    open() {
      setIsOpen(true);
      setIsSuggesting(true);
    },
    suggest: () => setIsSuggesting(true),
    pick(place: RoomSuggestion) {
      setText(suggestionText(place));
      setKeys(keysOf(place));
      setIsSuggesting(false);
      Keyboard.dismiss();
    },
    cancel,
    forget: () => type(''),
  };
}

/** An outlet goes by its own name, a tower by that of its building, too. */
export const suggestionText = ({ gardenName, buildingName, websiteName }: RoomSuggestion) =>
  websiteName || gardenName + (buildingName ? `（${buildingName}）` : '');

const keysOf = ({ typeEnum, gardenId, buildingId, websiteId }: RoomSuggestion): SearchKeys => {
  if (typeEnum === 'WEBSITE') return { websiteIds: [websiteId!] };
  return typeEnum === 'BUILDING' ? { buildingIds: [buildingId!] } : { gardenIds: [gardenId] };
};
