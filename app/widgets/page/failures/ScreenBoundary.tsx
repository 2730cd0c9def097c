import { Component, type PropsWithChildren } from 'react';

import { queryClient } from '../../../core/queryClient';
import { Page } from '../Page';
import { FailedPart } from '../status/FailedPart';
import { StatusView } from '../status/StatusView';

type Props = PropsWithChildren<{
  /** Only a part of a screen: the others stay. */
  isPart?: boolean;
}>;

/** A screen that breaks says so and leaves the way back; the rest of the app goes on. */
export class ScreenBoundary extends Component<Props, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  beginAnew = () => {
    // What the screen broke on would break it again. Screens that are open keep what they show.
    queryClient.removeQueries({ type: 'inactive' });
    this.setState({ isBroken: false });
  };

  render() {
    if (!this.state.isBroken) return this.props.children;
    if (this.props.isPart) return <FailedPart status="request-failed" onRetry={this.beginAnew} />;
    return (
      <Page>
        <StatusView status="request-failed" onRetry={this.beginAnew} />
      </Page>
    );
  }
}
