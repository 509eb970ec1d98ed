/*
 * Fits the common riddle screen to a child by overriding what RiddleScreen draws from: the
 * question, the bar and the exit of the film. The rendering itself stays in super, wrapped so that
 * taps below it sound as "pop".
 */
import { shapeIn } from '../app/layout';
import { voicesOf } from '../courses/voices';
import { NookBar } from '../lessons/riddle/NookBar';
import { type RiddleParams, RiddleScreen } from '../lessons/riddle/RiddleScreen';
import { CloseButton } from '../ui/CloseButton';
import { TapSound } from '../ui/TapSound';
import { childTouch } from '../ui/theme';
import { VoiceBadges } from './player/VoiceBadges';

declare module '../app/navigation' {
  interface RouteParams {
    ChildWonderNook: RiddleParams;
  }
}
/** A riddle for a child alone. */
export class ChildWonderNook extends RiddleScreen<RiddleParams> {
  protected readonly filmHasExit = false;

  /** Of several right answers the last one counts. */
  protected get question() {
    const question = super.question;
    if (!question) return undefined;
    // With options right, wrong, right this finds 2, and the flags become false, false, true. With
    // no right option it is -1, which equals no place, so all stay false. The options are copied,
    // which leaves the question of super as it was.
    const right = question.options.findLastIndex(({ isRight }) => isRight);
    const options = question.options.map((option, place) => ({ ...option, isRight: place === right }));
    return { ...question, options };
  }
  protected drawBar(title: string) {
    const { region, rsLanguage } = this.params;
    const isAcross = shapeIn(this.app.state) === 'phoneAcross';
    return (
      <NookBar
        title={title}
        before={<CloseButton size={childTouch} onPress={this.navigation.goBack} />}
        after={
          <VoiceBadges
            app={this.app}
            voices={voicesOf(region)}
            chosen={rsLanguage}
            side={isAcross ? 'right' : 'below'}
            onChoose={this.changeVoice}
          />
        }
      />
    );
  }
  render() {
    return <TapSound.Provider value="pop">{super.render()}</TapSound.Provider>;
  }
}
