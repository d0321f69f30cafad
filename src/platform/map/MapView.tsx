import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMapView, { PROVIDER_GOOGLE } from 'react-native-maps';
import { config } from '../config';
import { type MapPoint, type MapViewProps, USUAL_ROOM, USUAL_SPAN } from './types';

const toRegion = ({ latitude, longitude }: MapPoint, span = USUAL_SPAN) => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** Android has no other maps; iOS draws its own unless there is a key. */
const provider = config.GOOGLE_MAPS_KEY ? PROVIDER_GOOGLE : undefined;

export function MapView({ ref, center, onReady, onDrag, children, style }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(ref, () => ({
    fit: (points, room = USUAL_ROOM) =>
      map.current?.fitToCoordinates([...points], {
        edgePadding: { top: room, right: room, bottom: room, left: room },
        animated: true,
      }),
    moveTo: (point, span) => map.current?.animateToRegion(toRegion(point, span)),
  }));
  // iOS tells of a drag only where the map stands still meanwhile: there the touch itself counts.
  return (
    <View style={style} onTouchMove={onDrag}>
      <NativeMapView
        ref={map}
        provider={provider}
        initialRegion={toRegion(center)}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        onMapReady={onReady}
        onPanDrag={onDrag}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </NativeMapView>
    </View>
  );
}
