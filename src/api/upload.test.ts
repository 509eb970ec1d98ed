/*
 * Follows an upload from the request for permission to the store's reply, and checks the outcome
 * that uploadWithToken names for each way it can end. The cloud is simulated and files.upload is
 * replaced by a spy, so each case chooses the store's reply, the progress told and any fault in
 * the permission.
 */
import { files } from '../platform/files';
import { appInCloud } from '../testing/appInCloud';
import { uploadWithToken } from './upload';

const file = {
  lastModified: '',
  lastModifiedDate: '',
  name: 'plum.tree.png',
  size: 25,
  type: 'image/png',
  uri: 'file:///plum.tree.png',
};
const target = { kind: 'user/profile' } as const;
type Stored = { status: number; body: string } | Error;

async function upload(
  stored: Stored,
  events: number[] = [],
  prepare?: (cloud: ReturnType<typeof appInCloud>) => void,
) {
  const world = appInCloud();
  await world.signIn('mum@plumgrove.test');
  prepare?.(world);
  // Progress is played out before the reply or the error, each event as bytes sent out of 25.
  const put = jest.spyOn(files, 'upload').mockImplementation(async ({ onProgress }) => {
    for (const sent of events) onProgress?.(sent, 25);
    if (stored instanceof Error) throw stored;
    return stored;
  });
  const percents: number[] = [];
  const { outcome } = await uploadWithToken(world.app, target, file, {
    onProgress: (percent) => percents.push(percent),
  });
  // `put` is what the store was last sent, or undefined when nothing was.
  return { outcome, percents, put: put.mock.calls.at(-1)?.[0] };
}
// Otherwise spyOn would hand back the same spy with its old calls, and `put` could come from an
// earlier test.
afterEach(() => jest.restoreAllMocks());

test('a granted file goes to the signed address, and each percent is told once', async () => {
  // Of 25 bytes, 1 and 1.1 both come to 4 percent, so the second isn't told; 22 makes 88.
  const { outcome, percents, put } = await upload({ status: 200, body: '{"result":1}' }, [1, 1.1, 22, 25]);
  expect([outcome, percents]).toEqual(['done', [4, 88, 100]]);
  expect(put).toMatchObject({ headers: { 'Content-Type': '', 'x-oss-callback': expect.any(String) } });
});

// Status 200 isn't enough: the body must be readable and carry result 1.
test.each<[string, Stored, string]>([
  ['not stored', { status: 200, body: '{"result":0}' }, 'notRecorded'],
  ['a page in place of an answer', { status: 200, body: '<html>' }, 'storeIsSilent'],
  ['refused by the store', { status: 403, body: '' }, 'storeRefuses'],
  ['broken off', new Error('gone'), 'storeIsSilent'],
])('%s', async (_case, stored, outcome) => {
  expect((await upload(stored)).outcome).toBe(outcome);
});

test.each([
  ['no answer', { how: 'minus' as const }, 'noAnswer'],
  ['no permission', { how: { result: 20 } }, 'notGranted'],
  ['a permission without an address', { how: { result: 1, data: {} } }, 'noAddress'],
])('%s for the file: nothing is sent', async (_case, fault, outcome) => {
  // The store would accept the file, so the outcome can only come from the permission. The path
  // ends in the target's kind; change them together.
  const done = await upload({ status: 200, body: '{"result":1}' }, [], ({ cloud }) =>
    cloud.fail({ path: '/upload/token/user/profile', ...fault }),
  );
  expect([done.outcome, done.put]).toEqual([outcome, undefined]);
});
