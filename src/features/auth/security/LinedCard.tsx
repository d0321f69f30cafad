import { Children, Fragment, type ReactNode } from 'react';
import { Card, CardLine } from '@/ui/cards/Card';

/** A card of rows with a line between them. */
export const LinedCard = ({ children }: { readonly children: ReactNode }) => (
  <Card>
    {Children.toArray(children).map((row, at) => (
      <Fragment key={at}>
        {at > 0 && <CardLine />}
        {row}
      </Fragment>
    ))}
  </Card>
);
