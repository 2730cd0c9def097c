import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

type Props = {
  /** Kept free until then. */
  height?: number;
  children: ReactNode;
};

/** Drawn right after what stands around it, which the broker then reads without having waited for this. */
export function NextFrame({ height, children }: Props) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true));
    return () => clearTimeout(timer);
  }, []);
  if (isDue) return children;
  return !!height && <View style={{ height }} />;
}
