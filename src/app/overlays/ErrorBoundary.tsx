import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

import { crashReporter } from '#/platform/services/crashReporter';

export type Failure = { error: Error; eventId: string; resetError: () => void };

type Props = { children: ReactNode; fallback: ComponentType<Failure> };
type State = { error?: Error; eventId: string };

/** Reports what failed to draw, and shows the fallback in its place. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { eventId: '' };

  static getDerivedStateFromError(error: unknown): Partial<State> {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ eventId: crashReporter.captureError(error, { componentStack }) });
  }

  resetError = () => this.setState({ error: undefined, eventId: '' });

  override render() {
    const { error, eventId } = this.state;
    if (!error) return this.props.children;
    const Fallback = this.props.fallback;
    return <Fallback error={error} eventId={eventId} resetError={this.resetError} />;
  }
}
