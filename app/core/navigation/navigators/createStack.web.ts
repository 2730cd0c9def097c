import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createElement } from 'react';

import { Layers } from './Layers';

/**
 * A plain stack for browsers. The library's own also measures headers and prepares
 * transitions, which the app doesn't have there.
 */
export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

function Stack(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const layers = state.routes.map(({ key }) => ({ key, content: descriptors[key].render() }));
  return render(createElement(Layers, { front: state.routes[state.index].key, layers }));
}
