/*
 * Shows a teacher's comment as stars, words, a voice message, a file and a highlight, leaving out
 * each part that the record lacks. The stars are also put into words for those who can't see them,
 * and a tap on the file goes to onOpen.
 */
import { StyleSheet, View } from 'react-native';
import type { TeacherCommentRecord } from '../../api/submissions';
import type { ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { FileTile } from '../../courses/files/FileTile';
import { VoiceMessage } from '../../courses/files/VoiceMessage';
import { fileName } from '../../platform/fileTypes';
import { heardAs } from '../../platform/page';
import { Icon } from '../../ui/Icon';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { type TaskText, taskTexts } from './texts';

const MOST_STARS = 4;

interface Props extends ScreenProps {
  comment: TeacherCommentRecord;
  onOpen: (address: string) => void;
}
/** Stars, a few words, maybe a voice and a file. */
export function TeacherSays({ app, navigation, comment: says, onOpen }: Props) {
  const text = (key: TaskText) => say(app, taskTexts, key);
  // The record may hold the number as text: '3' gives 3, while null, an empty text or something
  // that is no number gives 0, which hides the row.
  const stars = Number(says.star) || 0;
  // Stands in for the separate icons when read aloud; three stars end in 3/4.
  const score = `${text('score')}: ${stars}/${MOST_STARS}`;
  // Three stars colour the icons at places 0 to 2 and leave the fourth grey. The optional parts
  // fall back to null, as an empty text must not lie directly in a View.
  return (
    <View style={styles.column}>
      {stars > 0 && (
        <View accessible accessibilityLabel={score} {...heardAs(score)} style={styles.stars}>
          {Array.from({ length: MOST_STARS }, (_, place) => (
            <Icon
              key={`star-${place.toString()}`}
              name="star"
              size={44}
              color={place < stars ? '#f5b301' : colors.line}
            />
          ))}
        </View>
      )}
      {says.comment ? <Txt center>{says.comment}</Txt> : null}
      {says.comment_voice ? (
        <>
          <Txt kind="small" color={colors.inkSoft}>
            {text('voiceComment')}
          </Txt>
          <VoiceMessage {...{ app, navigation }} address={says.comment_voice} />
        </>
      ) : null}
      {says.comment_file ? (
        <>
          <Txt kind="small" color={colors.inkSoft}>
            {text('fileComment')}
          </Txt>
          <FileTile
            name={fileName(says.comment_file)}
            address={says.comment_file}
            onPress={() => onOpen(says.comment_file ?? '')}
          />
        </>
      ) : null}
      {says.highlight === 'Y' && (
        <Txt bold kind="small" center color={colors.orangeDark}>
          {text('highlight')}
        </Txt>
      )}
    </View>
  );
}
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.s },
  stars: { flexDirection: 'row', gap: space.xs },
});
