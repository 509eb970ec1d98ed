/*
 * Shows the animals as a group of radio buttons, each drawn as the face a member with that id
 * would have. Nothing is remembered here: a tap hands the id to onChoose, and the ring follows
 * only when the caller passes that id back as chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { say } from '../../app/talk';
import { Tap } from '../../ui/Tap';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { ANIMALS } from './freeAnimal';
import { familyTexts } from './texts';

/**
 * At least three entries are needed, since the key of each group is read from its first animal and
 * the second group starts at the third. Five would stand as two and three.
 */
const animals = Object.entries(ANIMALS);
/** Where not all stand in one row, none stands alone. */
const pairs = [animals.slice(0, 2), animals.slice(2)];

interface AnimalChoiceProps {
  app: App;
  /** Nothing where a tap is the end of it. */
  chosen?: string;
  onChoose: (id: string) => void;
}
/** Who stands for the child until there is a photo? */
export const AnimalChoice = ({ app, chosen, onChoose }: AnimalChoiceProps) => (
  <View style={styles.row}>
    {pairs.map((pair) => (
      <View key={pair[0][0]} style={styles.pair}>
        {pair.map(([id, animal]) => (
          <Tap
            key={id}
            label={say(app, familyTexts, animal)}
            accessibilityRole="radio"
            accessibilityState={{ checked: id === chosen }}
            onPress={() => onChoose(id)}
            style={[styles.ring, id === chosen && styles.chosen]}
          >
            <MemberFace member={{ permit_bg_id: id }} size={childTouch} />
          </Tap>
        ))}
      </View>
    ))}
  </View>
);
/**
 * Each ring has its border from the start, only transparent, so a choice changes the colour and
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.xs },
  pair: { flexDirection: 'row' },
  ring: { padding: 3, borderWidth: 4, borderRadius: radius.round, borderColor: 'transparent' },
  chosen: { borderColor: colors.green },
});
