export interface CachedImageProps {
  readonly uri: string;
  readonly radius: number;
}
