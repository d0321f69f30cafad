import type { SyntheticEvent } from 'react';
import type { CachedImageProps } from './CachedImage.types';

/** Hides a picture that can't be loaded, for which the browser would draw a symbol of its own. */
const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.hidden = true;
};

/** What lies below shows until then, but not through the picture. */
const cover = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.backgroundColor = 'white';
};

/** Browsers cache pictures themselves. The key keeps a recycled row from showing its previous picture. */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <img
    key={uri}
    src={uri}
    alt=""
    decoding="async"
    onLoad={cover}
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
