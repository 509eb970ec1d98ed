import type { World } from '../../cloud';
import { everyScreen } from './everyScreen';

type Text = World['lessons'][number]['title'];
const longer = ({ zh, cn, english }: Text): Text => ({
  zh: `${zh}，和所有值得知道的事情`,
  cn: `${cn}，和所有值得知道的事情`,
  english: `${english}, and everything else that is worth knowing`,
});

/** Everybody and everything has a long name and no picture. */
function wear({ people, resources, courses, works, lessons, messages }: World): void {
  for (const person of people)
    Object.assign(person, { firstName: `${person.firstName} Alexandra Josephine`, picture: undefined });
  for (const one of [...resources.values(), ...courses.values()])
    Object.assign(one, { name: longer(one.name), picture: undefined });
  for (const work of works) Object.assign(work, { course: longer(work.course), cover: '' });
  for (const one of [...lessons, ...messages]) one.title = longer(one.title);
}

everyScreen({
  os: 'android',
  windows: [
    ['phone320', 'across'],
    ['phone320', 'upright'],
  ],
  prepare: wear,
});
