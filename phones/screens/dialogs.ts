import type { DialogName, DialogProps } from '../../src/app/dialogProps';
import { captureTexts } from '../../src/capture/texts';
import { createStore } from '../../src/ui/store';

const none = () => undefined;
/** What each dialog is opened with. */
export const dialogs: { [Name in DialogName]: DialogProps[Name] } = {
  MemberCards: { mode: '' },
  VoiceLanguageMenu: {
    title: 'Frog',
    labels: ['Cantonese', 'Putonghua', 'English'],
    voices: ['cantonese', 'putonghua', 'english'],
    onChoose: none,
  },
  ChooseFace: { onChoose: none },
  AddChild: { onChoose: none },
  InviteRelative: {},
  EditMember: { member: { permit_user: '1', permit_user_name: 'Chan Siu Ming', relation: 'mother' } },
  UpdatePrompt: { latestVersion: '9.9.9', isForceUpdate: true },
  Walkthrough: {},
  InitOption: {},
  PlayTimeSetting: {},
  TimerLocker: {},
  ParentTimerSetting: {},
  ParentTimer: {},
  ParentUnlocker: {},
  ParentalGate: { mode: 'OPENLINK', onPass: none },
  ParentAge: {},
  PasscodeSetup: {},
  HomeNews: {},
  UploadMethods: {
    from: ['photoCamera', 'videoCamera', 'photoLibrary', 'videoLibrary', 'voiceRecorder', 'sketchBoard'],
    texts: captureTexts,
    language: 'english',
    onChoose: none,
  },
  Viewfinder: {
    language: 'english',
    facing: 'back',
    shot: createStore<string | undefined>(undefined),
    onClose: none,
  },
  Backgrounds: { manner: { language: 'english' }, backgrounds: [], offersBlank: true, onChoose: none },
  Underway: {
    percent: createStore(40),
    caption: 'Your film is being sent',
    picture: 1,
    onLater: none,
    onCancel: none,
  },
  PendingLink: {},
  LessonShut: { why: 'notYet' },
  LessonAway: { onRetry: none },
};

/** What is asked over everything, with the answers: in a row, and too long for one. */
export const questions: [message: string, answers: string[]][] = [
  ['Do you want to logout?', ['Yes', 'No']],
  [
    'You registered earlier with "mum@plumgrove.test" but did not complete the verification process. Do you want to complete this process now?',
    ['Yes, bind School Account after completion', 'Yes, add Trial Account after completion', 'No'],
  ],
];
