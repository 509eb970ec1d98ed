/*
 * Checks what the support mail tells about account and device, and that a number which can't be
 * dialled is copied instead. The mail's body is read back into label and value pairs, so the order
 * of its lines doesn't matter here.
 */
import * as clipboard from '../../platform/clipboard';
import { waysOut } from '../../platform/out/waysOut';
import { familyInCloud } from '../../testing/appInCloud';
import { callHotline, supportMailBody } from './contact';

/**
 * "Group ID: 1" becomes { 'Group ID': '1' }. A line without a colon and a space gives an empty
 * pair, which no check looks at.
 */
const fields = (body: string) =>
  Object.fromEntries(body.split('\n').map((line) => /^([^:]*): (.*)$/.exec(line)?.slice(1) ?? []));

test.each([
  ['mei', { 'Account Type': 'STUDENT', 'ZOA Account': 'mei', 'School Name': expect.stringMatching(/./) }],
  ['lok', { 'Account Type': 'STUDENT', Identifier: 'mum@plumgrove.test' }],
])('the mail says who %s is, and which family that is', async (name, known) => {
  const { app } = await familyInCloud(name);
  // Only the English labels end in the plain colon and space that `fields` looks for.
  app.put({ language: 'english' });
  const body = fields(supportMailBody(app));
  expect(body).toMatchObject({ 'Group ID': '1', 'Guardian ID': '101', 'Country/Region': 'HK' });
  expect(body).toMatchObject(known);
});

test('before a sign-in it names the device alone', async () => {
  const { app } = await familyInCloud();
  app.put({ language: 'english', region: 'my', asyncStorage: { familyToken: '' } });
  const body = fields(supportMailBody(app));
  expect(body).toMatchObject({ 'Country/Region': 'MY', 'App Version': app.state.version });
  expect(body).not.toHaveProperty('Account ID');
});

test('a tablet that can’t call copies the number', async () => {
  const { app } = await familyInCloud();
  const open = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  await callHotline(app);
  expect(copy).not.toHaveBeenCalled();
  // The spies keep their calls, so the case that copies has to come second.
  open.mockResolvedValue(false);
  await callHotline(app);
  expect(copy).toHaveBeenCalledWith(app.state.hotline.hk);
});
