import { Component, type ReactNode } from 'react';
import { notify } from '@/services/reporting/crashReporter';

interface Props {
  readonly children: ReactNode;
  readonly fallback: (retry: () => void) => ReactNode;
  /** What the children show: something else is tried anew. */
  readonly subject?: unknown;
}

interface State {
  readonly hasFailed: boolean;
  readonly subject?: unknown;
}

/** Contains a render error, so that it doesn't take down the rest of the app. React has no hook for this. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps({ subject }: Props, state: State) {
    return subject === state.subject ? null : { hasFailed: false, subject };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    notify(error);
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
