import { useLoad } from '@/ui/useLoad';
import { fetchTotals } from './fetchTotals';
import { WorkingTotals } from './WorkingTotals';

export const WhoIsWorkingWidget = ({ visit }: { readonly visit: number }) => (
  <WorkingTotals load={useLoad(fetchTotals, String(visit))} />
);
