import { ask, type Caller, identity, merchantIdOf, type Reply } from './ask';
import { rowsWith } from './reading';
import type { CoinHistoryRecord, Id, Rows } from './records';

/** What these members of the family have gained and spent. */
export const fetchCoinHistory = (
  app: Caller,
  members: Id[],
  offset: number,
  limit: number,
): Promise<Reply<Rows<CoinHistoryRecord>>> =>
  ask(app, 'user', '/coin/history', {
    ...identity(app),
    merchant_id: merchantIdOf(app.state.asyncStorage),
    lang: app.state.language,
    offset,
    limit,
    date_month: '',
    ...Object.fromEntries(members.map((id, place) => [`search_user[${place}]`, id])),
  }).then(rowsWith('create_user'));
