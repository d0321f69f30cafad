import type { ReactNode } from 'react';
import { EditGuard, type Guarded } from '../form/EditGuard';
import { FormBody } from '../form/FormBody';
import { Refused } from '../form/refused';
import { Page, type PageProps } from './Page';

interface Props extends PageProps, Guarded {
  /** Lies at the end of the screen, or below the rows if they need more room. */
  readonly end?: ReactNode;
  /** That of `useSubmit`. */
  readonly isRefused?: boolean;
}

/** A form: white, with its rows clear of the keyboard. What sends it belongs into the top bar. */
export const FormPage = ({ end, asksToClose, isRefused = false, children, ...page }: Props) => (
  <Page {...page} isBarLined>
    <EditGuard asksToClose={asksToClose}>
      <Refused value={isRefused}>
        <FormBody end={end}>{children}</FormBody>
      </Refused>
    </EditGuard>
  </Page>
);
