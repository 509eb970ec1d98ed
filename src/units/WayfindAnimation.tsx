/*
 * Adds to `PiecesScreen` a mode in which film follows film. The header and the screen share the
 * navigation params: the button there toggles `displayHiddenMenu`, `render` shows the sheet
 * accordingly, and `switchMode` writes the new title for the button.
 */
import type { ReadLogType } from '../api/readLog';
import type { ResourceItemRecord } from '../api/records';
import { fetchResourceItems } from '../api/resources';
import type { ScreenProps } from '../app/Screen';
import { askInWords } from '../app/talk';
import { HeaderChoice } from '../lessons/frame/HeaderChoice';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { firstFilm, isFilm } from '../lessons/pieces/order';
import { PiecesScreen } from '../lessons/pieces/PiecesScreen';
import { modeTitle } from '../lessons/playMode';
import { ModeSheet } from './movie/ModeSheet';

/** The film of a unit; with several, the family says whether they follow each other. */
export class WayfindAnimation extends PiecesScreen<SectionParams> {
  static navigationOptions = ({ navigation }: ScreenProps) => {
    const { sectionStr, rightButtonTitle, displayPlayModeOption, displayHiddenMenu } = navigation.params;
    return {
      title: sectionStr,
      right: displayPlayModeOption && (
        <HeaderChoice
          label={rightButtonTitle}
          onPress={() => navigation.setParams({ displayHiddenMenu: !displayHiddenMenu })}
        />
      ),
    };
  };
  protected readonly logType: ReadLogType = 'movie';

  protected fetchItems = () => fetchResourceItems(this.app, this.params.resourceId);
  protected begin(items: ResourceItemRecord[]): void {
    // Only films count: two words and one film give no button, since nothing could follow.
    this.navigation.setParams({ displayPlayModeOption: items.filter(isFilm).length > 1 });
    super.begin(items);
  }

  render() {
    const close = () => this.navigation.setParams({ displayHiddenMenu: false });
    return (
      <>
        {super.render()}
        {this.params.displayHiddenMenu && (
          <ModeSheet
            isOn={this.isAuto}
            say={this.say}
            onSwitch={this.switchMode}
            onExplain={this.explain}
            onClose={close}
          />
        )}
      </>
    );
  }
  private switchMode = (): void => {
    const isOn = !this.isAuto;
    const { pages, active } = this.state;
    // One call for both, so the sheet closes and the button changes its label together.
    this.navigation.setParams({ displayHiddenMenu: false, rightButtonTitle: modeTitle(this.params, isOn) });
    // Turned on at a word, the mode jumps to the first film of the unit. A film that shows already
    // stays, and turning the mode off moves nothing.
    if (isOn && !isFilm(pages[active])) this.show(firstFilm(pages));
  };
  private explain = (): void => {
    // The sheet closes first, so that it doesn't stay open behind the explanation.
    this.navigation.setParams({ displayHiddenMenu: false });
    void askInWords(
      this.app,
      this.texts,
      this.say('tips'),
      this.say('autoPlayMsg'),
      ['iGotIt'],
      this.language,
    );
  };
}
