import { Component, type ReactNode } from 'react';
import { logFailure } from '@/core/log';
import { useLocation } from '@/core/routing/Router';
import { ErrorIndicator } from './ErrorIndicator';

/** Replaces what fails to draw by the error screen, until the player is somewhere else. */
export function ErrorBoundary({ children }: { children?: ReactNode }) {
  const { key } = useLocation();
  return <Guard place={key}>{children}</Guard>;
}

interface GuardProps {
  place: string;
  children?: ReactNode;
}

interface GuardState {
  place: string;
  failed: boolean;
}

class Guard extends Component<GuardProps, GuardState> {
  state: GuardState = { place: this.props.place, failed: false };

  static getDerivedStateFromProps({ place }: GuardProps, state: GuardState) {
    return place === state.place ? null : { place, failed: false };
  }

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    logFailure(error);
  }

  /** There may be no page to go back to. */
  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? <ErrorIndicator onClose={this.retry} /> : this.props.children;
  }
}
