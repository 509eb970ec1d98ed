import type { Os } from '../e2e/devices';
import { Phone } from './Phone';

/** A parent taps a letter of the school, written in an office; `hinder` comes between. */
async function openLetter(os: Os, hinder?: (phone: Phone) => void): Promise<Phone> {
  const phone = new Phone({ os, device: 'tablet', as: 'mei', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  const task = [...phone.cloud.world.resources.values()].find(({ name }) => name.english === 'Plant a seed');
  const params = { courseId: '501', resourceId: task?.id, resourceType: 'project', resourceTitle: 'Seed' };
  phone.app.open('WayfindNewProject', { ...params, region: 'hk', rsLanguage: 'english' });
  await phone.see('Documents: ');
  hinder?.(phone);
  await phone.tap(/A letter to the family/);
  return phone;
}

test('an iPhone draws it on a page of the app', async () => {
  const phone = await openLetter('ios');
  const pages = () => phone.views.inPlace.filter(({ view }) => view.kind === 'RNCWebView');
  await phone.pass(3000);
  expect(pages().map(({ view }) => view.props.newSource ?? view.props.source)).toContainEqual(
    expect.objectContaining({ uri: expect.stringMatching(/^file:.*\.docx$/) }),
  );
});

test('an Android phone hands it to another app under its name, once somebody has waited for it', async () => {
  const never = new Promise(() => {});
  const phone = await openLetter('android', ({ cloud }) =>
    cloud.fail({ path: '.docx', how: 'late', until: never, times: 1 }),
  );
  await phone.see('0%');
  await phone.tap('Close');
  await phone.tap(/A letter to the family/);
  const { data } = (await phone.opened('viewer')).wish;
  expect(data).toBe('content://plumgrove/cache/A%20letter%20to%20the%20family.docx');
  expect(phone.complaints).toEqual([]);
});
