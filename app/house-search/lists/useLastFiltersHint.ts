import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const SHOWN_FOR = 5000;

/**
 * Reminds the broker that the list is still filtered when he returns to it, but not when he returns from a
 * page that the list has opened.
 */
export function useLastFiltersHint(isNarrowed: boolean) {
  const [isShown, setIsShown] = useState(false);
  const isSkipped = useRef(false);
  const navigation = useNavigation();

  const comeBack = useEffectEvent(() => {
    setIsShown(isNarrowed && !isSkipped.current);
    isSkipped.current = false;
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
    /** To be called before the list opens a page. */
    skipNext: () => {
      isSkipped.current = true;
    },
  };
}
