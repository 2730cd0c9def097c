import { Component, type PropsWithChildren } from 'react';

import { queryClient } from '../../../core/queryClient';
import { Page } from '../Page';
import { FailedPart } from '../status/FailedPart';
import { StatusView } from '../status/StatusView';
import { useScreenReload } from '../useScreenReload';

type Props = PropsWithChildren<{
  /** Only a part of a screen: the others stay. A section says that it is missing, a row is left out. */
  part?: 'section' | 'row';
}>;
type State = { isBroken: boolean };

/** A screen that breaks says so and leaves the way back; the rest of the app goes on. */
export class ScreenBoundary extends Component<Props, State> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidUpdate(before: Props, { isBroken }: State) {
    // The screen has something new to show there.
    if (this.props.part && isBroken && before.children !== this.props.children) this.drawAnew();
  }

  drawAnew = () => this.setState({ isBroken: false });

  beginAnew = () => {
    // What the screen broke on would break it again. Screens that are open keep what they show.
    queryClient.removeQueries({ type: 'inactive' });
    this.drawAnew();
  };

  render() {
    const { part, children } = this.props;
    if (!this.state.isBroken) return children;
    if (part === 'row') return null;
    if (part) return <FailedSection onReload={this.beginAnew} />;
    return (
      <Page>
        <StatusView status="request-failed" onRetry={this.beginAnew} />
      </Page>
    );
  }
}

/** It may have broken on what the screen holds for all its sections. */
const FailedSection = ({ onReload }: { onReload: () => void }) => (
  <FailedPart status="request-failed" onRetry={useScreenReload(onReload)} />
);
