import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In degrees. */
export interface MapPoint {
  readonly latitude: number;
  readonly longitude: number;
}

export type Room = Readonly<Record<'top' | 'right' | 'bottom' | 'left', number>>;

export interface MapHandle {
  /** Brings all points into view, with this much room around them. */
  fit(points: readonly MapPoint[], room?: Room): void;
  /** Centres the map on the point. `span` is how many degrees are visible in both directions. */
  moveTo(point: MapPoint, span?: number): void;
}

export const USUAL_SPAN = 0.01;
export const USUAL_ROOM: Room = { top: 56, right: 56, bottom: 56, left: 56 };

export interface MapViewProps {
  readonly ref?: Ref<MapHandle>;
  /** Read out by screen readers. */
  readonly label: string;
  /** Where the map opens. */
  readonly center: MapPoint;
  readonly onReady?: () => void;
  /** Called when the user moves the map by hand. */
  readonly onDrag?: () => void;
  /** Called with the point on which the map itself was pressed. */
  readonly onPress?: (on: MapPoint) => void;
  /** Circles, lines and pins. Later ones lie on top. */
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

export interface MapCircleProps {
  readonly center: MapPoint;
  /** Metres. */
  readonly radius: number;
  readonly color: string;
}

export interface MapLineProps {
  readonly points: readonly MapPoint[];
  readonly color: string;
}

export interface MapPinProps {
  readonly point: MapPoint;
  /** Read out by screen readers in place of the drawing. */
  readonly label: string;
  /** The drawing. The middle of its lower edge is on the point. */
  readonly children: ReactNode;
  /** Puts the centre of the drawing on the point instead. */
  readonly isCentered?: boolean;
  /** Shown above the drawing when it is tapped. Only one callout is open at a time. */
  readonly callout?: ReactNode;
  readonly opensAtOnce?: boolean;
  readonly onPress?: () => void;
  /** Makes it possible to drag the pin, or to move it with the arrow keys. Called with the point where it ends. */
  readonly onMove?: (to: MapPoint) => void;
  /** Pins with higher numbers lie on top. */
  readonly zIndex?: number;
}
