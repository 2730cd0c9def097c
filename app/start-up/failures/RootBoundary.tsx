/*
 * Draws the app's children until one of them throws while drawing, and then takes one of two ways.
 * As long as expo-updates still listens for errors, render throws the error on to whatever stands
 * above; otherwise it shows a page whose retry loads the scripts again, and startAnew may do the
 * same unasked.
 */
import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { StatusView } from '../../widgets/page/status/StatusView';
import { isLeftToUpdates, restart, startAnew } from './uncaught';

/**
 * The error sits in an object of its own, so that a thrown null or undefined counts as a failure
 * too.
 */
type State = { failure?: { error: unknown } };

/** Catches errors while the app around its screens is drawn. Those of a screen stay there. */
export class RootBoundary extends Component<PropsWithChildren, State> {
  state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  componentDidCatch = startAnew;

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    if (isLeftToUpdates()) throw failure.error;
    return (
      <View style={styles.page}>
        <StatusView status="request-failed" onRetry={() => void restart()} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface } });
