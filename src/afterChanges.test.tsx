/*
 * Checks that a change shows on the screen although the request that would fetch the new state
 * fails. Each entry of `deeds` names a person, a screen, the request that makes the change and the
 * one that is lost after it; a single test body runs them all. That body makes the fetch fail only
 * when the change reaches the cloud, so what the screen loads at first still arrives. The last
 * test follows a star rating whose answer is late while the article is closed and opened again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Component, type ComponentType } from 'react';
import type { Fault } from '../cloud';
import { AccountList } from './account/AccountList';
import { EditMember } from './account/accountList/EditMember';
import { InviteRelative } from './account/accountList/InviteRelative';
import type { App } from './app/App';
import { refreshFamily } from './app/members/refreshFamily';
import { topDialog } from './app/openDialogs';
import * as pickers from './app/picker';
import type { ScreenClass, ScreenProps } from './app/Screen';
import { MessageCenter } from './community/MessageCenter';
import { Showone } from './community/Showone';
import { ArticleContent } from './parents/ArticleContent';
import { Bookmark } from './parents/Bookmark';
import { onStage } from './testing/onStage';
import { signal } from './testing/signal';

// Nobody looks at what the lists draw ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
afterEach(jest.restoreAllMocks);

type Stage = ReturnType<typeof onStage>;
/**
 * Waits until the element is there and presses the first match, so a name that fits several
 * presses the topmost. The asynchronous `act` lets the work that the press starts settle before
 * the test goes on.
 */
const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) => {
  const [found] = await screen.findAllByRole(role, { name });
  await act(async () => void fireEvent.press(found));
};
const write = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * By the name under which a dialog is opened. A deed that opens another form needs it here, or
 * nothing is drawn over the list.
 */
const forms: Partial<Record<string, unknown>> = { EditMember, InviteRelative };
/** The family with the form over it. */
class Family extends AccountList {
  render() {
    // Only the topmost dialog is drawn, with the props it was opened with.
    const dialog = topDialog(this.app);
    const Form = forms[dialog?.name ?? ''] as ComponentType<{ app: App }>;
    return (
      <>
        {super.render()}
        {Form && <Form app={this.app} {...dialog?.props} />}
      </>
    );
  }
}
const work = { work: { ur_id: '903', name: 'Chloe', is_comment: 'Y' } };
const book = { menuId: '10', resourceId: '1101', resourceTitle: 'Ten minutes and a book' };

interface Deed {
  who: string;
  Screen: ScreenClass;
  params?: object;
  /** What the cloud is asked to do, and what is fetched then. */
  asks: string;
  /**
   * A pattern serves where more than one request may bring the new state.
   */
  fetches: Fault['path'];
  change: (stage: Stage) => Promise<unknown>;
  /**
   * Throws as long as the change doesn't show. It is called again and again while the test waits,
   * so it must not alter anything.
   */
  shows: (stage: Stage) => unknown;
}
/**
 * Gives back a function, because the screen has to be searched when the test checks and not when
 * the table is built.
 */
