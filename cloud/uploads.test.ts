/*
 * Follows uploads through the whole cloud: asking for an invitation, storing the file, and reading
 * it back from the record where it belongs. `handIn` does the first two steps for any account and
 * kind of upload. Each file contains the name of its own kind, so the text read later tells which
 * upload ended up in which field. Each test gets a fresh cloud, as uploads change its world.
 */
import { type Cloud, createCloud } from '.';
import { ask, memberOf, personNamed } from './testClient';

let cloud: Cloud;
beforeEach(() => {
  cloud = createCloud();
});

async function handIn(name: string, kind: string, ids: Record<string, string>): Promise<void> {
  const me = await memberOf(cloud, name);
  const about = {
    'meta[name]': `${kind.replace('/', '-')}.png`,
    'meta[size]': '3',
    'meta[type]': 'image/png',
  };
  const { data } = await ask(cloud, `/resource-service/upload/token/${kind}`, { ...me, ...about, ...ids });
  // The callback is part of the signature and has to go back unchanged. No content type is sent,
  // as the invitation was signed without one.
  const headers = { 'x-oss-callback': data['x-oss-callback'] };
  const stored = await cloud.handle({ method: 'PUT', url: data.sign_url, headers, body: Buffer.from(kind) });
  expect(stored.body).toBe('{"result":1}');
}

async function asked(path: string, fields: Record<string, string> = {}) {
  const me = await memberOf(cloud, 'yan');
  return (await ask(cloud, path, { ...me, ...fields })).data;
}
const textAt = async (url: string) => `${(await cloud.handle({ method: 'GET', url, headers: {} })).body}`;

test('homework, explorations and comments come back in the record that they belong to', async () => {
  const typed = (type: string) =>
    [...cloud.world.resources.values()].find((one) => one.type === type)?.id ?? '';
  // The same steps run for both kinds of record: homework has no section, an exploration names
  // one, and each is read by its own endpoint.
  for (const [kind, read, about] of [
    ['user_record', '/user_record/get_by_res_id', { res_id: typed('eval'), course_id: '170' }],
    [
      'trek_user_record',
      '/trek/get_user_record',
      { res_id: typed('trekway'), section: 'EXTEND', section_id: '1' },
    ],
  ] as const) {
    // Asks again each time, because the uploads in between change the record.
    const record = () => asked(`/resource-service${read}`, about);
    await handIn('yan', `${kind}/add`, about);
    const { id, file, comment } = await record();
    expect([await textAt(file), comment]).toEqual([`${kind}/add`, []]);

    const teacher = 'teacher@plumgrove.test';
    await handIn(teacher, 'user_record_comment/file', { ...about, ur_id: id });
    await handIn(teacher, 'user_record_comment/voice', { ...about, ur_id: id });
    // Both files are in the one comment: the second upload adds its part and leaves the first in
    // place.
    const [said] = (await record()).comment;
    expect([await textAt(said.comment_file), await textAt(said.comment_voice)]).toEqual([
      'user_record_comment/file',
      'user_record_comment/voice',
    ]);

    await handIn('yan', `${kind}/update`, { ...about, id });
    const changed = await record();
    // The update keeps the id but replaces the file, and the teacher's comment on the old file is
    // gone.
    expect([changed.id, await textAt(changed.file), changed.comment]).toEqual([id, `${kind}/update`, []]);
  }
});

test('what a mother hands in for school is her child’s: the teacher has it, and reminds only the others', async () => {
  const { world } = cloud;
  const mei = personNamed(cloud, 'mei').id;
  const isMade = (resource = '') =>
    world.submissions.some((one) => one.person === mei && one.resource === resource);
  const about = { res_id: '', course_id: '501' };
  // Picks a resource of the course for which the child has nothing yet, the last such one.
  // Otherwise the checks below could be met by an earlier submission.
  for (const { resource } of world.courses.get(about.course_id)?.rows ?? [])
    if (resource && !isMade(resource)) about.res_id = resource;
  await handIn('mum@plumgrove.test', 'user_record/add', about);

  const teacher = { ...(await memberOf(cloud, 'teacher@plumgrove.test')), merchant_id: 'orchard' };
  const ofClass = { ...teacher, ...about, class_id: 'k2a' };
  const { data } = await ask(cloud, '/resource-service/resource_log/get_user_report', ofClass);
  const { project_file } = data.find(({ name }: { name: string }) => name.includes('Mei'));
  // The file that the mother stored stands in the child's row of the class report.
  expect(await textAt(project_file)).toBe('user_record/add');
  await ask(cloud, '/resource-service/resource_log/send_notification', ofClass);
  // The child counts as having handed it in, so the reminder passes her by.
  expect(
    world.messages.some(({ person, about: its }) => person === mei && its?.resource === about.res_id),
  ).toBe(false);
  // Child and mother both find the record: result 1, where 2 would mean that nothing was handed
  // in.
  for (const name of ['mei', 'mum@plumgrove.test']) {
    const hers = { ...(await memberOf(cloud, name)), ...about };
    expect((await ask(cloud, '/resource-service/user_record/get_by_res_id', hers)).result).toBe(1);
  }
});
