/*
 * Shows the family as a carousel of cards over a dark veil and starts a change of member when a
 * card is tapped. MemberCards turns the stored family and the mode into a list, and MemberCard
 * draws one entry of it; both take their measures from cardSize, so the carousel's step and the
 * card's width agree. A tap goes to askToSwap, while going back and the corner cross both lead to
 * closeMemberCards. As long as state.isRefreshing is set, a busy box lies over the cards.
 */
import { StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { type MemberMode, memberName, sortedValidMembers } from '../../app/members/members';
import { closeMemberCards } from '../../app/members/swapTo';
import { memberTexts } from '../../app/members/texts';
import { textOf } from '../../app/pack';
import { WaitingMark } from '../../courses/PictureMarks';
import { courseTexts } from '../../courses/texts';
import { askToSwap, useHasUnsent } from '../../outbox/otherMember';
import { Carousel } from '../../ui/Carousel';
import { CornerCross } from '../../ui/CloseButton';
import { Layer } from '../../ui/Layer';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { VeilTitle } from '../../ui/VeilTitle';
import { windowRoom } from '../../ui/window';
import { BusyBox } from '../overlays/Busy';
import { navigationTexts } from '../texts';

interface Props {
  mode: MemberMode;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    MemberCards: Props;
  }
}
/**
 * Typed as a Record over MemberMode, so a new mode doesn't compile until it has a title.
 */
const TITLES: Record<MemberMode, keyof typeof navigationTexts> = {
  '': 'pleaseSwap3',
  student: 'pleaseSwap2',
  parents: 'pleaseSwap1',
};

/** Who is watching? A card for each member of the family; a tap makes that member the one who is signed in. */
export function MemberCards({ app, mode }: Props & { app: App }) {
  const { state } = app;
  const title = textOf(navigationTexts, state.language, TITLES[mode]);
  // On ChildHome the title isn't drawn but handed to Layer as its name; elsewhere it is drawn and
  // Layer gets no name.
  const isTitled = state.currentScreen !== 'ChildHome';
  const { width } = cardSize(app);
  const { id, family } = state.asyncStorage;
  const members = sortedValidMembers(family, mode);
  // Gives -1 when the one who is signed in isn't among the members for this mode; Math.max then
  // makes the carousel start at 0, the first card.
  const own = members.findIndex(({ permit_user }) => isSameId(permit_user, id));
  return (
    <Layer
      name={isTitled ? undefined : title}
      veil="rgba(20, 20, 26, 0.8)"
      onBack={() => closeMemberCards(app)}
    >
      <View style={styles.above}>{isTitled && <VeilTitle text={title} />}</View>
      <Carousel
        items={members}
        keyOf={({ permit_user }) => `${permit_user}`}
        draw={(member, place) => <MemberCard app={app} member={member} order={place + 1} />}
        width={state.screenWidth}
        itemWidth={width}
        start={Math.max(0, own)}
      />
      <View style={styles.below} />
      {state.isRefreshing && (
        <View style={styles.busy}>
          <BusyBox />
        </View>
      )}
      <CornerCross onPress={() => closeMemberCards(app)} top={55} right={20} />
    </Layer>
  );
}

/**
 * An upright phone with a screen 360 wide gets cards of 130 by 195 with a photo of 120. In both
 * branches the photo is 10 narrower than the card, which is what the two borders of 5 take.
 */
function cardSize({ state }: App) {
  const { isTablet, orientation, screenWidth, safeScreenHeight } = state;
  if (!isTablet && orientation === 'portrait') {
    const width = screenWidth / 3 + 10;
    return { width, height: Math.trunc(1.5 * width), photo: screenWidth / 3 };
  }
  // Over a phone that is held across they need what lies around the screens, too.
  const room = isTablet ? safeScreenHeight : windowRoom.get().height;
  // A room of 800 gives cards of 266 by 400 and a photo of 256; that is above 200, so MemberCard
  // picks its larger lettering.
  const width = Math.trunc(room / 3);
  return { width, height: Math.trunc(room / 2), photo: width - 10 };
}

interface CardProps {
  app: App;
  member: FamilyMemberRecord;
  order: number;
}
/**
 * Has to be a component of its own because of the hook useHasUnsent: called straight from the
 * carousel's draw, the number of hooks would change with the number of members.
 */
function MemberCard({ app, member, order }: CardProps) {
  const { asyncStorage, language } = app.state;
  const { width, height, photo } = cardSize(app);
  // Decides the colours, the selected state and disabled together, so the member already signed in
  // can't be chosen again.
  const isOwn = isSameId(member.permit_user, asyncStorage.id);
  const color = isOwn ? colors.green : colors.off;
  const ink = isOwn ? colors.greenDark : colors.ink;
  const isLarge = photo > 200;
  const name = `${order}.${memberName(app, member)}`;
  const isWaiting = useHasUnsent(member.permit_user);
  return (
    <Tap
      label={isWaiting ? `${name}, ${textOf(courseTexts, language, 'workWaits')}` : name}
      accessibilityState={{ selected: isOwn }}
      disabled={isOwn}
      onPress={() => askToSwap(app, member)}
      style={[styles.card, { width, height, borderColor: color }]}
    >
      <Txt inBar bold center lines={2} kind={isLarge ? 'large' : 'tiny'} color={ink}>
        {textOf(memberTexts, language, `relation_${member.relation_id}`)}
      </Txt>
      <View>
        <MemberFace member={member} size={photo} style={styles.photo} />
        {isWaiting && <WaitingMark style={styles.waiting} />}
        {isSameId(member.permit_user, member.owner) && (
          <View style={styles.admin}>
            <Txt inBar bold color={colors.white} kind="tiny">
              {textOf(navigationTexts, language, 'admin')}
            </Txt>
          </View>
        )}
      </View>
      <Txt inBar bold center lines={2} kind={isLarge ? 'title' : 'small'} color={ink} style={styles.name}>
        {name}
      </Txt>
    </Tap>
  );
}

/**
 * The equal flex of above and below keeps the carousel in the middle, with the title right over
 * it. The cross is drawn after busy and so stays on top of it.
 */
const styles = StyleSheet.create({
  above: { flex: 1, justifyContent: 'flex-end', padding: 15 },
  below: { flex: 1 },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderWidth: 5,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  photo: { borderRadius: 0 },
  name: { paddingHorizontal: 2 },
  waiting: { position: 'absolute', right: 3, bottom: 3 },
  admin: {
    position: 'absolute',
    top: 3,
    left: 3,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: '#bd0000',
  },
});
