import { Component, type ReactNode } from 'react';
import { logFailure } from '@/core/log';
import { reportFailure } from '@/platform/crashReports';

interface GuardProps {
  /** What failed is drawn once more when this changes. */
  place?: string;
  /** What stands there instead; nothing when absent. */
  renderFailure?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
  children?: ReactNode;
}

interface GuardState {
  place?: string;
  failed: boolean;
}

/** Keeps what fails to draw from taking along what is around it. */
export class Guard extends Component<GuardProps, GuardState> {
  state: GuardState = { place: this.props.place, failed: false };

  static getDerivedStateFromProps({ place }: GuardProps, state: GuardState) {
    return place === state.place ? null : { place, failed: false };
  }

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    logFailure(error);
    reportFailure(error);
    this.props.onFailure?.();
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? this.props.renderFailure?.(this.retry) : this.props.children;
  }
}
