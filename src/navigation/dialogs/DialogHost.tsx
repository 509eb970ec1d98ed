import type { ComponentType } from 'react';
import type { App } from '../../app/App';
import type { DialogName, DialogProps } from '../../app/dialogProps';
import { topDialog } from '../../app/openDialogs';
import { Held } from '../../ui/Held';
import { later } from '../../ui/later';

const beyondHome = () => import('../beyondHome');
const questions = () => import('../../grownUps/questions');

/** Every dialog that belongs to no single screen. None is in the first download; some come before any home. */
export const dialogs = {
  ParentalGate: later(
    () => import('../../grownUps/locks/ParentalGate').then((file) => file.ParentalGate),
    Held,
  ),
  PasscodeSetup: later(() => beyondHome().then((file) => file.PasscodeSetup)),
  PlayTimeSetting: later(() => beyondHome().then((file) => file.PlayTimeSetting)),
  UpdatePrompt: later(() => import('../../start/UpdatePrompt').then((file) => file.UpdatePrompt)),
  Walkthrough: later(() => beyondHome().then((file) => file.Walkthrough)),
  TimerLocker: later(() => beyondHome().then((file) => file.TimerLocker), Held),
  PendingLink: later(() => import('../../links/PendingLink').then((file) => file.PendingLink)),
  UploadMethods: later(() => beyondHome().then((file) => file.UploadMethods)),
  Backgrounds: later(() => beyondHome().then((file) => file.Backgrounds)),
  Viewfinder: later(() => beyondHome().then((file) => file.Viewfinder)),
  Underway: later(() => beyondHome().then((file) => file.Underway)),
  HomeNews: later(() => beyondHome().then((file) => file.NewsDialog)),
  GrownUpNeeded: later(() => beyondHome().then((file) => file.GrownUpNeeded)),
  MemberCards: later(() => beyondHome().then((file) => file.MemberCards)),
  ParentAge: later(() => questions().then((file) => file.ParentAge), Held),
  ParentUnlocker: later(() => questions().then((file) => file.ParentUnlocker), Held),
  ParentTimer: later(() => beyondHome().then((file) => file.ParentTimer), Held),
  ParentTimerSetting: later(() => beyondHome().then((file) => file.ParentTimerSetting)),
  InitOption: later(() => questions().then((file) => file.InitOption), Held),
  ChooseFace: later(() => beyondHome().then((file) => file.ChooseFace)),
  EditMember: later(() => beyondHome().then((file) => file.EditMember)),
  InviteRelative: later(() => beyondHome().then((file) => file.InviteRelative)),
  AddChild: later(() => beyondHome().then((file) => file.AddChild)),
  VoiceLanguageMenu: later(() => beyondHome().then((file) => file.VoiceLanguageMenu)),
} satisfies { [Name in DialogName]: ComponentType<DialogProps[Name] & { app: App }> };

/** Over the logo lies only what may come in place of everything else, and the question before it. */
const LIES_OVER_LOGO: readonly DialogName[] = ['UpdatePrompt', 'ParentalGate'];

export function DialogHost({ app }: { app: App }) {
  const dialog = topDialog(app);
  if (!dialog || (app.state.isLogoUp && !LIES_OVER_LOGO.includes(dialog.name))) return null;
  const Dialog = dialogs[dialog.name] as ComponentType<{ app: App }>;
  return <Dialog key={dialog.id} app={app} {...dialog.props} />;
}
