/*
 * Shows leave on the general request page by passing the route's `data` on as `requestInfo`.
 */
import type { PropsOf } from '@/services/navigation';
import RequestDetail from './RequestDetail';

export default ({ data, ...opener }: PropsOf<'LEAVE_APPLICATION_DETAIL'>) => (
  <RequestDetail {...opener} requestInfo={data} />
);
