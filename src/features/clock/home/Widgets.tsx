import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { PrivilegeGate } from '@/ui/intl';
import { type Widget, type WidgetProps, widgets } from './widgets';

interface Props extends WidgetProps {
  readonly place: Widget['place'];
}

/** One that breaks is missing, and takes no other with it. */
export const Widgets = ({ place, ...props }: Props) =>
  widgets
    .filter(widget => widget.place === place)
    .map(({ id, Component, privilegeKey }) => {
      const widget = <Component {...props} />;
      return (
        <ErrorBoundary key={id} fallback={() => null}>
          {privilegeKey ? <PrivilegeGate privilegeKey={privilegeKey}>{widget}</PrivilegeGate> : widget}
        </ErrorBoundary>
      );
    });
