/*
 * Drives the account screen as a person would, by pressing buttons and typing, against a staged
 * app with its own cloud, alerts and navigation. Each test starts with `open`, or with `openThere`
 * for mainland China, which signs somebody in and loads the family before anything is pressed.
 * From then on tests change the cloud, the app state or a spied module, and check what the screen,
 * the alerts and the cloud's records say. Failures are arranged through `cloud.fail` before the
 * press that should meet them, and `signal` holds an answer back until the test calls `give`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { App } from '../app/App';
import { refreshFamily } from '../app/members/refreshFamily';
import { topDialog } from '../app/openDialogs';
import * as ownerCheck from '../app/ownerCheck';
import * as picker from '../app/picker';
import { storage } from '../platform/storage';
import { onStage } from '../testing/onStage';
import { signal } from '../testing/signal';
import { AccountList } from './AccountList';
import { AddChild } from './accountList/AddChild';
import { ChooseFace } from './accountList/ChooseFace';
import { EditMember } from './accountList/EditMember';
import { InviteRelative } from './accountList/InviteRelative';

/**
 * The keys must equal the names that `openDialog` is called with. A dialog whose name is not here
 * is not drawn, and a test that waits for its content fails.
 */
const dialogs = { AddChild, ChooseFace, EditMember, InviteRelative };
/** The screen with its own dialogs over it. */
class WithDialogs extends AccountList {
  /**
   * The dialog is drawn from the same app state that the screen uses, so opening and closing go
   * the real way. The id as key makes a dialog with another id mount afresh, with form state of
   * its own.
   */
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
// The spies on the owner check and the picker replace functions of shared modules, so they have to
// be undone before the next test.
afterEach(() => jest.restoreAllMocks());
/**
 * `getByRole` throws unless exactly one button fits, so a press also proves that the button is
 * there and is not there twice.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Signing in comes first, because the refresh loads the family of whoever is signed in. Awaiting
 * it inside `act` lets the rows reach the screen before the test looks.
 */
async function open(who: string) {
  const stage = onStage(WithDialogs);
  stage.signInAs(who);
  await act(() => refreshFamily(stage.app));
  return stage;
}

// A row holds who signs in, the name on the card, the texts that must be there and the texts that
// must not.
test.each([
  ['mum@plumgrove.test', 'Wing', ['CHAN', '55550101', 'Change Password'], ['Wing (K2)']],
  ['dad@plumgrove.test', 'Ming', ['dad@plumgrove.test'], ['Change Password']],
  ['mei', 'Mei (K2)', ['mei'], ['Change Password']],
  ['teacher@plumgrove.test', 'Suet', ['Change Password'], ['teacher@plumgrove.test']],
])('%s sees what is there to know and to do', async (who, name, there, missing) => {
  const { app } = await open(who);
  // The marker is set after sign-in and for the teacher alone; with it the card must no longer
  // show the address, which the last column checks.
  if (who.startsWith('teacher')) act(() => app.setState({ staffEmailMarker: 'teacher@' }));
  expect(screen.getByText(name)).toBeTruthy();
  for (const text of there) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

// The blanks around the name must go when it is saved. `$&` has a meaning in replacement strings,
// so it shows that the name is carried over literally.
test('a child’s new name and grade outlive an outage and a restart', async () => {
  const { cloud, alert, answer, personNamed } = await open('lok');
  press('Edit Info');
  fireEvent.changeText(screen.getByLabelText('Please enter full name'), ' Lok $& ');
  fireEvent.press(screen.getByRole('radio', { name: 'K1' }));
  // One failure, once: the first Save meets it and the Retry below gets through.
  cloud.fail({ path: '/user/update', how: 'minus', times: 1 });
  press('Save');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // After the failure the field still holds the text as typed, blanks included; trimming touches
  // what is sent, not what is written.
  expect(screen.getByDisplayValue(' Lok $& ')).toBeTruthy();
  await answer('Retry');
  expect(await screen.findByText('Lok $& (K1)')).toBeTruthy();
  expect(personNamed('lok')).toMatchObject({ firstName: 'Lok $&', grade: 'K1' });
  // The stored copy is what a restart would begin with, so the new name has to be in it too.
  expect(await storage.getItem('getUser')).toContain('Lok $&');
});

test('a new name leaves the grade that another device has given meanwhile', async () => {
  const { personNamed } = await open('lok');
  press('Edit Info');
  fireEvent.changeText(screen.getByLabelText('Please enter full name'), 'Little Lok');
  // The grade changes in the cloud while the form is open and knows the old one. Saving reads the
  // account again and lays only the changed name over it, so K3 stays.
  personNamed('lok').grade = 'K3';
  press('Save');
  expect(await screen.findByText('Little Lok (K3)')).toBeTruthy();
});

test('what was typed goes only when that is meant, and a school says the grade itself', async () => {
  const { answer } = await open('mei');
  press('Edit Info');
  // Two radios and no grades: the grade choice is drawn for the member type `child`, and this
  // pupil is of another.
  expect(screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel)).toEqual(['Boy', 'Girl']);
  fireEvent.changeText(screen.getByLabelText('Please enter full name'), 'Mimi');
  press('Close');
  // No leaves the form open with its text; the second Close asks again, and there Yes lets the
  // text go.
  await answer('No');
  expect(screen.getByDisplayValue('Mimi')).toBeTruthy();
  press('Close');
  await answer('Yes');
  expect(screen.queryByDisplayValue('Mimi')).toBeNull();
});

test('a name that is being saved needs no question when the form closes, and shows', async () => {
  const { cloud, alert } = await open('mei');
  press('Edit Info');
  fireEvent.changeText(screen.getByLabelText('Please enter full name'), 'Mimi');
  const { given, give } = signal();
  // The answer is held until `give`, so that the form can be closed and opened again while the
  // save is under way.
  cloud.fail({ path: '/user/update', how: 'late', until: given });
  press('Save');
  press('Close');
  // What is written equals what is being saved, so closing needs no question.
  expect(screen.queryByDisplayValue('Mimi')).toBeNull();
  // It is open again when the answer comes.
  press('Edit Info');
  give();
  expect(await screen.findByText('Mimi (K2)')).toBeTruthy();
  // The save belongs to the form that was closed. Its success must not close the one opened since.
  expect(screen.getByText('Save')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

test('there is room for five, with or without a school', async () => {
  const { app, navigation, alert } = await open('mum@plumgrove.test');
  // The route of the latest navigation, or undefined as long as there was none, which lets
  // `waitFor` try again.
  const opened = () => navigation.navigate.mock.lastCall?.[0];
  press('Add Child');
  press('Without a school account');
  await waitFor(() => expect(opened()).toBe('RegNavigator'));
  press('Add Child');
  press('Add School Account');
  await waitFor(() => expect(opened()).toBe('BindNavigator'));

  // Forgets the two navigations above, so that the last check speaks of the third press alone.
  navigation.navigate.mockClear();
  const { family = [] } = app.state.asyncStorage;
  // A copy of the first row makes the family one longer in the app's state, which is enough to
  // reach the limit. The cloud is not changed.
  act(() => app.setState({ asyncStorage: { ...app.state.asyncStorage, family: [...family, family[0]] } }));
  press('Add Child');
  expect(alert.mock.lastCall?.[1]).toContain('reached the limit');
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('nobody gets further than the device’s owner lets them', async () => {
  const { navigation, alert, cloud } = await open('mum@plumgrove.test');
  // The owner check refuses at once, without any system prompt. Both presses must end in its
  // message.
  jest
    .spyOn(ownerCheck, 'localAuthentication')
    .mockImplementation((_app, _passed, failed) => failed('Not you.'));
  // Opening the screen has sent requests of its own. The list is emptied in place, so whatever it
  // holds at the end came from the presses.
  cloud.seen.length = 0;
  press('Mei');
  press('Change Password');
  expect(alert.mock.calls.map(([, message]) => message)).toEqual(['Not you.', 'Not you.']);
  expect([navigation.navigate.mock.calls, cloud.seen]).toEqual([[], []]);
});

describe('in mainland China', () => {
  // The region is set after the family has loaded. It turns on the invitations, the daily time
  // below children and the people who have not come yet.
  const openThere = async (who: string) => {
    const stage = await open(who);
    act(() => stage.app.setState({ region: 'cn' }));
    return stage;
  };
  // Fills in the form and sends it without waiting for an answer; what follows is for the test to
  // await.
  const invite = async (kinship: string, address: string) => {
    press('Invite Other Member');
    fireEvent.press(screen.getByRole('radio', { name: kinship }));
    fireEvent.changeText(screen.getByLabelText('Please enter Email or Mobile Number'), address);
    press('Send Invitation');
  };

  // The answer to the invitation is held and then lost, once. Meanwhile the form is closed, opened
  // again and partly filled with `139`, which the late outcome must leave alone.
  test('the owner invites the father, who shows until he has come; a lost answer invites him once', async () => {
    const { cloud, alert, personNamed } = await openThere('lin@plumgrove.test');
    const { given, give } = signal();
    cloud.fail({ path: '/family/add_member', how: 'lost', until: given, times: 1 });
    await invite('FATHER', '138 1111 2222');
    press('Close');
    await waitFor(() => expect(screen.queryByLabelText('Please enter Email or Mobile Number')).toBeNull());
    press('Invite Other Member');
    fireEvent.changeText(await screen.findByLabelText('Please enter Email or Mobile Number'), '139');
    give();
    // The number was typed as `138 1111 2222` and is named without its blanks.
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toContain('“13811112222” is invited'));
    expect(screen.getByDisplayValue('139')).toBeTruthy();
    press('Close');
    expect(await screen.findByText('Not here yet')).toBeTruthy();
    expect(screen.getByText('FATHER')).toBeTruthy();
    // Somebody who is only invited is shown by kinship, but not as a button, as there is nobody to
    // swap to yet.
    expect(screen.queryByRole('button', { name: 'FATHER' })).toBeNull();
    expect(personNamed('13811112222')).toMatchObject({ relation: 1, sex: 'M', membership: 'INVITED' });
  });

  test('a father says what he is to the children', async () => {
    const { personNamed } = await openThere('lin@plumgrove.test');
    press('Edit Info');
    // One choice sets both relation and sex. The first name was not touched and must come through
    // the save as it was.
    fireEvent.press(screen.getByRole('radio', { name: 'PATERNAL GRANDFATHER' }));
    press('Save');
    await waitFor(() =>
      expect(personNamed('lin@plumgrove.test')).toMatchObject({ relation: 5, sex: 'M', firstName: 'Yue' }),
    );
  });

  test('what can be no address is not sent, and only the owner invites', async () => {
    const { app, cloud, alert } = await openThere('lin@plumgrove.test');
    cloud.seen.length = 0;
    // Nothing stands before the @, and the second try has seven digits. Both are refused in the
    // form, so no invitation goes out.
    await invite('FATHER', '@plumgrove.test');
    expect(await screen.findByText('Invalid Email Address')).toBeTruthy();
    press('Close');
    await invite('FATHER', '138 1111');
    expect(await screen.findByText('Invalid Phone Number')).toBeTruthy();
    press('Close');
    const { family = [] } = app.state.asyncStorage;
    // With another owner in each row, the signed-in person no longer counts as owner and is asked
    // to swap instead of getting the form.
    const ofAnother = family.map((member) => ({ ...member, owner: '1' }));
    act(() => app.setState({ asyncStorage: { ...app.state.asyncStorage, family: ofAnother } }));
    press('Invite Other Member');
    expect(alert.mock.lastCall?.[1]).toBe('Please swap to Family Admin identity.');
    expect(cloud.seen.map(({ path }) => path)).not.toContain('/family/add_member');
  });

  test('a parent limits a child’s day, and the child sees it', async () => {
    const { app, cloud, alert, answer, signInAs } = await openThere('13800000001');
    // Lets the press go straight to the picker, past the parental question.
    app.put({ skipParentalIdentification: true });
    // The picker is kept from opening; the test reads the options it was given and calls
    // `onChoose` itself.
    const openPicker = jest.spyOn(picker, 'openPicker').mockImplementation(() => undefined);
    press('Daily Time Limit is set to 20 mins');
    const { labels, selected, onChoose } = openPicker.mock.calls[0][1];
    // Labels run from 0 to 60 minutes, which makes 61, and the index of a label is its number of
    // minutes.
    expect([labels.length, labels[0], labels[selected]]).toEqual([61, 'No limit', '20 mins']);
    cloud.fail({ path: '/time/add', how: 'minus', times: 2 });
    act(() => onChoose(30));
    // A second choice while the first is still under way. After the failures, Retry must bring the
    // later one, 45, and not 30.
    act(() => onChoose(45));
    await waitFor(() => expect(alert).toHaveBeenCalled());
    await answer('Retry');
    expect(await screen.findByRole('button', { name: 'Daily Time Limit is set to 45 mins' })).toBeTruthy();

    // The same app, now signed in as the child: the limit can be read, but the button that changes
    // it is for parents.
    signInAs('lele');
    await act(() => refreshFamily(app));
    expect(screen.getByLabelText('Time Setting: 45 mins')).toBeTruthy();
    expect(screen.queryByRole('button', { name: /Daily Time Limit/ })).toBeNull();
  });
});
