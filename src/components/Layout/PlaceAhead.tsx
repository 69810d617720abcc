import {
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

import { whenNear } from '@/device/whenNear';

type Props = { height: number; onNear: () => void };

/** Keeps the place of what isn't drawn yet, and tells when it comes near the screen. */
export function PlaceAhead({ height, onNear }: Props) {
  const place = useRef<View>(null);
  const tell = useEffectEvent(() => startTransition(onNear));
  useEffect(() => whenNear(place.current!, tell), []);
  return <View ref={place} style={{ height }} />;
}

type WhenNearProps = { height: number; children: ReactNode };

/** Draws its content once that comes near the screen. Until then an empty place of the given height is drawn. */
export function WhenNear({ height, children }: WhenNearProps) {
  const [isNear, setNear] = useState(false);
  return isNear ? children : <PlaceAhead height={height} onNear={() => setNear(true)} />;
}
