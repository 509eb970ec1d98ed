import { everyScreen } from './everyScreen';

everyScreen({
  os: 'android',
  windows: [
    ['phone320', 'across'],
    ['phone320', 'upright'],
  ],
  letters: 2,
});
