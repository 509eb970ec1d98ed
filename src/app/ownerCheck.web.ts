/*
 * Browser counterpart with the same signatures: the optional check lets everyone through, the
 * direct one refuses with an empty reason.
 */
import type * as onPhones from './ownerCheck';

/** No browser knows its device's owner. */
export const localAuthentication: typeof onPhones.localAuthentication = (_app, onPassed) => onPassed();
export const localAuthenticationDirect: typeof onPhones.localAuthenticationDirect = async (
  _app,
  _onPassed,
  onFailed,
) => onFailed('');
