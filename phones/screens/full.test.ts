import { everyScreen } from './everyScreen';

everyScreen({
  os: 'ios',
  windows: [
    ['phone', 'across'],
    ['phone', 'upright'],
  ],
});
