import { Component, type PropsWithChildren } from 'react';

import { StatusView } from '../lists/StatusView';
import { Page } from './Page';

/** A screen that breaks says so and leaves the way back; the rest of the app goes on. */
export class ScreenBoundary extends Component<PropsWithChildren, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <Page>
        <StatusView status="request-failed" onRetry={() => this.setState({ isBroken: false })} />
      </Page>
    );
  }
}
