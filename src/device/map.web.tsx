import { clamp } from 'es-toolkit';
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

/** A point on the screen in pixels, or on the square map of the world, where both numbers go from 0 to 1. */
type Point = { x: number; y: number };

type Sight = { centre: Point; zoom: number };

/**
 * A map without streets: the markers stand where they belong, and it can be dragged and zoomed.
 */
export const StreetMap: typeof phone.StreetMap = (props) => {
  const { ref, start, markers, onMarkerPress, onOwnPosition } = props;
  const [{ centre, zoom }, setSight] = useState<Sight>(() => ({
    centre: toPoint(start.position),
    zoom: start.zoom,
  }));
  const [own, setOwn] = useState<Position | null>(null);
  const fingers = useRef(new Map<number, Point>());
  const world = sizeOfWorld(zoom);

  useImperativeHandle(ref, () => ({
    moveTo: async (position, newZoom) => setSight({ centre: toPoint(position), zoom: newZoom }),
  }));

  const onMove = useEffectEvent(({ coords: { latitude, longitude } }: GeolocationPosition) => {
    setOwn({ latitude, longitude });
    onOwnPosition({ latitude, longitude });
  });
  useEffect(() => {
    const watch = navigator.geolocation.watchPosition(onMove, () => {});
    return () => navigator.geolocation.clearWatch(watch);
  }, []);

  const hold = ({ pointerId, currentTarget, clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    fingers.current.set(pointerId, {
      x: clientX - left - width / 2,
      y: clientY - top - height / 2,
    });
  };
  const drag = (event: PointerEvent) => {
    if (!fingers.current.has(event.pointerId)) return;
    const from = gripOf(fingers.current);
    hold(event);
    const to = gripOf(fingers.current);
    setSight((sight) => moved(sight, from, to));
  };
  const drop = ({ pointerId }: PointerEvent) => fingers.current.delete(pointerId);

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
      onPointerDown={hold}
      onPointerMove={drag}
      onPointerUp={drop}
      onPointerLeave={drop}
      onWheel={({ deltaY }: WheelEvent) =>
        setSight((sight) => ({ ...sight, zoom: clampZoom(sight.zoom - Math.sign(deltaY) / 4) }))
      }
      // To show a marker that gets the focus, a browser scrolls even what can't be scrolled.
      onScroll={({ currentTarget }) => currentTarget.scrollTo(0, 0)}
    >
      {own && <div style={{ ...place(own), ...dot }} />}
      {markers.map(({ id, name, position, tip, children }) => (
        <button
          key={id}
          aria-label={name ?? undefined}
          style={{ ...place(position), ...pin, transform: `translate(-50%, -${tip}px)` }}
          onClick={() => onMarkerPress(id)}
          onFocus={({ currentTarget }) => {
            if (!currentTarget.matches(':focus-visible')) return;
            setSight((sight) => ({ ...sight, centre: toPoint(position) }));
          }}
        >
          {children}
        </button>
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

/** The side of the whole world in pixels. */
const sizeOfWorld = (zoom: number) => 256 * 2 ** zoom;

const clampZoom = (zoom: number) => clamp(zoom, 6, 24);

type Grip = Point & { spread: number };

/**
 * The place of one finger or the middle between two, seen from the middle of the map, and how far apart they are.
 */
function gripOf(fingers: Map<number, Point>): Grip {
  const [first, second = first] = fingers.values();
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    spread: Math.hypot(first.x - second.x, first.y - second.y) || 1,
  };
}

/** Moves and zooms the map so that the place under the fingers stays under them. */
function moved({ centre, zoom }: Sight, from: Grip, to: Grip): Sight {
  const newZoom = clampZoom(zoom + Math.log2(to.spread / from.spread));
  const [before, after] = [sizeOfWorld(zoom), sizeOfWorld(newZoom)];
  return {
    centre: {
      x: centre.x + from.x / before - to.x / after,
      y: centre.y + from.y / before - to.y / after,
    },
    zoom: newZoom,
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
const pin: CSSProperties = {
  padding: 0,
  border: 0,
  background: 'none',
  cursor: 'pointer',
};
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
