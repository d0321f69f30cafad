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

/** Without a key, iOS shows Apple's maps. Android always uses Google's. */
const provider = config.GOOGLE_MAPS_KEY ? PROVIDER_GOOGLE : undefined;

export function MapView({ ref, label, center, onReady, onDrag, onPress, children, style }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(ref, () => ({
    fit(points, room = USUAL_ROOM) {
      // Android's map throws without any, which ends the app.
      if (points.length === 0) return;
      map.current?.fitToCoordinates([...points], { edgePadding: room, animated: true });
    },
    moveTo: (point, span) => map.current?.animateToRegion(toRegion(point, span)),
  }));
  // iOS only calls `onPanDrag` for maps that can't be scrolled, so touches are reported instead.
  return (
    <View style={style} onTouchMove={onDrag}>
      <NativeMapView
        ref={map}
        accessibilityLabel={label}
        provider={provider}
        initialRegion={toRegion(center)}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        onMapReady={onReady}
        onPanDrag={onDrag}
        onPress={({ nativeEvent: { action, coordinate } }) =>
          action !== 'marker-press' && onPress?.(coordinate)
        }
        style={StyleSheet.absoluteFill}
      >
        {children}
      </NativeMapView>
    </View>
  );
}
