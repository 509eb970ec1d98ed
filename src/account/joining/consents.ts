import type { App } from '../../app/App';
import { keepSettings } from '../../app/settingKeys';

/** To the terms of the maker, to those of the partner's magazine, and to news. */
export interface Consents {
  agree1: boolean;
  agree2: boolean;
  agree3: boolean;
}
/** In mainland China only the first is asked for. */
export const consentsAtFirst = ({ state }: App): Consents => {
  const isMainland = state.region === 'cn';
  return { agree1: false, agree2: isMainland, agree3: isMainland };
};
export const hasAgreed = ({ agree1, agree2 }: Consents): boolean => agree1 && agree2;

/** The app knows at once whether the terms are accepted; the device keeps a yes, or that the first was taken back. */
export function noteConsents(app: App, consents: Consents): void {
  const userAgreement = hasAgreed(consents);
  app.setState({ userAgreement });
  if (userAgreement || !consents.agree1) void keepSettings({ userAgreement });
}
