import { PrivilegeGate } from '@/subjects/privileges/PrivilegeGate';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { homeWidgets, type Widget, type WidgetProps } from './homeWidgets';

interface Props extends WidgetProps {
  readonly place: Widget['place'];
}

/** A widget that breaks is left out, without affecting the others. */
export const Widgets = ({ place, ...props }: Props) =>
  homeWidgets
    .filter(widget => widget.place === place)
    .map(({ id, Component, privilegeKey }) => {
      const widget = <Component {...props} />;
      return (
        <ErrorBoundary key={id} fallback={() => null}>
          {privilegeKey ? <PrivilegeGate privilegeKey={privilegeKey}>{widget}</PrivilegeGate> : widget}
        </ErrorBoundary>
      );
    });
