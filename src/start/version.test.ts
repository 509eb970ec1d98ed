import { newerVersion } from './version';

test.each([
  ['the same', { current_version: '3.2.8' }, undefined],
  ['an older one', { current_version: '3.2.7' }, undefined],
  [
    'two digits',
    { current_version: '3.10.0', force_update: 'N' },
    { latestVersion: '3.10.0', isForceUpdate: false },
  ],
  [
    'this one too old',
    { current_version: '3.10.1', min_version: '3.9.0' },
    { latestVersion: '3.10.1', isForceUpdate: true },
  ],
  ['forced', { current_version: '4', force_update: 'Y' }, { latestVersion: '4', isForceUpdate: true }],
  ['nothing said', {}, undefined],
])('published version: %s', (_case, published, expected) => {
  expect(newerVersion('3.2.8', published)).toEqual(expected);
});
