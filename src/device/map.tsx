import { MapView, Marker, type MapViewRef } from 'expo-gaode-map';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { getAmap } from './amap';
import type { Position } from './location';

/** All positions are in the coordinates of GCJ-02. */
type MapMarker = {
  id: string;
  /** What a screen reader calls it, in a browser. */
  name?: string | null;
  position: Position;
  height: number;
  /** How far below its top the marker points at the position. */
  tip: number;
  children: ReactNode;
};

export type MapHandle = {
  moveTo: (position: Position, zoom: number, milliseconds: number) => Promise<void>;
};

type Props = {
  ref?: Ref<MapHandle>;
  /** Where the map opens; later changes don't move it. */
  start: { position: Position; zoom: number };
  markers: MapMarker[];
  onMarkerPress: (id: string) => void;
  /** Told whenever the phone itself has moved. */
  onOwnPosition: (position: Position) => void;
};

/** A street map with markers, traffic and a dot where the phone is. Fills its parent. */
export function StreetMap({ ref, start, markers, onMarkerPress, onOwnPosition }: Props) {
  getAmap();
  const map = useRef<MapViewRef>(null);
  useImperativeHandle(ref, () => ({
    moveTo: async (target, zoom, milliseconds) =>
      map.current?.moveCamera({ target, zoom }, milliseconds),
  }));
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      initialCameraPosition={{ target: start.position, zoom: start.zoom }}
      minZoom={6}
      maxZoom={24}
      trafficEnabled
      buildingsEnabled
      myLocationEnabled
      myLocationButtonEnabled={false}
      zoomControlsEnabled={false}
      compassEnabled={false}
      rotateGesturesEnabled={false}
      onLocation={({ nativeEvent: { latitude, longitude } }) =>
        onOwnPosition({ latitude, longitude })
      }
    >
      {markers.map(({ id, position, height, tip, children }) => (
        <Marker
          key={id}
          position={position}
          // The marker's tip points at the position, not its middle. `anchor` is for Android, `centerOffset` for
          // iPhones.
          anchor={{ x: 0.5, y: tip / height }}
          centerOffset={{ x: 0, y: height / 2 - tip }}
          onMarkerPress={() => onMarkerPress(id)}
        >
          {children}
        </Marker>
      ))}
    </MapView>
  );
}
