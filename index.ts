import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { Root } from './src/Root';

// Goes along with each build.
require('./assets/licences.txt');

AppRegistry.registerComponent('PlumGroveApp', () => Root);
registerRootComponent(Root);
