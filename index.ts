import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { Root } from './src/app/Root';

AppRegistry.registerComponent('PlumGroveApp', () => Root);
registerRootComponent(Root);
