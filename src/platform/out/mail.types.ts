export interface Mail {
  to: string;
  subject: string;
  body: string;
}
/** What became of a mail that the user was given to send; nothing where the device doesn't tell. */
export type MailResult = 'sent' | 'saved' | 'cancelled' | 'error' | undefined;
