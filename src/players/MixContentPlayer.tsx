/*
 * Plays a list of mixed items by fitting them into PiecesScreen, which runs the lesson, and adding
 * the kind that needs a web frame. Items come from fetchItems and are drawn one at a time by
 * drawPage, which sends films and ordinary pieces back to the base class and web items to WebItem.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../api/records';
import { fetchDisplayItems } from '../api/resources';
import { textOf } from '../app/pack';
import type { ScreenProps } from '../app/Screen';
import type { LessonParams } from '../lessons/frame/SectionScreen';
import { isFilm } from '../lessons/pieces/order';
import { PiecesScreen } from '../lessons/pieces/PiecesScreen';
import { Stage, stages } from '../ui/Stage';
import { radius, shadow, space } from '../ui/theme';
import { Host } from './Host';
import { type MixText, mixTexts } from './mix/texts';
import { isWebItem, WebItem } from './mix/WebItem';
import { hosts } from './pictures';

/**
 * Lets navigation check the params whenever this screen is opened by name.
 */
declare module '../app/navigation' {
  interface RouteParams {
    MixContentPlayer: LessonParams;
  }
}

/** A lesson that a school has put together from whatever it likes. */
export class MixContentPlayer extends PiecesScreen<LessonParams> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.resourceTitle });
  protected readonly texts = mixTexts;

  protected fetchItems = () => fetchDisplayItems(this.app, this.params.resourceId);
  protected isExplored = (): boolean => true;

  /**
   * Looks texts up in the lesson's language, so labels match what is being taught.
   */
  private word = (key: MixText): string => textOf(mixTexts, this.language, key);
  /**
   * The parrot shares the lesson's player and so moves with whatever is spoken; a tap says the
   * piece again in the voice now chosen.
   */
  protected friend = (): ReactNode => (
    <Host
      looks={hosts.parrot}
      clips={this.clips}
      label={this.word('sayAgain')}
      onPress={() => this.speakIn(this.state.voice)}
    />
  );
  protected drawPage(item: ResourceItemRecord): ReactNode {
    // A film goes back before the Stage is drawn, so it gets neither the playroom behind it nor
    // the sheet's margin.
    if (isFilm(item)) return super.drawPage(item);
    // The key gives each web item a WebItem of its own, so the state of one page or game isn't
    // carried into the next. In full screen the frame loses its margin and round corners.
    return (
      <Stage picture={stages.playroom}>
        <View style={this.params.fullscreen ? styles.whole : styles.sheet}>
          {isWebItem(item) ? (
            <WebItem
              key={item.id}
              app={this.app}
              navigation={this.navigation}
              item={item}
              lesson={this.params}
              say={this.word}
              onNext={this.wayOn()}
            />
          ) : (
            super.drawPage(item)
          )}
        </View>
      </Stage>
    );
  }
}

/**
 * The hidden overflow cuts a page to the sheet's round corners; whole has just flex, so a game
 * reaches the edges.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, margin: space.m, borderRadius: radius.l, overflow: 'hidden', ...shadow.soft },
  whole: { flex: 1 },
});
