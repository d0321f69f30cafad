import type { Ref } from 'react';

export type Facing = 'front' | 'back';
export type Flash = 'auto' | 'on' | 'off';

export interface CameraHandle {
  /** Resolves to the address of a JPEG picture. It is not mirrored, even if the preview is. */
  takePicture(): Promise<string>;
}

export interface CameraViewProps {
  readonly ref?: Ref<CameraHandle>;
  readonly facing: Facing;
  readonly flash?: Flash;
  /** From 1 (no zoom) to `MAX_ZOOM`, as far as the camera supports it. */
  readonly zoom?: number;
  readonly onReady?: () => void;
  /** Called if there is no camera, or if it can't be opened. */
  readonly onFail: (error: unknown) => void;
  /** Makes the camera read QR codes and barcodes. Called repeatedly while a code is in view. */
  readonly onCode?: (text: string) => void;
}

export const MAX_ZOOM = 10;
