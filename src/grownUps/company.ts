import { OFFLINE } from '../api/ask';
import { logCompany } from '../api/messages';
import type { YesNo } from '../api/records';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { askPerson } from '../app/talk';
import { commonTexts } from '../app/texts/common';

/** Has the cloud note whether a parent watches along. Without a network the child can only wait for one. */
export async function noteCompany(app: App, isJoin: YesNo): Promise<void> {
  const { result } = await whileBusy(app, logCompany(app, isJoin));
  if (result !== OFFLINE) return;
  await askPerson(app, commonTexts, 'noConnection', ['retry']);
  await noteCompany(app, isJoin);
}
