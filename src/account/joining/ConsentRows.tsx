/*
 * Turns consent keys into checkbox rows, each with a link to its page. In the region 'cn' only
 * agree1 is left, whichever rows are passed. No state is kept here: a tap hands the caller a copy
 * of the consents with one flipped.
 */
import type { App } from '../../app/App';
import type { NavigationHandle, ParamsOf } from '../../app/navigation';
import { say } from '../../app/talk';
import { ConsentRow } from './ConsentRow';
import type { Consents } from './consents';
import { joinTexts } from './texts';

/**
 * Keyed by all consents, so a new one doesn't compile until it has a page.
 */
const PAGES: Record<keyof Consents, ParamsOf<'UserAgreement2'>['node']> = {
  agree1: 'termsconditions',
  agree2: 'ht_termsconditions',
  agree3: 'message',
};

interface ConsentRowsProps {
  app: App;
  navigation: NavigationHandle;
  rows: readonly (keyof Consents)[];
  consents: Consents;
  onChange: (consents: Consents) => void;
}
/** What a parent agrees to, each with the page that says it. */
export const ConsentRows = ({ app, navigation, rows, consents, onChange }: ConsentRowsProps) =>
  rows
    .filter((row) => row === 'agree1' || app.state.region !== 'cn')
    .map((row) => (
      <ConsentRow
        key={row}
        text={say(app, joinTexts, row)}
        isOn={consents[row]}
        onToggle={() => onChange({ ...consents, [row]: !consents[row] })}
        link={say(app, joinTexts, `${row}Link`)}
        onRead={() => navigation.navigate('UserAgreement2', { node: PAGES[row] })}
      />
    ));
