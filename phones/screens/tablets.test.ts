import { everyScreen } from './everyScreen';

everyScreen({
  os: 'ios',
  windows: [
    ['half', 'upright'],
    ['tablet', 'across'],
  ],
});
