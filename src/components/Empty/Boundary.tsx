import { Component, type ErrorInfo, type ReactNode } from 'react';

import { report } from '@/utils/errorReports';

import { LoadFailed } from './LoadFailed';

type Props = {
  /** Gets the error message, and draws what is shown in place of the content. By default that is the message alone. */
  frame?: (message: ReactNode) => ReactNode;
  children?: ReactNode;
};

/** When its content can't be drawn, because of a record that nobody expected, everything around it lives on. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    report('页面出错', { error, componentStack });
  }

  render() {
    const { frame, children } = this.props;
    if (!this.state.hasFailed) return children;
    const message = <LoadFailed onRetry={() => this.setState({ hasFailed: false })} />;
    return frame ? frame(message) : message;
  }
}
