import { everyScreen } from './everyScreen';

everyScreen({
  os: 'ios',
  windows: [
    ['phone320', 'across'],
    ['phone320', 'upright'],
  ],
});
