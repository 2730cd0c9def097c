import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useHardwareBack } from '../../../../core/navigation/hardwareBack';
import type { RoomSuggestion } from '../../../../domain/viewings/viewingPlans';
import { useKeywordSearch } from '../../../../widgets/search/useKeywordSearch';
import type { SearchKeys } from '../pickQuery';

export type RoomSearch = ReturnType<typeof useRoomSearch>;

type Options = {
  /** Returns the buildings, towers and outlets with a name. */
  path: '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword';
  /** Filters to start with. */
  start?: SearchKeys;
};

/** Finds a building, tower or outlet by its name, and filters the lists of houses by it. */
export function useRoomSearch({ path, start = {} }: Options) {
  const [keys, setKeys] = useState(start);
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isSuggesting, setIsSuggesting] = useState(false);
  const found = useKeywordSearch({ path, pause: 500, isWorthwhile: (words) => !!words });

  function type(words: string) {
    // Clearing the box also removes the filter.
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

/** Outlets have their own name. Towers are shown with their building's. */
export const suggestionText = ({ gardenName, buildingName, websiteName }: RoomSuggestion) =>
  websiteName || gardenName + (buildingName ? `（${buildingName}）` : '');

const keysOf = ({ typeEnum, gardenId, buildingId, websiteId }: RoomSuggestion): SearchKeys => {
  if (typeEnum === 'WEBSITE') return { websiteIds: [websiteId!] };
  return typeEnum === 'BUILDING' ? { buildingIds: [buildingId!] } : { gardenIds: [gardenId] };
};
