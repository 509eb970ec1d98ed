/*
 * Chooses the words and the ways out when a task could not be fetched, then leaves the telling to
 * tellTrouble. A reply that is for schools only gets its own sentence with the resource's title;
 * other refusals get the busy text.
 */
import { isOutage, type Reply } from '../../api/ask';
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { tellTrouble } from '../../app/talk';
import { type Lesson, lessonLanguage } from '../../courses/voices';
import { isForSchoolOnly } from '../../links/contentLinks';
import { linkText } from '../../links/say';
import { homeworkTexts } from './texts';

interface Wish extends Lesson {
  resourceTitle?: string;
  retry: () => void;
  leave: () => void;
}
/** What a teacher has put together didn't come: it can be asked for again, where that may help, or left. */
export function tellNoTask(app: App, reply: Reply, { region, rsLanguage, ...wish }: Wish): void {
  const language = lessonLanguage(region, rsLanguage);
  const resourceName = wish.resourceTitle ?? '';
  const text = isForSchoolOnly(reply)
    ? linkText(app, 'noSchoolPermission', { resourceName })
    : textOf(homeworkTexts, language, 'busy');
  // Retry is offered for an outage alone; leaving is handed over in every case.
  void tellTrouble(app, reply, {
    retry: isOutage(reply) ? wish.retry : undefined,
    onGiveUp: wish.leave,
    refusal: { text },
    texts: homeworkTexts,
    language,
  });
}
