import { Component, type ReactNode } from 'react';
import { analytics } from '../../core/analytics/analytics';

interface Props {
  /** Stands in the place of what can't be drawn; `retry` tries that again. */
  instead?: (retry: () => void) => ReactNode;
  /** What is drawn: when this changes it's tried again too. */
  of?: unknown;
  onFault?: () => void;
  children: ReactNode;
}

/** Reports what can't be drawn, and keeps it from taking everything around along. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  retry = () => this.setState({ hasFailed: false });
  componentDidCatch(fault: unknown) {
    analytics.crashlytics.logCrash(fault);
    this.props.onFault?.();
  }
  componentDidUpdate({ of }: Props, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && of !== this.props.of) this.retry();
  }
  render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.instead?.(this.retry) ?? null;
  }
}
