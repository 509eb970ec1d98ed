/*
 * Draws one member as a ringed face, a line with icon and name, and a line with grade and role
 * where there is either. Kind, icon and colours come from memberTypeOf, and kind is at the same
 * time the key of the role's word in familyTexts. The drawing is made once, then wrapped in a Tap
 * or in a plain View, depending on onPress.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { memberName } from '../../app/members/members';
import { say } from '../../app/talk';
import { gradeName } from '../../courses/grades';
import { WaitingMark } from '../../courses/PictureMarks';
import { courseTexts } from '../../courses/texts';
import { useHasUnsent } from '../../outbox/otherMember';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { memberTypeOf } from './memberType';
import { familyTexts } from './texts';

interface MemberTileProps {
  app: App;
  member: FamilyMemberRecord;
  /** Of the round picture. */
  size: number;
  /** Colour around the picture. */
  ring?: string;
  /** Is the one who is signed in. */
  isOwn?: boolean;
  /** Without it there is nothing to tap. */
  onPress?: () => void;
}
/** Somebody of the family: face, name, and what they are in it. */
export function MemberTile({ app, member, size, ring, isOwn, onPress }: MemberTileProps) {
  // The color goes to the icon alone; ink is the darker shade, for the role's word and for the
  // ground behind the white letters of the grade.
  const { kind, icon, color, ink } = memberTypeOf(member);
  const name = memberName(app, member);
  // Empty for a child, as familyTexts has it. A child without a grade therefore gets no third
  // line.
  const label = say(app, familyTexts, kind);
  // An empty grade counts as none, so no empty badge is drawn.
  const grade = member.permit_grade_type || undefined;
  // A hook, so it has to stay above the early return below and run on every render.
  const isWaiting = useHasUnsent(member.permit_user);
  const drawing = (
    <>
      <View style={[styles.ring, ring !== undefined && { borderColor: ring }]}>
        <MemberFace member={member} size={size} />
        {isWaiting && <WaitingMark style={styles.waiting} />}
      </View>
      <View style={styles.line}>
        <Icon name={icon} size={18} color={color} />
        <Txt bold center lines={2} style={styles.word}>
          {name}
        </Txt>
      </View>
      {(grade || label) && (
        <View style={[styles.line, styles.facts]}>
          {grade && (
            <View style={[styles.grade, { backgroundColor: ink }]}>
              <Txt bold kind="tiny" color={colors.white}>
                {gradeName(app.state.region, grade)}
              </Txt>
            </View>
          )}
          {label !== '' && (
            <Txt kind="small" center color={ink} style={styles.word}>
              {label}
            </Txt>
          )}
        </View>
      )}
    </>
  );
  // Wider than the face, to leave room for the ring and the name. The ring alone adds 3 of padding
  // and 4 of border on each side, so a face of 104 needs 118.
  const style = [styles.tile, { width: size + 2 * space.m }];
  // A plain View has neither the label nor the selected state, so isOwn has no effect without
  // onPress.
  if (!onPress) return <View style={style}>{drawing}</View>;
  // The waiting mark is only a picture, so the label says in words that work waits.
  return (
    <Tap
      label={isWaiting ? `${name}, ${say(app, courseTexts, 'workWaits')}` : name}
      accessibilityState={{ selected: isOwn }}
      onPress={onPress}
      style={style}
    >
      {drawing}
    </Tap>
  );
}

/**
 * The ring's border is transparent until a colour is given, which keeps tiles with and without one
 * the same size. The waiting mark lies over the lower right corner of the ring and takes no room.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 2 },
  ring: { padding: 3, borderWidth: 4, borderRadius: radius.round, borderColor: 'transparent' },
  waiting: { position: 'absolute', right: 0, bottom: 0 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.xs },
  // Where letters are large, one stands below the other.
  facts: { flexWrap: 'wrap', justifyContent: 'center' },
  word: { flexShrink: 1 },
  grade: { paddingHorizontal: space.s, paddingVertical: 1, borderRadius: radius.round },
});
