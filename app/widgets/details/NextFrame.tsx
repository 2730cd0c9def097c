import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

type Props = {
  /** The height that is kept free until then. */
  height?: number;
  children: ReactNode;
};

/** Draws its children one frame later, so that the rest of the page shows sooner. */
export function NextFrame({ height, children }: Props) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true));
    return () => clearTimeout(timer);
  }, []);
  if (isDue) return children;
  return !!height && <View style={{ height }} />;
}
