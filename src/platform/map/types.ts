import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In degrees. */
export interface MapPoint {
  readonly latitude: number;
  readonly longitude: number;
}

export interface MapHandle {
  /** Brings all points into view, with as much room at every side. */
  fit(points: readonly MapPoint[], room?: number): void;
  /** Shows the point in the middle; `span` is how many degrees are seen in both directions. */
  moveTo(point: MapPoint, span?: number): void;
}

export const USUAL_SPAN = 0.01;
export const USUAL_ROOM = 56;

export interface MapViewProps {
  readonly ref?: Ref<MapHandle>;
  /** Where the map opens. */
  readonly center: MapPoint;
  readonly onReady?: () => void;
  /** The user moves the map by hand. */
  readonly onDrag?: () => void;
  /** Circles, lines and pins; what comes later lies above. */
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
  /** What it stands for, read out in place of the drawing. */
  readonly label: string;
  /** The drawing, whose foot stands on the point. */
  readonly children: ReactNode;
  /** Its middle lies on the point instead. */
  readonly isCentered?: boolean;
  /** Shown above the drawing when it is tapped; one at a time. */
  readonly callout?: ReactNode;
  readonly opensAtOnce?: boolean;
  /** Given, the pin can be dragged; told where it was dropped. */
  readonly onMove?: (to: MapPoint) => void;
  /** The higher lie above the lower. */
  readonly zIndex?: number;
}
