export interface PictureProps {
  readonly uri: string;
  /** For screen readers. */
  readonly label: string;
  readonly onLoad: () => void;
  readonly onError: () => void;
}
