import type { ComponentType } from 'react';
import type { App } from '../../app/App';
import type { DialogName, DialogProps } from '../../app/dialogProps';
import { closeDialog, isHeld, topDialog } from '../../app/openDialogs';
import { later } from '../../ui/later';
import { WindowToCome } from '../../ui/WindowToCome';

const beyondHome = () => import('../beyondHome');
const questions = () => import('../../grownUps/questions');

/** Its frame stands at once: whatever can be closed can be closed before it has come. */
function ToCome({ app }: { app: App }) {
  const open = topDialog(app);
  return <WindowToCome onClose={open && !isHeld(open) ? () => closeDialog(app, open.name) : undefined} />;
}
const dialog = <Props extends { app: App }>(load: () => Promise<ComponentType<Props>>) => later(load, ToCome);

/** Every dialog that belongs to no single screen. None is in the first download; some come before any home. */
export const dialogs = {
  ParentalGate: dialog(() => import('../../grownUps/locks/ParentalGate').then((file) => file.ParentalGate)),
  PasscodeSetup: dialog(() => beyondHome().then((file) => file.PasscodeSetup)),
  PlayTimeSetting: dialog(() => beyondHome().then((file) => file.PlayTimeSetting)),
  UpdatePrompt: dialog(() => import('../../start/UpdatePrompt').then((file) => file.UpdatePrompt)),
  Walkthrough: dialog(() => beyondHome().then((file) => file.Walkthrough)),
  TimerLocker: dialog(() => beyondHome().then((file) => file.TimerLocker)),
  PendingLink: dialog(() => import('../../links/PendingLink').then((file) => file.PendingLink)),
  UploadMethods: dialog(() => beyondHome().then((file) => file.UploadMethods)),
  Backgrounds: dialog(() => beyondHome().then((file) => file.Backgrounds)),
  Viewfinder: dialog(() => beyondHome().then((file) => file.Viewfinder)),
  Underway: dialog(() => beyondHome().then((file) => file.Underway)),
  HomeNews: dialog(() => beyondHome().then((file) => file.NewsDialog)),
  LessonShut: dialog(() => beyondHome().then((file) => file.LessonShut)),
  LessonAway: dialog(() => beyondHome().then((file) => file.LessonAway)),
  MemberCards: dialog(() => beyondHome().then((file) => file.MemberCards)),
  ParentAge: dialog(() => questions().then((file) => file.ParentAge)),
  ParentUnlocker: dialog(() => questions().then((file) => file.ParentUnlocker)),
  ParentTimer: dialog(() => beyondHome().then((file) => file.ParentTimer)),
  ParentTimerSetting: dialog(() => beyondHome().then((file) => file.ParentTimerSetting)),
  InitOption: dialog(() => questions().then((file) => file.InitOption)),
  ChooseFace: dialog(() => beyondHome().then((file) => file.ChooseFace)),
  EditMember: dialog(() => beyondHome().then((file) => file.EditMember)),
  InviteRelative: dialog(() => beyondHome().then((file) => file.InviteRelative)),
  AddChild: dialog(() => beyondHome().then((file) => file.AddChild)),
  VoiceLanguageMenu: dialog(() => beyondHome().then((file) => file.VoiceLanguageMenu)),
} satisfies { [Name in DialogName]: ComponentType<DialogProps[Name] & { app: App }> };

/** Over the logo lies only what may come in place of everything else, and the question before it. */
const LIES_OVER_LOGO: readonly DialogName[] = ['UpdatePrompt', 'ParentalGate'];

export function DialogHost({ app }: { app: App }) {
  const open = topDialog(app);
  if (!open || (app.state.isLogoUp && !LIES_OVER_LOGO.includes(open.name))) return null;
  const Dialog = dialogs[open.name] as ComponentType<{ app: App }>;
  return <Dialog key={open.id} app={app} {...open.props} />;
}
