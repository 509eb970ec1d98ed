/*
 * Tests the guide, worksheet and resource screens on a stage with a prepared reply: which
 * worksheets a reader gets, which file of a guide opens, and which resources show up. Opening
 * documents is mocked, so the address passed on can be compared.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Region } from '../../api/records';
import type { ScreenClass } from '../../app/Screen';
import { openDocument } from '../../media/openDocument';
import { onStage } from '../../testing/onStage';
import { WayfindGuide } from '../WayfindGuide';
import { WayfindResource } from '../WayfindResource';
import { WayfindWorksheet } from '../WayfindWorksheet';

jest.mock('../../media/openDocument', () => ({ openDocument: jest.fn() }));

const open = (Screen: ScreenClass, data: object[], params: object = {}) =>
  onStage(
    Screen,
    {
      region: 'hk',
      rsLanguage: 'english',
      sectionStr: 'Guide for Parents & Teachers',
      userAccType: 'staff',
      gradeType: 'k2',
      ...params,
    },
    {},
    ({ cloud }) => cloud.fail({ path: '', how: { result: 1, data } }),
  );

const grades = ['K1', 'K2', 'K3', null].map((grade_type) => ({
  type: 'PDF格式',
  grade_type,
  file: 'https://x/a.pdf',
}));
// The pupil is in K2 and gets that sheet alone. In Malaysia the records' K1, K2 and K3 are
// expected to read N2, K1 and K2. The sheet without a grade adds nothing to these lists.
test.each<[string, Region, string, string[]]>([
  ['a pupil', 'hk', 'student', ['K2']],
  ['a parent', 'hk', 'staff', ['K1', 'K2', 'K3']],
  ['a parent in Malaysia', 'my', 'staff', ['N2', 'K1', 'K2']],
])('worksheets for %s', async (_who, region, userAccType, labels) => {
  open(WayfindWorksheet, grades, { region, userAccType });
  await screen.findByText(labels[0]);
  expect(screen.getAllByText(/^[NK]\d$/).map(({ props }) => props.children)).toEqual(labels);
});

test.each<[Region, string, string]>([
  ['hk', 'cantonese', 'zh'],
  ['hk', 'putonghua', 'own'],
  ['cn', 'putonghua', 'cn'],
  ['cn', 'english', 'english'],
])('in %s a guide in %s opens its %s file', async (region, rsLanguage, file) => {
  // Each file is named after its code in small letters, so the opened address tells which entry
  // was chosen; "own" is the paper's own file, expected where no entry fits.
  const lang = ['zh', 'CN', 'english'].map((code) => ({ lang: code, file: code.toLowerCase() }));
  const { app } = open(WayfindGuide, [{ type: 'pdf', file: 'own', lang }], { region, rsLanguage });
  fireEvent.press(await screen.findByLabelText('Guide for Parents & Teachers'));
  expect(openDocument).toHaveBeenLastCalledWith(app, file);
});

test('resources that nobody knows have neither a tab nor a page', async () => {
  open(WayfindResource, [{ type: 'poster' }, { type: 'document', name: 'Frog book' }, { type: 'url' }]);
  await waitFor(() => expect(screen.getAllByRole('tab')).toHaveLength(2));
});
