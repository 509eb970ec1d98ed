/*
 * Closes a quiz with a dialog that shows a row of stars, as many coloured as were won, above a
 * text and a button. Going back and pressing the button both end in the same onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { Gesture } from '../../ui/Gesture';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';

interface Props {
  title: string;
  text: string;
  /** So many stars are won. */
  score: number;
  /**
   * As many stars are drawn as this says. With a score of 3 of 5, places 0 to 2 are coloured and 3
   * and 4 stay pale.
   */
  of: number;
  button: string;
  onClose: () => void;
}
/** The end of a quiz: everybody is glad, however it went. */
export function ScoreCard({ title, text, score, of, button, onClose }: Props) {
  // A phone held across has little height, so the jumping animals are left out there.
  const isLow = useShape() === 'phoneAcross';
  // Up to 6 stars are drawn at 38; from 7 on they shrink to 26 and need fewer rows.
  const star = of > 6 ? 26 : 38;
  return (
    <Dialog title={title} isLow={isLow} onBack={onClose}>
      {!isLow && (
        <Gesture does="jump" style={styles.friends}>
          <Picture source={pictures.fourAnimals} fit="contain" ratio={472 / 190} />
        </Gesture>
      )}
      <View style={styles.stars}>
        {Array.from({ length: of }, (_, place) => (
          <Icon
            key={`star-${place.toString()}`}
            name="star"
            size={star}
            color={place < score ? colors.star : colors.line}
          />
        ))}
      </View>
      <Txt bold kind="large" center>
        {text}
      </Txt>
      <Button large title={button} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // The card would cut off the heads of those who jump.
  friends: { paddingTop: space.l },
  stars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.xs },
});
