import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const SHOWN_FOR = 5000;

/** Reminds a broker who comes back to the list that it is still narrowed; not after a page that the list opened. */
export function useLastFiltersHint(isNarrowed: boolean) {
  const [isShown, setIsShown] = useState(false);
  const isOnTour = useRef(false);
  const navigation = useNavigation();

  const comeBack = useEffectEvent(() => {
    setIsShown(isNarrowed && !isOnTour.current);
    isOnTour.current = false;
  });
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => comeBack()),
      navigation.addListener('blur', () => setIsShown(false)),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isShown]);

  return {
    isShown: isShown && isNarrowed,
    hide: () => setIsShown(false),
    /** Call it when the list opens a page: coming back from there needs no reminder. */
    startTour: () => {
      isOnTour.current = true;
    },
  };
}
