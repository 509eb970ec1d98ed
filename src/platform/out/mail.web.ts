import { apps } from './apps';
import type { Mail, MailResult } from './mail.types';

/** Hands the mail to the program that the browser knows for it. */
export async function composeMail({ to, subject, body }: Mail): Promise<MailResult> {
  const address = `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  return (await apps.open(address)) ? undefined : 'error';
}
