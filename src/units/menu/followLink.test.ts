/*
 * Runs `followLink` against a family in a pretended cloud and checks what the family gets to see:
 * a menu of voices, a new screen or a message. `follow` sets up the app, decides how the cloud
 * answers and gathers the results, and `found` builds a successful answer. The first two tests go
 * on to choose a voice and look at the push; the last goes through the ways in which a link leads
 * nowhere.
 */
import type { Region } from '../../api/records';
import type { OpenDialog } from '../../app/dialogProps';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { familyInCloud } from '../../testing/appInCloud';
import { followLink } from './followLink';

/**
 * The app itself speaks 'zh' here whatever the lesson does, so a message in English or simplified
 * Chinese shows that the lesson's language was used.
 */
async function follow(link: string, reply: object | 'minus', [region, rsLanguage]: [Region, VoiceLanguage]) {
  const family = await familyInCloud();
  const push = jest.fn();
  family.app.put({ region, language: 'zh', navigator: { push } as never });
  family.cloud.fail({ path: '/main/get', how: reply as 'minus' });
  await followLink(family.app, link, { region, rsLanguage });
  const menu = family.app.state.dialogs[0] as OpenDialog<'VoiceLanguageMenu'> | undefined;
  return { ...family, push, menu, said: family.alerts[0]?.message };
}
/**
 * Each version's name carries its language, so a test can tell which version a title came from.
 */
const found = (type: string, ...written: string[]) => ({
  result: 1,
  data: { id: '12', type, name: '青蛙', lang: written.map((lang) => ({ lang, name: `${lang} name` })) },
});
const hongKong: [Region, VoiceLanguage] = ['hk', 'english'];

// The versions are written with 'english' first, yet the menu lists Cantonese first: the order
// comes from `followLink`. Choice 0 is therefore 'cantonese'.
test('a link opens another unit in the voice that the family chooses', async () => {
  const reply = found('news', 'english', 'zh');
  const { cloud, push, menu } = await follow('https://host/resource/ 12#?x=1', reply, hongKong);
  expect(cloud.seen.at(-1)?.fields.id).toBe('12');
  expect(menu?.props).toMatchObject({ title: 'zh name', labels: ['廣東話', 'ENGLISH'] });
  menu?.props.onChoose(0);
  const params = { resourceId: '12', resourceType: 'news', rsLanguage: 'cantonese', fullscreen: false };
  expect(push).toHaveBeenCalledWith('WayfindInfo', expect.objectContaining(params));
});

test('a pack of stories has a screen of its own, is called by its name, and opens for the oldest where nobody has a grade', async () => {
  const { push, menu } = await follow('x/storybook_package/12', found('storybook_package', 'zh'), hongKong);
  menu?.props.onChoose(0);
  const params = { sectionStr: 'zh name', gradeType: 'k3' };
  expect(push).toHaveBeenCalledWith('WayfindStorybook2', expect.objectContaining(params));
});

test.each<[string, string, object | 'minus', [Region, VoiceLanguage], string]>([
  ['an unknown kind', 'x/video/12', found('news', 'zh'), hongKong, 'does not support this resource type'],
  ['no link at all', '', found('news', 'zh'), hongKong, 'does not support this resource type'],
  ['an outage', 'x/resource/12', 'minus', hongKong, 'Fail to get response'],
  ['a refusal', 'x/resource/12', { result: 5 }, ['cn', 'putonghua'], '获取资料不成功'],
  [
    'no language of the region',
    'x/resource/12',
    found('news', 'zh'),
    ['cn', 'putonghua'],
    '没有合适您所属地区的课件语言',
  ],
])('%s is told in the language of the lesson', async (_what, link, reply, lesson, text) => {
  // Beside the message, nothing may have been pushed, no dialog may stand open, and the app must
  // have stopped refreshing.
  const { push, menu, said, app } = await follow(link, reply, lesson);
  expect(said).toContain(text);
  expect([push.mock.calls, menu, app.state.isRefreshing]).toEqual([[], undefined, false]);
});
