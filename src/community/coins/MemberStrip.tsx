/*
 * Draws the family as a row of checkboxes that scrolls sideways. The strip doesn't remember who is
 * chosen: a tap only reports the member through onToggle, and ring, tick and bold name change when
 * the owner passes a new chosen list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { nameOfMember } from '../../app/members/members';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';

interface Props {
  app: App;
  family: FamilyMemberRecord[];
  chosen: FamilyMemberRecord[];
  onToggle: (member: FamilyMemberRecord) => void;
}
/** The family side by side; a tap adds somebody's coins, or takes them out. */
export const MemberStrip = ({ app, family, chosen, onToggle }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.line}
    contentContainerStyle={styles.strip}
  >
    {family.map((member) => {
      // Looks for the very same object, not for an equal one. The chosen list must hold members
      // taken from family; a copy with the same permit_user would show as not chosen.
      const isChosen = chosen.includes(member);
      const name = nameOfMember(app, member);
      // The key is permit_user, so it has to be different for each member of the family.
      return (
        <Tap
          key={member.permit_user}
          label={name}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isChosen }}
          onPress={() => onToggle(member)}
          style={styles.member}
        >
          <View style={[styles.ring, isChosen && styles.chosen]}>
            <MemberFace member={member} size={52} />
          </View>
          {isChosen && (
            <View style={styles.tick}>
              <Icon name="completed" size={24} color={colors.greenDark} />
            </View>
          )}
          <Txt bold={isChosen} center kind="small" lines={1} ellipsizeMode="middle">
            {name}
          </Txt>
        </Tap>
      );
    })}
  </ScrollView>
);

/**
 * The ring has its border whether chosen or not, and only the colour changes, so nothing moves at
 * a tap. Around the face of 52 it measures 52 + 2 * 2 + 2 * 4 = 64, which a radius of 40 makes
 * fully round. The tick lies over its lower edge and takes no room. Few members stand in the
 * middle, since the strip grows to the full width; many scroll.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  strip: { flexGrow: 1, justifyContent: 'center', gap: space.xs },
  member: { width: 70, paddingVertical: space.xs, alignItems: 'center', gap: 2 },
  ring: { padding: 2, borderWidth: 4, borderRadius: 40, borderColor: '#d4d4dc' },
  chosen: { borderColor: colors.green },
  tick: { position: 'absolute', right: 2, top: 44, borderRadius: 12, backgroundColor: colors.white },
});
