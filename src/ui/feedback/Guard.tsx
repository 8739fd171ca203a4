import { Component, type ReactNode } from 'react';
import { logFailure } from '@/core/log';
import { reportFailure } from '@/platform/crashReports';

interface GuardProps {
  /** Resets the error when it changes. */
  resetKey?: string;
  /** Rendered after an error. Default: nothing. */
  renderFailure?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
  children?: ReactNode;
}

interface GuardState {
  resetKey?: string;
  failed: boolean;
}

/** Error boundary that logs and reports the error and renders a fallback. */
export class Guard extends Component<GuardProps, GuardState> {
  state: GuardState = { resetKey: this.props.resetKey, failed: false };

  static getDerivedStateFromProps({ resetKey }: GuardProps, state: GuardState) {
    return resetKey === state.resetKey ? null : { resetKey, failed: false };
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
