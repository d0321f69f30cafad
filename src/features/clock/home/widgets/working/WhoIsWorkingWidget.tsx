import { useLoad } from '@/records/useLoad';
import { fetchTotals } from './fetchTotals';
import { WorkingTotals } from './WorkingTotals';

export const WhoIsWorkingWidget = ({ reloadCount }: { readonly reloadCount: number }) => (
  <WorkingTotals load={useLoad(fetchTotals, String(reloadCount))} />
);
