import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { inBrowserWindow } from './phone/browserWindow';

const Root = inBrowserWindow(() => require('./app/AppRoot').AppRoot);

registerRootComponent(Root);
// The name by which the company's own launcher starts the app.
AppRegistry.registerComponent('velmoraMobile', () => Root);
