import { Component, type ReactNode } from 'react';
import { reportError } from '../platform/outside_services/crash_reporting';

interface ContainedProps {
  children: ReactNode;
  /** Takes the place of what cannot be drawn. */
  instead?: ReactNode;
  onFailure?(): void;
}

/** What cannot be drawn in here leaves the rest of the app alone. */
export class Contained extends Component<ContainedProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
    this.props.onFailure?.();
  }

  render() {
    return this.state.hasFailed ? this.props.instead : this.props.children;
  }
}
