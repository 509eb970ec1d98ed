import { everyScreen } from './everyScreen';

everyScreen({
  os: 'ios',
  windows: [
    ['phone320', 'across'],
    ['phone320', 'upright'],
    ['phone360', 'across'],
  ],
  letters: 1.5,
  language: 'zh',
});