const isGone = (text: string) => () => expect(screen.queryByText(text)).toBeNull();
const deeds: Record<string, Deed> = {
  'a comment on a work': {
    who: 'mum@plumgrove.test',
    Screen: Showone,
    params: work,
    asks: '/user_record_highlight_comment/add',
    fetches: '/user_record_highlight_comment/get_list',
    // Waiting for `No Comment` makes sure that the first list has arrived before the comment is
    // written.
    change: async () => {
      await screen.findByText('No Comment');
      await press('button', 'Add Comment');
      await write('Add Comment', 'Lovely!');
      await press('button', 'Post');
    },
    shows: () => screen.getByText('Lovely!'),
  },
  'a comment on an article': {
    who: 'dad@plumgrove.test',
    Screen: ArticleContent,
    params: book,
    asks: '/user_comment/add',
    fetches: /user_comment.get_list|get_display$/,
    // `Load More` stands for comments that have loaded. The pattern above ends with `get_display`,
    // so it doesn't touch `/main/get_display_list`.
    change: async ({ answer }) => {
      await screen.findByText('Load More');
      await write('What is your opinion about this article?', 'Good night!');
      await press('button', 'Submit Comment');
      await answer('Yes');
    },
    shows: () => screen.getByText('Good night!'),
  },
  'a deleted message': {
    who: 'mum@plumgrove.test',
    Screen: MessageCenter,
    asks: '/device/archive',
    fetches: '/device/get_list',
    change: async ({ answer }) => {
      await press('button', /^Delete Message: My task/);
      await answer('Yes');
    },
    shows: isGone('My task: draw a frog'),
  },
  'a message that was read': {
    who: 'mum@plumgrove.test',
    Screen: MessageCenter,
    asks: '/device/update_read',
    fetches: '/device/get_list',
    change: () => press('button', 'Story time today'),
    // The badge is read from the app's state, for the message itself stays in the list.
    shows: ({ app }) => expect(app.state.messageBadge).toBe(2),
  },
  'a bookmark that was let go': {
    who: 'mei',
    Screen: Bookmark,
    asks: '/user_favourite/delete',
    fetches: '/user_favourite/get_list',
    change: () => press('checkbox', /Pitter-Patter Rain/),
    shows: () => expect(screen.queryByRole('checkbox', { name: /Pitter-Patter Rain/ })).toBeNull(),
  },
  'a new name': {
    who: 'mei',
    Screen: Family,
    asks: '/user/update',
    fetches: '/user/get',
    change: async () => {
      await press('button', 'Edit Info');
      await write('Please enter full name', 'Mimi');
      await press('button', 'Save');
    },
    shows: () => screen.getByText('Mimi (K2)'),
  },
  'somebody who is invited': {
    who: 'lin@plumgrove.test',
    Screen: Family,
    asks: '/family/add_member',
    fetches: '/user/get',
    change: async () => {
      await press('button', 'Invite Other Member');
      await press('radio', 'FATHER');
      await write('Please enter Email or Mobile Number', '138 1111 2222');
      await press('button', 'Send Invitation');
    },
    shows: () => screen.getByText('Not here yet'),
  },
  'a daily limit': {
    who: '13800000001',
    Screen: Family,
    asks: '/time/add',
    fetches: '/user/get',
    change: async ({ app }) => {
      app.put({ skipParentalIdentification: true });
      // The picker is replaced, so nothing opens. The test takes `onChoose` from the options of
      // the first call and chooses 45 minutes itself.
      const openPicker = jest.spyOn(pickers, 'openPicker').mockImplementation(() => undefined);
      await press('button', 'Daily Time Limit is set to 20 mins');
      act(() => openPicker.mock.calls[0][1].onChoose(45));
    },
    shows: () => screen.getByRole('button', { name: 'Daily Time Limit is set to 45 mins' }),
  },
};
test.each(Object.entries(deeds))('%s shows, although what is fetched then gets lost', async (_what, deed) => {
  const { who, Screen, params, asks, fetches, change, shows } = deed;
  const stage = onStage(Screen, params, {}, ({ signInAs }) => signInAs(who));
  const { app, cloud, alert } = stage;
  // `Family` shows members that must have been fetched before; this happens while `/user/get`
  // still answers.
  if (Screen === Family) await act(() => refreshFamily(app));
  if (/^(lin|138)/.test(who)) act(() => app.setState({ region: 'cn' }));
  // Bound to the array before `push` is replaced, so that the visits are still recorded.
  const note = cloud.seen.push.bind(cloud.seen);
  cloud.seen.push = (visit) => {
    // Set at the moment when the change arrives. Set any earlier, it could hit the screen's first
    // fetch of the same path.
    if (visit.path.endsWith(asks)) cloud.fail({ path: fetches, how: 'minus' });
    return note(visit);
  };
  await change(stage);
  await waitFor(() => {
    const done = cloud.seen.findIndex(({ path }) => path.endsWith(asks));
    // Something must have been asked after the change: if that is visit 4, the slice starts at 5.
    // Without this the check could pass before the screen has tried to fetch anew.
    expect(cloud.seen.slice(done + 1)).not.toEqual([]);
    shows(stage);
  });
  // The second argument of an alert is its message. Questions that were answered with `Yes` may be
  // among them, but no report of a failure.
  expect(alert.mock.calls.map(([, message]) => message).join()).not.toMatch(/Timeout|Fail/);
});

/** An article that can be left and opened again. */
class Visits extends Component<ScreenProps, { visit: number }> {
  /**
   * A new number is a new `key`, so React drops the old `ArticleContent` with its state and mounts
   * another.
   */
  state = { visit: 1 };
  render() {
    return <ArticleContent key={this.state.visit} {...this.props} />;
  }
}
test('stars on their way show in an article that is opened again, and stay', async () => {
  const { cloud, answer, opened } = onStage(Visits, book, {}, ({ signInAs }) =>
    signInAs('dad@plumgrove.test'),
  );
  const shows = (checked: boolean, disabled: boolean) =>
    waitFor(() =>
      expect(screen.getByRole('radio', { name: 'Rate 4' }).props.accessibilityState).toEqual({
        checked,
        disabled,
      }),
    );
  const { given, give } = signal();
  // The answer to the rating is held back until `give()` is called.
  cloud.fail({ path: '/main/add_record', how: 'late', until: given });
  await shows(false, false);
  await press('radio', 'Rate 4');
  await answer('Yes');
  act(() => (opened.current as Visits).setState({ visit: 2 }));
  // Right after the change of key the article is still loading; that the stars are gone proves
  // that it really started afresh.
  expect(screen.queryByRole('radio', { name: 'Rate 4' })).toBeNull();
  // Checked while the rating is still on its way, but not yet disabled.
  await shows(true, false);
  // From here the article can't be fetched again, so the star has to stay without the cloud's
  // word.
  cloud.fail({ path: '/main/get_display', how: 'minus' });
  give();
  // Once the answer is there the rating is final, and the star can't be pressed any more.
  await shows(true, true);
});
