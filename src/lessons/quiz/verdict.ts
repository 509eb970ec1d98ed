import type { VoiceLanguage } from '../../app/launcher/voices';
import type { Clip, ClipPlayer } from '../../media/ClipPlayer';
import { effects } from '../../ui/sounds';
import { type Answer, isRightly } from './marking';
import type { Question } from './questions';

const praise: Record<VoiceLanguage, Clip> = {
  cantonese: require('../../../assets/sounds/right_cantonese.mp3'),
  putonghua: require('../../../assets/sounds/right_putonghua.mp3'),
  english: require('../../../assets/sounds/right_english.mp3'),
};
const comfort: Record<VoiceLanguage, Clip> = {
  cantonese: require('../../../assets/sounds/wrong_cantonese.mp3'),
  putonghua: require('../../../assets/sounds/wrong_putonghua.mp3'),
  english: require('../../../assets/sounds/wrong_english.mp3'),
};

interface Steps {
  /** It is time to show what would have been right. */
  onReveal: () => void;
  /** All has been said; what can't be heard is left out. */
  onEnd: () => void;
}
/** Says how an answer turned out: with praise, or kindly and with the name of the right one. */
export function sayVerdict(
  clips: ClipPlayer,
  voice: VoiceLanguage,
  question: Question,
  answer: Answer,
  { onReveal, onEnd }: Steps,
): void {
  const right = question.options.findLast(({ isRight }) => isRight);
  const isRight = isRightly(question, answer);
  const name = () => (isRight ? onEnd() : clips.playFirst(right?.clips ?? [], onEnd));
  clips.play(isRight ? effects.right : effects.wrong, () => {
    onReveal();
    clips.play((isRight ? praise : comfort)[voice], name);
  });
}
