import type { SyntheticEvent } from 'react';
import type { CachedImageProps } from './CachedImage.types';

/** Or the browser draws a sign of its own over what lies below. */
const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.hidden = true;
};

/** The browser caches by itself. With a key of its own, a recycled row never shows the former picture. */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <img
    key={uri}
    src={uri}
    alt=""
    decoding="async"
    onError={hide}
    style={{
      position: 'absolute',
      width: '100%',
      height: '100%',
      objectFit: 'cover',
      borderRadius: radius,
    }}
  />
);
