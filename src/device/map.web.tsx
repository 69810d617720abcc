import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type CSSProperties,
  type PointerEvent,
  type WheelEvent,
} from 'react';

import { color, fontSize, space } from '@/components/theme';

import type { Position } from './location';
import type * as phone from './map';

/** A point of the world's square map, with both sides from 0 to 1. */
type Point = { x: number; y: number };

/**
 * A map without streets: the markers stand where they belong, and it can be dragged and zoomed.
 */
export const StreetMap: typeof phone.StreetMap = (props) => {
  const { ref, start, markers, onMarkerPress, onOwnPosition } = props;
  const [centre, setCentre] = useState(() => toPoint(start.position));
  const [zoom, setZoom] = useState(start.zoom);
  const [own, setOwn] = useState<Position | null>(null);
  const dragged = useRef<Point | null>(null);
  /** The side of the whole world in pixels. */
  const world = 256 * 2 ** zoom;

  useImperativeHandle(ref, () => ({
    moveTo: async (position, newZoom) => {
      setCentre(toPoint(position));
      setZoom(newZoom);
    },
  }));

  const onMove = useEffectEvent(({ coords: { latitude, longitude } }: GeolocationPosition) => {
    setOwn({ latitude, longitude });
    onOwnPosition({ latitude, longitude });
  });
  useEffect(() => {
    const watch = navigator.geolocation.watchPosition(onMove, () => {});
    return () => navigator.geolocation.clearWatch(watch);
  }, []);

  const drag = ({ clientX, clientY }: PointerEvent) => {
    const from = dragged.current;
    if (!from) return;
    dragged.current = { x: clientX, y: clientY };
    setCentre(({ x, y }) => ({
      x: x - (clientX - from.x) / world,
      y: y - (clientY - from.y) / world,
    }));
  };
  const drop = () => {
    dragged.current = null;
  };

  const place = (position: Position): CSSProperties => {
    const { x, y } = toPoint(position);
    return {
      position: 'absolute',
      left: `calc(50% + ${(x - centre.x) * world}px)`,
      top: `calc(50% + ${(y - centre.y) * world}px)`,
    };
  };

  return (
    <div
      style={{
        ...ground,
        backgroundPosition: `${-(centre.x * world) % block}px ${-(centre.y * world) % block}px`,
      }}
      onPointerDown={({ clientX, clientY }) => {
        dragged.current = { x: clientX, y: clientY };
      }}
      onPointerMove={drag}
      onPointerUp={drop}
      onPointerLeave={drop}
      onWheel={({ deltaY }: WheelEvent) =>
        setZoom((value) => Math.min(24, Math.max(6, value - Math.sign(deltaY) / 4)))
      }
    >
      {own && <div style={{ ...place(own), ...dot }} />}
      {markers.map(({ id, position, children }) => (
        <div
          key={id}
          role="button"
          style={{ ...place(position), ...pin }}
          onClick={() => onMarkerPress(id)}
        >
          {children}
        </div>
      ))}
      <div style={note}>示意地图</div>
    </div>
  );
};

/** Mercator's projection, as all street maps use it. */
function toPoint({ latitude, longitude }: Position): Point {
  const angle = (latitude * Math.PI) / 180;
  return {
    x: longitude / 360 + 0.5,
    y: 0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI),
  };
}

const block = 96;
const street = `${color.white} 0 6px, transparent 6px`;

const ground: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'hidden',
  touchAction: 'none',
  userSelect: 'none',
  backgroundColor: color.border,
  backgroundImage: `linear-gradient(${street}), linear-gradient(90deg, ${street})`,
  backgroundSize: `${block}px ${block}px`,
};
const pin: CSSProperties = { transform: 'translate(-50%, -100%)', cursor: 'pointer' };
const dot: CSSProperties = {
  width: 12,
  height: 12,
  transform: 'translate(-50%, -50%)',
  borderRadius: 12,
  border: `3px solid ${color.white}`,
  backgroundColor: color.primary,
};
const note: CSSProperties = {
  position: 'absolute',
  top: space.s,
  left: space.s,
  fontSize: fontSize.small,
  color: color.secondary,
};
