/*
 * Adds to the shared RiddleScreen the counting of its use and a button in the bar with which to
 * change the voice.
 */
import { countUsage } from '../api/usage';
import { bannerHeader } from '../app/bannerHeader';
import { chooseVoice } from '../app/launcher/chooseVoice';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { nameOfVoice } from '../app/launcher/voices';
import { voicesOf } from '../courses/voices';
import { NookBar } from '../lessons/riddle/NookBar';
import { RiddleScreen } from '../lessons/riddle/RiddleScreen';
import { VoiceButton } from '../lessons/riddle/VoiceButton';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindMC2: ResourceLaunchParams;
  }
}
/** A riddle that somebody has opened by itself. */
export class WayfindMC2 extends RiddleScreen<ResourceLaunchParams> {
  static navigationOptions = bannerHeader;

  protected onMount(): void {
    // Handed to atClose before the inherited onMount, which must still run for the rest of the
    // screen.
    this.atClose(countUsage(this.app, this.params.resourceId));
    super.onMount();
  }
  private askVoice = (): void => {
    const { region, rsLanguage } = this.params;
    // The voice in use is left out. Both lists come from this one, so a name and its value share
    // the same place, and the order must stay the same in both.
    const others = voicesOf(region).filter((voice) => voice !== rsLanguage);
    const menu = {
      langValueArray: others,
      langDisplayArray: others.map((one) => nameOfVoice(this.app.state, one)),
    };
    chooseVoice(this.app, this.say('chooseVoice'), menu, this.changeVoice);
  };

  protected drawBar(title: string) {
    const voice = nameOfVoice(this.app.state, this.params.rsLanguage);
    return <NookBar title={title} after={<VoiceButton voice={voice} onPress={this.askVoice} />} />;
  }
}
