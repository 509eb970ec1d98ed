/*
 * Runs the mail composer through `openSystemWindow` and turns its outcome into a `MailResult`; a
 * call that fails becomes 'error'.
 */
import { composeAsync, type MailComposerStatus } from 'expo-mail-composer';
import { openSystemWindow } from '../systemWindow';
import type { Mail, MailResult } from './mail.types';

const TELLING: readonly string[] = ['sent', 'saved', 'cancelled'];
/**
 * A status outside `TELLING`, such as 'undetermined', becomes undefined.
 */
const resultOf = (status: MailComposerStatus): MailResult =>
  TELLING.includes(status) ? (status as MailResult) : undefined;

/** Opens the device's own window for a new mail. */
export const composeMail = ({ to, subject, body }: Mail): Promise<MailResult> =>
  openSystemWindow('mail', () => composeAsync({ recipients: [to], subject, body, isHtml: false })).then(
    (told) => told && resultOf(told.status),
    () => 'error',
  );
