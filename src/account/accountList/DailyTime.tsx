/*
 * Shows a child's daily limit as a chip below the face and lets a parent change it. A press passes
 * the parental gate, then the picker opens, and its choice goes to `keep`, which saves it as a
 * wish: shown at once, sent, and checked against the cloud. While that is under way, the chip
 * reads the wished value through the same key, and afterwards the stored one.
 */
import { StyleSheet } from 'react-native';
import { limitDailyTime } from '../../api/account';
import { DONE } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { useUnderWay, wish } from '../../app/change';
import { displayParentalGate } from '../../app/grownUp';
import { memberName } from '../../app/members/members';
import { changeFamily, isSoInCloud, refreshFamily, withMember } from '../../app/members/refreshFamily';
import { openPicker } from '../../app/picker';
import { say, tellTrouble } from '../../app/talk';
import { isChild } from '../../app/users';
import { accountLimit } from '../../grownUps/time/childsDay';
import { LONGEST_PLAY } from '../../grownUps/time/playTime';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { accountTexts } from './texts';

interface Props {
  app: App;
  member: FamilyMemberRecord;
}
/** Short, as it stands below a face and in the list to choose from. */
export const minutesName = (app: App, minutes: number): string =>
  minutes ? say(app, accountTexts, 'minutes', { minutes }) : say(app, accountTexts, 'noLimit');

/**
 * The key under which a wish is kept and looked up. It holds the child's id, so limits for two
 * children do not get in each other's way.
 */
const limitOf = ({ permit_user }: FamilyMemberRecord): string => `time of ${permit_user}`;

/**
 * Zero minutes stands for no limit and is saved like any other number.
 */
async function keep(app: App, member: FamilyMemberRecord, minutes: number): Promise<void> {
  const { permit_user: child } = member;
  // A row without a duration counts as 0, and `Number` lets a duration that comes as text match
  // too.
  const isSo = ({ permit_user, permit_user_duration }: FamilyMemberRecord) =>
    isSameId(permit_user, child) && Number(permit_user_duration ?? 0) === minutes;
  const limit = wish(app, {
    what: limitOf(member),
    aim: minutes,
    // Puts the new limit into the stored family without waiting for the cloud.
    show: () => changeFamily(app, (me) => withMember(me, child, { permit_user_duration: minutes })),
    send: () => limitDailyTime(app, child, minutes),
    isThere: () => isSoInCloud(app, ({ family }) => Boolean(family?.some(isSo))),
  });
  const reply = await whileBusy(app, limit);
  // Without a reply this call has no outcome to tell.
  if (!reply) return;
  // Also after a failure, so that the family goes by what the cloud really holds.
  void refreshFamily(app);
  if (reply.result === DONE) return;
  // Starts over with the same child and the same minutes.
  const retry = () => void keep(app, member, minutes);
  await tellTrouble(app, reply, { retry, refusal: 'operationFailure' });
}
/**
 * The picker answers with an index, and here that is the number of minutes: entry 0 is no limit,
 * entry 20 is 20 minutes. The extra entry in the length makes room for 0, so the list must stay
 * without gaps.
 */
const choose = (app: App, member: FamilyMemberRecord): void =>
  openPicker(app, {
    title: `${memberName(app, member)}: ${say(app, accountTexts, 'timeSetting')}`,
    confirm: say(app, accountTexts, 'confirm'),
    cancel: say(app, accountTexts, 'cancel'),
    labels: Array.from({ length: LONGEST_PLAY + 1 }, (_, minutes) => minutesName(app, minutes)),
    selected: accountLimit(app, member),
    onChoose: (minutes) => void keep(app, member, minutes),
  });

/** How long a child may watch each day; parents change it. */
export function DailyTime({ app, member }: Props) {
  // Stands before the early return because hooks have to run in the same order on each render.
  const chosen = useUnderWay<number>(app, limitOf(member));
  if (!isChild(member) || app.state.asyncStorage.type !== 'PARENT') return null;
  // `??` and not `||`: a wished 0 means no limit and must win over the old value.
  const minutes = chosen ?? accountLimit(app, member);
  const name = minutesName(app, minutes);
  const label = minutes
    ? say(app, accountTexts, 'dailyTimeLimitIs', { time: name })
    : say(app, accountTexts, 'noTimeSetting');
  return (
    <Tap
      label={label}
      onPress={() => displayParentalGate(app, 'TIMESETTING', () => choose(app, member))}
      style={styles.chip}
    >
      <Icon name="clock" size={18} color={colors.blueDark} />
      <Txt bold kind="small" color={colors.blueDark}>
        {name}
      </Txt>
    </Tap>
  );
}
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    minHeight: touch,
    marginTop: space.xs,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    borderRadius: radius.round,
    backgroundColor: colors.bluePale,
  },
});
