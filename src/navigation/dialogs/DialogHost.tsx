import type { ComponentType } from 'react';
import type { App } from '../../app/App';
import { type DialogName, type DialogProps, topDialog } from '../../app/openDialogs';
import { later } from '../../ui/later';

/** Every dialog that belongs to no single screen. None is in the first download. */
export const dialogs = {
  ParentalGate: later(() => import('../../app/dialogs/ParentalGate').then((file) => file.ParentalGate)),
  PasscodeSetup: later(() => import('../../app/dialogs/PasscodeSetup').then((file) => file.PasscodeSetup)),
  PlayTimeSetting: later(() =>
    import('../../app/dialogs/PlayTimeSetting').then((file) => file.PlayTimeSetting),
  ),
  UpdatePrompt: later(() => import('../../app/dialogs/UpdatePrompt').then((file) => file.UpdatePrompt)),
  Walkthrough: later(() => import('../../app/dialogs/Walkthrough').then((file) => file.Walkthrough)),
  TimerLocker: later(() => import('../../app/dialogs/TimerLocker').then((file) => file.TimerLocker)),
  PendingLink: later(() => import('../../app/dialogs/PendingLink').then((file) => file.PendingLink)),
  UploadMethods: later(() =>
    import('../../capture/sources/UploadMethods').then((file) => file.UploadMethods),
  ),
  Backgrounds: later(() => import('../../capture/sources/Backgrounds').then((file) => file.Backgrounds)),
  Viewfinder: later(() => import('../../capture/sources/Viewfinder').then((file) => file.Viewfinder)),
  Underway: later(() => import('../../capture/Underway').then((file) => file.Underway)),
  HomeNews: later(() => import('../../home/kidhome/news/NewsDialog').then((file) => file.NewsDialog)),
  MemberCards: later(() => import('./MemberCards').then((file) => file.MemberCards)),
  ParentAge: later(() => import('../../parental/ParentAge').then((file) => file.ParentAge)),
  ParentUnlocker: later(() => import('../../parental/ParentUnlocker').then((file) => file.ParentUnlocker)),
  ParentTimer: later(() => import('../../parental/ParentTimer').then((file) => file.ParentTimer)),
  ParentTimerSetting: later(() =>
    import('../../parental/ParentTimerSetting').then((file) => file.ParentTimerSetting),
  ),
  InitOption: later(() => import('../../parental/InitOption').then((file) => file.InitOption)),
  VoiceLanguageMenu: later(() => import('./VoiceLanguageMenu').then((file) => file.VoiceLanguageMenu)),
} satisfies { [Name in DialogName]: ComponentType<DialogProps[Name] & { app: App }> };

export function DialogHost({ app }: { app: App }) {
  const dialog = topDialog(app);
  if (!dialog) return null;
  const Dialog = dialogs[dialog.name] as ComponentType<{ app: App }>;
  return <Dialog key={dialog.id} app={app} {...dialog.props} />;
}
