import { useState } from 'react';
import { Keyboard } from 'react-native';

import type { City } from '../../business/listedCity';
import { push } from '../../core/navigation/navigation';
import type { OutletSuggestion } from '../search/suggestions';
import { useOutletSearch } from '../search/useOutletSearch';
import type { Found } from './outletFilter';

/** The whole list, the open search, or the list of what was found. */
type Stage = 'browsing' | 'typing' | 'found';

type Options = {
  city: City;
  /** Runs before the list shows a building or a brand, and when the search is cancelled. */
  onAnew: (stage: Stage) => void;
};

/** The search at the top of the list of outlets. */
export function useOutletFinder({ city, onAnew }: Options) {
  const [stage, setStage] = useState<Stage>('browsing');
  const [found, setFound] = useState<Found>({});
  const search = useOutletSearch({ cityId: city.value });

  function choose({ value, label, type }: OutletSuggestion) {
    Keyboard.dismiss();
    search.setText(label);
    setStage('found');
    if (type === 'WEBSITE') {
      return push('OutletsDetails', { detailsItem: { id: value }, city, roomType: 'BUSINESS' });
    }
    onAnew('found');
    setFound(type === 'BRAND' ? { brandId: value } : { gardenId: value });
  }

  function cancel() {
    Keyboard.dismiss();
    search.setText('');
    setStage('browsing');
    setFound({});
    onAnew('browsing');
  }

  const openSearch = () => setStage('typing');
  return {
    search,
    found,
    isTyping: stage === 'typing',
    isSearching: stage !== 'browsing',
    choose,
    cancel,
    box: { ...search.box, autoFocus: false, onFocus: openSearch, onClear: openSearch },
  };
}
