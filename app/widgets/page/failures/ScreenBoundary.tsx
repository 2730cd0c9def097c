import { Component, type PropsWithChildren } from 'react';

import { queryClient } from '../../../core/queryClient';
import { Page } from '../Page';
import { FailedPart } from '../status/FailedPart';
import { StatusView } from '../status/StatusView';
import { useScreenReload } from '../useScreenReload';

type Props = PropsWithChildren<{
  /** Wraps only a part of a screen, so that the others stay. A broken section says so; a broken row is left out. */
  part?: 'section' | 'row';
}>;
type State = { isBroken: boolean };

/**
 * Catches errors while a screen is drawn: it shows that it has failed and a way
 * back, and the rest of the app goes on.
 */
export class ScreenBoundary extends Component<Props, State> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidUpdate(before: Props, { isBroken }: State) {
    // The screen has drawn the part anew, perhaps with a record that doesn't break it.
    if (this.props.part && isBroken && before.children !== this.props.children) this.drawAnew();
  }

  drawAnew = () => this.setState({ isBroken: false });

  beginAnew = () => {
    // Loads anew what broke the screen, or it would break again. Other open screens keep their records.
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

/** Reloads the whole screen: the record that broke the section may be shared by all of them. */
const FailedSection = ({ onReload }: { onReload: () => void }) => (
  <FailedPart status="request-failed" onRetry={useScreenReload(onReload)} />
);
