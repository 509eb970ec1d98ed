import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { Root } from './src/Root';

AppRegistry.registerComponent('PlumGroveApp', () => Root);
registerRootComponent(Root);
