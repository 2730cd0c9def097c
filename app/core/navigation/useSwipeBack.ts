import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Lets the broker leave the screen by a swipe. Other screens may hold what a stray swipe would lose. */
export function useSwipeBack() {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: true }), [navigation]);
}
