/*
 * Checks that a download carries on when the module that draws its ring can't be loaded.
 */
import { act, render } from '@testing-library/react-native';
import { DownloadHost, fetchUnderRing, isFetching } from './DownloadHost';

// This promise never settles, so the download is still running when the test asks.
jest.mock('./storedFiles', () => ({ inPercent: jest.fn(), fetchLatest: () => new Promise(() => {}) }));
jest.mock('./DownloadRing', () => {
  throw new Error('The network is gone.');
});

test('without its ring a download goes on, and the app with it', async () => {
  render(<DownloadHost />);
  await act(async () => void fetchUnderRing('https://plum.test/song.mp3'));
  expect(isFetching()).toBe(true);
});
