/*
 * Shows the kinships as a radio group of faces with names beneath. KINSHIPS gives the groups and
 * their order, the app's language gives the names and the tile widths, and each tile hands its
 * whole Kinship object to onChoose. The choice itself lives with the caller, who passes it back as
 * chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { memberTexts } from '../../app/members/texts';
import { say } from '../../app/talk';
import { grown } from '../../ui/letters';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, size, space } from '../../ui/theme';
import { KINSHIPS, type Kinship } from './kinships';
import { familyTexts } from './texts';

/**
 * Also halved for the corner radius, which makes the picture a circle.
 */
const FACE = 52;
/** Of a tile: room for its longest word, so that three stand side by side where they can. */
const WIDTHS: Record<Language, [usual: number, least: number]> = {
  zh: [78, 56],
  cn: [78, 56],
  english: [100, 82],
};

interface KinshipChoiceProps {
  app: App;
  /**
   * Compared by identity, not by id: it has to be an object out of KINSHIPS, such as kinshipOf
   * returns. A copy with the same id would leave every tile unmarked.
   */
  chosen?: Kinship;
  onChoose: (kinship: Kinship) => void;
}
/** Who in the family is it? */
export const KinshipChoice = ({ app, chosen, onChoose }: KinshipChoiceProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={say(app, familyTexts, 'role')}>
    <Txt center color={colors.inkSoft}>
      {say(app, familyTexts, 'role')}
    </Txt>
    <View style={styles.groups}>
      {KINSHIPS.map((group) => (
        <View key={group[0].id} style={[styles.group, group.length > 2 && styles.alone]}>
          {group.map((kinship) => (
            <KinshipTile
              key={kinship.id}
              kinship={kinship}
              widths={WIDTHS[app.state.language]}
              name={say(app, memberTexts, `relation_${kinship.id}`)}
              isChosen={kinship === chosen}
              onChoose={onChoose}
            />
          ))}
        </View>
      ))}
    </View>
  </View>
);

interface KinshipTileProps extends Pick<KinshipChoiceProps, 'onChoose'> {
  kinship: Kinship;
  /**
   * Both are widths before grown adapts them to the size of the letters.
   */
  widths: [usual: number, least: number];
  name: string;
  isChosen: boolean;
}
/**
 * The tile starts at its usual width and may shrink to the least one, in English from 100 to 82
 * before grown is applied. The name is both the visible word and the label of the tap target, and
 * the mark is told as checked too, not by colour alone.
 */
const KinshipTile = ({ kinship, widths: [usual, least], name, isChosen, onChoose }: KinshipTileProps) => (
  <Tap
    label={name}
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={() => onChoose(kinship)}
    style={[styles.tile, { width: grown(usual, size.tiny), minWidth: grown(least, size.tiny) }]}
  >
    <View style={[styles.ring, isChosen && styles.chosen]}>
      <Picture source={kinship.face} style={styles.face} />
    </View>
    <Txt center kind="tiny" bold={isChosen} color={isChosen ? colors.greenDark : colors.ink}>
      {name}
    </Txt>
  </Tap>
);

/**
 * The ring has its border of 4 even when nothing is chosen, only transparent, so choosing changes
 * a colour and moves nothing. A group of more than two gets the style alone and fills a line,
 * which leaves the pairs to share the space below it.
 */
const styles = StyleSheet.create({
  groups: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.xs },
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', flexShrink: 1 },
  // Grandparents stand below the parents, never beside them.
  alone: { width: '100%' },
  tile: { flexShrink: 1, alignItems: 'center' },
  ring: { padding: 3, borderWidth: 4, borderRadius: radius.round, borderColor: 'transparent' },
  chosen: { borderColor: colors.green },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
});
