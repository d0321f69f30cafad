import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Callout, type MapMarker, Marker } from 'react-native-maps';
import type { MapPinProps } from './types';

const SETTLED_MS = 3000;

/**
 * While a pin follows its content, Android redraws it all the time. So it only does so for long enough that a
 * picture can load.
 */
function useIsSettling() {
  const [isSettling, setSettling] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettling(false), SETTLED_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettling;
}

export function MapPin({
  point,
  label,
  children,
  isCentered,
  callout,
  opensAtOnce,
  onPress,
  onMove,
  zIndex,
}: MapPinProps) {
  const marker = useRef<MapMarker>(null);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (opensAtOnce) marker.current?.showCallout();
  }, [opensAtOnce]);
  return (
    <Marker
      ref={marker}
      coordinate={point}
      anchor={{ x: 0.5, y: isCentered ? 0.5 : 1 }}
      // Apple's maps ignore the anchor, and centre every drawing on the point.
      centerOffset={{ x: 0, y: isCentered ? 0 : -height / 2 }}
      accessibilityLabel={label}
      onPress={onPress}
      draggable={!!onMove}
      onDragEnd={({ nativeEvent }) => onMove?.(nativeEvent.coordinate)}
      tracksViewChanges={useIsSettling()}
      zIndex={zIndex}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      {callout ? <Callout tooltip>{callout}</Callout> : null}
    </Marker>
  );
}
