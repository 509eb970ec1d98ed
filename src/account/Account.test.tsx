import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ScreenClass } from '../app/Screen';
import { pressButton, write } from '../testing/hands';
import { onStage } from '../testing/onStage';
import { Account } from './Account';

const NUMBER = '13811112222';

function open(params: object = {}) {
  const stage = onStage(Account as ScreenClass, params, {}, ({ app }) =>
    app.put({ region: 'cn', skipParentalIdentification: true }),
  );
  const { people } = stage.cloud.world;
  const familyOf = (name: string) =>
    people.filter(({ family }) => family === people.find(({ userName }) => userName === name)?.family);
  return { ...stage, familyOf };
}
async function register(kinship: string, entry: string, password = 'Plum1234') {
  fireEvent.press(screen.getByRole('radio', { name: kinship }));
  fireEvent.press(screen.getByRole('checkbox', { name: /accepted the terms/ }));
  await pressButton('Continue');
  await write(/^Name of parent/, 'An');
  await write(/^Email/, entry);
  await write(/^Set Your Own Password/, password);
  fireEvent.press(screen.getByRole('checkbox', { name: /^I am 18/ }));
  await pressButton('Continue');
}
async function enterCode() {
  fireEvent.changeText(await screen.findByLabelText('Enter Verification Code'), '123456');
  await pressButton('Continue');
}

test.each([
  [
    'MATERNAL GRANDFATHER',
    '138-1111-2222',
    { email: '', tel: NUMBER, relation: 'MATERNAL_GRANDFATHER', sex: 'M' },
  ],
  ['MOTHER', 'an@plumgrove.test', { email: 'an@plumgrove.test', tel: '', relation: 'MOTHER', sex: 'F' }],
])('%s registers with %s', async (kinship, entry, sent) => {
  const { cloud } = open();
  await register(kinship, entry);
  expect(await screen.findByText(new RegExp(sent.tel || sent.email))).toBeTruthy();
  const place = { region: 'cn', regionText: 'China Mainland', languageText: 'English' };
  expect(cloud.seen[0].fields).toMatchObject({ ...place, ...sent, first_name: 'An' });
});

test.each([
  ['@plumgrove.test', 'Invalid Email Address'],
  ['1381111', 'Invalid Phone Number'],
])('%s is not sent', async (entry, words) => {
  const { cloud } = open();
  await register('MOTHER', entry);
  expect(await screen.findByText(words)).toBeTruthy();
  expect(cloud.seen).toEqual([]);
});
test.each(['plum1234', 'Plum_1234'])('%s is no password here', async (password) => {
  const { cloud } = open();
  await register('MOTHER', NUMBER, password);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(cloud.seen).toEqual([]);
});

test('a grandfather who comes back before his code has counted is still the grandfather', async () => {
  const family = [{ permit_user: '7', relation_id: '3' }];
  open({ parentData: { id: 7, type: 'PARENT', first_name: 'An', family } });
  expect(screen.getByRole('radio', { name: 'MATERNAL GRANDFATHER', checked: true })).toBeTruthy();
});

test('a mother who brings no child gets one to try the app with, although the answer got lost', async () => {
  const { cloud, familyOf, begun } = open();
  await register('MOTHER', NUMBER);
  await enterCode();
  await screen.findByText('Open an exclusive account for your child');
  cloud.fail({ path: '/family/add_member', how: 'lost', times: 1 });
  await pressButton('Done');
  await pressButton('Kid of An');
  await waitFor(() => expect(begun()).toHaveLength(1));
  expect(familyOf(NUMBER)).toMatchObject([{ firstName: 'An' }, { firstName: 'Kid of An', grade: 'K3' }]);
});

test('a mother goes on without a child when the cloud refuses the one to try with', async () => {
  const { alert, cloud } = open();
  await register('MOTHER', NUMBER);
  await enterCode();
  await screen.findByText('Open an exclusive account for your child');
  cloud.fail({ path: '/family/add_member', how: { result: 106 } });
  await pressButton('Done');
  expect(await screen.findByText('Please select account and go to PLUMGROVE')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

test('a grandmother who was invited finds the family, and needs no child', async () => {
  const { cloud, familyOf } = open();
  await register('MATERNAL GRANDMOTHER', '13800000003');
  await enterCode();
  await pressButton('Done');
  expect(await screen.findByRole('button', { name: 'Lele' })).toBeTruthy();
  expect(familyOf('13800000001')).toHaveLength(5);
  expect(cloud.seen.map(({ path }) => path)).not.toContain('/family/add_member');
});
