/*
 * Checks that each part of a teacher's marks shows when it is given and stays away when it isn't.
 * One record has everything, the other only a voice message.
 */
import { act, screen } from '@testing-library/react-native';
import type { TeacherCommentRecord } from '../api/submissions';
import { onStage } from '../testing/onStage';
import { WayfindProjectResult } from './WayfindProjectResult';

const marks: TeacherCommentRecord = {
  comment: 'Every single scale is beautiful!',
  comment_voice: 'https://host/voice.mp3',
  comment_file: 'https://host/fish.docx',
  reward: 'Little artist',
  rank: '1',
  highlight: 'Y',
  last_update_time: '2026-12-31 16:10:00',
};
const open = (comment: TeacherCommentRecord, file = 'https://host/fish.jpg') => {
  const stage = onStage(WayfindProjectResult, {
    region: 'hk',
    rsLanguage: 'english',
    navBarTitle: "Teacher's Comment",
    userRecordData: { id: 1, file, comment: [comment] },
  });
  // No real layout happens in a test, so every onLayout is called by hand with this size. Without
  // it the width stays 0 and the handed-in work isn't drawn.
  const layout = { width: 390, height: 330 };
  for (const view of screen.root.findAll(
    ({ props }: { props: { onLayout?: unknown } }) => typeof props.onLayout === 'function',
  ))
    act(() => view.props.onLayout({ nativeEvent: { layout } }));
  return stage;
};
/**
 * Four answers in a fixed order: reward, voice message, appended file, showcase.
 */
const seen = () =>
  ['Little artist', /^Teacher's .?Voice Message:$/, "Teacher's Appended File:", 'Selected to Showcase'].map(
    (text) => screen.queryByText(text) !== null,
  );

test('all that the teacher gives and says is there, and nothing else', () => {
  open(marks);
  expect(screen.getByText(`Marking Time: ${marks.last_update_time}`)).toBeTruthy();
  expect(screen.getByText(`${marks.comment}`)).toBeTruthy();
  expect(seen()).toEqual([true, true, true, true]);
  screen.unmount();
  // An empty reward and a highlight of 'N' must hide their parts just as the missing file does.
  open({ comment_voice: marks.comment_voice, reward: '', highlight: 'N' });
  expect(seen()).toEqual([false, true, false, false]);
});
