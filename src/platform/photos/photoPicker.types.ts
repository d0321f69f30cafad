/** A picture that the user has picked or taken; `path` is the address of the file. */
export interface PickedPhoto {
  readonly path: string;
  readonly filename: string;
  readonly mime: string;
  /** In bytes. */
  readonly size: number;
  /** 0 if the browser can't show the file. */
  readonly width: number;
  readonly height: number;
}
