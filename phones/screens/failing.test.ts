import { everyScreen } from './everyScreen';

everyScreen({
  os: 'android',
  windows: [
    ['phone360', 'across'],
    ['phone360', 'upright'],
  ],
  fault: { how: 'minus' },
});
