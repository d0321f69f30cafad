import type { PictureProps } from './Picture.types';

export const Picture = ({ uri, label, ...events }: PictureProps) => (
  <img
    src={uri}
    alt={label}
    draggable={false}
    // By itself a browser would answer two fingers by enlarging the whole page.
    style={{
      position: 'absolute',
      width: '100%',
      height: '100%',
      objectFit: 'contain',
      touchAction: 'pan-x',
    }}
    {...events}
  />
);
