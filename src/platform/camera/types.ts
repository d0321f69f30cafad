import type { Ref } from 'react';

export type Facing = 'front' | 'back';
export type Flash = 'auto' | 'on' | 'off';

export interface CameraHandle {
  /** The address of a JPEG picture, as the sensor saw it: not mirrored. */
  takePicture(): Promise<string>;
}

export interface CameraViewProps {
  readonly ref?: Ref<CameraHandle>;
  readonly facing: Facing;
  readonly flash?: Flash;
  /** How many times larger than without zoom, from 1 to `MOST_ZOOM`; the camera goes as far as it can. */
  readonly zoom?: number;
  readonly onReady?: () => void;
  /** There is no camera, or it can't be opened. */
  readonly onFail: (error: unknown) => void;
  /** Given, the camera reads QR and bar codes; it tells of the same code again and again. */
  readonly onCode?: (text: string) => void;
}

export const MOST_ZOOM = 10;
