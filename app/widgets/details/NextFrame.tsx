import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

type Props = {
  /** The height to keep free until it is drawn. */
  height?: number;
  children: ReactNode;
};

/** Draws its content one frame later, so that the broker sees what stands around it sooner. */
export function NextFrame({ height, children }: Props) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true));
    return () => clearTimeout(timer);
  }, []);
  if (isDue) return children;
  return !!height && <View style={{ height }} />;
}
