import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { App } from '../app/App';
import { refreshFamily } from '../app/members/refreshFamily';
import { topDialog } from '../app/openDialogs';
import * as ownerCheck from '../app/ownerCheck';
import { storage } from '../platform/storage';
import { onStage } from '../testing/onStage';
import { AccountList } from './AccountList';
import { AddChild } from './accountList/AddChild';
import { ChooseFace } from './accountList/ChooseFace';
import { EditMember } from './accountList/EditMember';

const dialogs = { AddChild, ChooseFace, EditMember };
/** The screen with its own dialogs over it. */
class WithDialogs extends AccountList {
  render() {
    const dialog = topDialog(this.app);
    const Dialog = dialog && (dialogs[dialog.name as keyof typeof dialogs] as ComponentType<{ app: App }>);
    return (
      <>
        {super.render()}
        {Dialog && <Dialog key={dialog.id} app={this.app} {...dialog.props} />}
      </>
    );
  }
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function open(who: string) {
  const stage = onStage(WithDialogs);
  stage.signInAs(who);
  await act(() => refreshFamily(stage.app));
  return stage;
}

test.each([
  ['mum@plumgrove.test', 'Wing', ['55550101', 'Change Password'], ['Wing (K2)']],
  ['dad@plumgrove.test', 'Ming', ['dad@plumgrove.test'], ['Change Password']],
  ['mei', 'Mei (K2)', ['mei'], ['Change Password']],
  ['teacher@plumgrove.test', 'Suet', ['Change Password'], ['teacher@plumgrove.test']],
])('%s sees what is there to know and to do', async (who, name, there, missing) => {
  const { app } = await open(who);
  if (who.startsWith('teacher')) act(() => app.setState({ staffEmailMarker: 'teacher@' }));
  expect(screen.getByText(name)).toBeTruthy();
  for (const text of there) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('a child’s new name and grade outlive an outage and a restart', async () => {
  const { cloud, alert, answer, personNamed } = await open('lok');
  press('Edit Info');
  fireEvent.changeText(screen.getByLabelText('Please enter the name'), ' Lok $& ');
  fireEvent.press(screen.getByRole('radio', { name: 'K1' }));
  cloud.fail({ path: '/user/update', how: 'minus', times: 1 });
  press('Save');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(screen.getByDisplayValue(' Lok $& ')).toBeTruthy();
  await answer('Retry');
  expect(await screen.findByText('Lok $& (K1)')).toBeTruthy();
  expect(personNamed('lok')).toMatchObject({ firstName: 'Lok $&', grade: 'K1' });
  expect(await storage.getItem('getUser')).toContain('Lok $&');
});

test('what was typed goes only when that is meant, and a school says the grade itself', async () => {
  const { answer } = await open('mei');
  press('Edit Info');
  expect(screen.queryByRole('radio')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Please enter the name'), 'Mimi');
  press('Close');
  await answer('No');
  expect(screen.getByDisplayValue('Mimi')).toBeTruthy();
  press('Close');
  await answer('Yes');
  expect(screen.queryByDisplayValue('Mimi')).toBeNull();
});

test('there is room for five, with or without a school; mainland China has school accounts only', async () => {
  const { app, navigation, alert } = await open('mum@plumgrove.test');
  const opened = () => navigation.navigate.mock.lastCall?.[0];
  press('Add Child');
  press('Without a school account');
  await waitFor(() => expect(opened()).toBe('RegNavigator'));
  press('Add Child');
  press('With a school account');
  await waitFor(() => expect(opened()).toBe('BindNavigator'));

  navigation.navigate.mockClear();
  act(() => app.setState({ region: 'cn' }));
  press('Add Child');
  await waitFor(() => expect(opened()).toBe('BindNavigator'));

  navigation.navigate.mockClear();
  const { family = [] } = app.state.asyncStorage;
  act(() => app.setState({ asyncStorage: { ...app.state.asyncStorage, family: [...family, family[0]] } }));
  press('Add Child');
  expect(alert.mock.lastCall?.[1]).toContain('reached the limit');
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('nobody gets further than the device’s owner lets them', async () => {
  const { navigation, alert, cloud } = await open('mum@plumgrove.test');
  jest
    .spyOn(ownerCheck, 'localAuthentication')
    .mockImplementation((_app, _passed, failed) => failed('Not you.'));
  cloud.seen.length = 0;
  press('Mei');
  press('Change Password');
  expect(alert.mock.calls.map(([, message]) => message)).toEqual(['Not you.', 'Not you.']);
  expect([navigation.navigate.mock.calls, cloud.seen]).toEqual([[], []]);
});
