/*
 * Shows a course's film and its description together, side by side when the screen lies across and
 * stacked when it is upright. The film is drawn by the render of AVPlayer, from which the class
 * inherits; this code adds the words and divides the room between the two.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { shapeIn } from '../app/layout';
import type { ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { AVPlayer, type FilmParams } from '../media/screens/AVPlayer';
import { playerBar } from '../media/screens/playerBar';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { introductionTexts } from './introduction/texts';

interface Params extends FilmParams {
  /** What there is to say; either it or the film may be empty. */
  descs: string[];
}
/**
 * Adds the screen's name and its params to the routes that navigation knows.
 */
declare module '../app/navigation' {
  interface RouteParams {
    CourseIntroduction: Params;
  }
}

/** What a course is about: its film, and some words. */
export class CourseIntroduction extends AVPlayer<Params> {
  static navigationOptions = (props: ScreenProps) =>
    playerBar(say(props.app, introductionTexts, 'courseIntro'), props);

  protected readonly isCounted = true;

  render() {
    // The first film and the first description are taken. An empty array gives undefined, and that
    // or an empty string leaves out its half, so the other one fills the page.
    const [film] = this.params.videos;
    const [description] = this.params.descs;
    const shape = shapeIn(this.app.state);
    const isAcross = shape.endsWith('Across');
    // The flex numbers are shares. Across, 2 to 1 gives the film two thirds of the width; upright,
    // 1 to 1.4 gives it about 42 percent of the height (1 / 2.4) and leaves the larger share to
    // the words.
    return (
      <View style={styles.page}>
        {film ? <View style={{ flex: isAcross ? 2 : 1 }}>{super.render()}</View> : null}
        {description ? (
          <View style={{ flex: isAcross ? 1 : 1.4 }}>
            <ScrollView contentContainerStyle={[styles.words, shape === 'phoneAcross' && styles.beside]}>
              <Picture source={pictures.fourAnimals} fit="contain" style={styles.friends} />
              <Txt kind="large" color={colors.white} style={styles.text}>
                {description}
              </Txt>
            </ScrollView>
          </View>
        ) : null}
      </View>
    );
  }
}

/**
 * With flexGrow the words fill at least the height of the scroll view, and longer ones can still
 * scroll. On a phone lying across, beside comes later in the style array, so its row and smaller
 * padding replace those of words.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  words: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 760,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.l,
    padding: space.l,
  },
  beside: { flexDirection: 'row', padding: space.s },
  friends: { width: 190, height: 76 },
  text: { flexShrink: 1 },
});
