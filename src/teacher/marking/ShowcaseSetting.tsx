/*
 * Lets a teacher set how a work is shown on the class wall, and keeps what she changes to itself
 * until it closes. The changes are held apart from the marks handed in, and the two are laid over
 * each other for display. Done hands back just the changes, cancel hands back nothing, and
 * switching the showcase off closes at once with that. Choosing a start or an end takes the
 * dialog's place for a while, and the answer joins the same changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { askPerson, say } from '../../app/talk';
import { useWriting } from '../../app/useWriting';
import { Button } from '../../ui/Button';
import { DialogFrame } from '../../ui/DialogFrame';
import { Field } from '../../ui/Field';
import { Icon, type IconName } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Toggle } from '../../ui/Toggle';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space, touch } from '../../ui/theme';
import { MomentChoice } from './MomentChoice';
import type { Marks } from './marks';
import { type MarkingText, markingTexts } from './texts';

/**
 * Each key is both a field of Marks and, through its value, the name of a text, so one key is
 * enough to find the title and the moment itself.
 */
const PERIOD = { from: 'publishStartDate', until: 'publishEndDate' } as const;
type Moment = keyof typeof PERIOD;

interface Props {
  app: App;
  marks: Marks;
  /** With what has been changed, or nothing. */
  onClose: (changed?: Partial<Marks>) => void;
}
/** How a work hangs on the wall of the class: with a medal, an award, for how long, and whether others may talk about it. */
export function ShowcaseSetting({ app, marks: before, onClose }: Props) {
  // Starts with isShown set, so pressing done without touching anything still hands back {
  // isShown: true } and the work goes on the wall.
  const [changed, setChanged] = useState<Partial<Marks>>({ isShown: true });
  // Undefined shows the dialog, a key shows the choice for that moment. The changes live beside it
  // in this component, so they outlast the swap.
  const [choosing, setChoosing] = useState<Moment>();
  const { events } = useWriting(app);
  const isLow = useShape() === 'phoneAcross';
  // The later spread wins, even with an empty value: a rank of 2 before and '' in the changes
  // gives no medal.
  const marks = { ...before, ...changed };
  const { rank, reward, isComment, from, until } = marks;
  const word = (key: MarkingText) => say(app, markingTexts, key);
  // Builds on the changes of the current render. Two calls from one press would lose the first, so
  // fields that change together belong in one call.
  const change = (fields: Partial<Marks>) => setChanged({ ...changed, ...fields });
  const finish = () => {
    // Compares texts, not dates. That gives the order in time because both are written from year
    // down to minute with leading zeros: '2025-07-31 23:00' comes before '2025-07-31 23:59'. Equal
    // moments are refused too, and after a refusal the dialog stays open with the changes kept.
    if (from < until) onClose(changed);
    else void askPerson(app, markingTexts, 'dateError');
  };
  // Pressing this changes no marks yet; it notes which moment is wanted, and the next render puts
  // the choice in place of the dialog.
  const moment = (which: Moment) => (
    <Tap
      label={`${word(PERIOD[which])} ${marks[which]}`}
      onPress={() => setChoosing(which)}
      style={[styles.line, styles.box, styles.narrow]}
    >
      <Icon name="calendar" size={22} color={colors.plum} />
      <View style={styles.fill}>
        <Txt kind="tiny" color={colors.inkSoft}>
          {word(PERIOD[which])}
        </Txt>
        <Txt bold kind="small">
          {marks[which]}
        </Txt>
      </View>
    </Tap>
  );
  // The visible words are hidden from screen readers because the toggle carries the same label,
  // which would otherwise be read twice.
  const toggle = (icon: IconName, text: MarkingText, isOn: boolean, onChange: (isOn: boolean) => void) => (
    <View style={[styles.line, styles.part]}>
      <Icon name={icon} size={22} color={colors.plum} />
      <Txt aria-hidden bold style={styles.fill}>
        {word(text)}
      </Txt>
      <Toggle label={word(text)} isOn={isOn} color={colors.plum} onChange={onChange} />
    </View>
  );
  // Going back has two steps: from the choice of a moment to the dialog, with the changes kept,
  // and from the dialog out, with the changes dropped. Switching off the showcase also sends
  // isComment as false, and takes the other changes along.
  return (
    <Layer onBack={() => (choosing ? setChoosing(undefined) : onClose())}>
      {choosing ? (
        <MomentChoice
          app={app}
          title={word(PERIOD[choosing])}
          value={marks[choosing]}
          onChoose={(moment) => {
            // The dialog returns whatever the answer is; an empty one leaves the moment as it was.
            setChoosing(undefined);
            // The key is still the one of this render, although the state has just been cleared:
            // for 'until' this changes { until: moment }.
            if (moment) change({ [choosing]: moment });
          }}
        />
      ) : (
        <DialogFrame
          title={word('advancedSetting')}
          style={[styles.frame, isLow && styles.low]}
          foot={
            <View style={styles.line}>
              <Button kind="plain" title={word('cancel')} onPress={() => onClose()} style={styles.button} />
              <Button title={word('done')} onPress={finish} style={styles.button} />
            </View>
          }
        >
          <View style={styles.content}>
            {toggle('showcase', 'highlight', true, () =>
              onClose({ ...changed, isShown: false, isComment: false }),
            )}
            <View style={[styles.medals, styles.part]}>
              {pictures.medals.map((medal, place) => {
                // Places count from 0 and ranks from 1, so the second picture is rank 2. Pressing
                // the chosen medal again sets the rank to '', which stands for none.
                const isChosen = rank === place + 1;
                const label = `${word('rank')} ${place + 1}`;
                return (
                  <Tap
                    key={label}
                    label={label}
                    accessibilityState={{ selected: isChosen }}
                    onPress={() => change({ rank: isChosen ? '' : place + 1 })}
                    style={[styles.medal, isChosen && styles.chosen]}
                  >
                    <Picture source={medal as number} fit="contain" style={styles.picture} />
                  </Tap>
                );
              })}
            </View>
            <View style={[styles.line, styles.box, styles.part]}>
              <Icon name="gift" size={22} color={colors.plum} />
              <Field
                accessibilityLabel={word('reward')}
                placeholder={word('rewardPlaceHolder')}
                placeholderTextColor={colors.inkFaint}
                returnKeyType="done"
                clearButtonMode="while-editing"
                value={reward}
                onChangeText={(text) => change({ reward: text })}
                style={styles.input}
                {...events}
              />
            </View>
            {moment('from')}
            {moment('until')}
            {toggle('message', 'isComment', isComment, (on) => change({ isComment: on }))}
          </View>
        </DialogFrame>
      )}
    </Layer>
  );
}

/**
 * The parts wrap by their basis: two of 300 don't fit into a frame of 480, but can stand side by
 * side in the one of 760. The transparent border of a medal holds the room for the coloured one,
 * so choosing it moves nothing.
 */
const styles = StyleSheet.create({
  frame: { width: '92%', maxWidth: 480 },
  content: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  medals: { flexDirection: 'row', justifyContent: 'center', gap: space.l },
  medal: {
    width: childTouch + space.l,
    height: childTouch + space.l,
    padding: space.s,
    borderRadius: radius.round,
    borderWidth: 3,
    borderColor: 'transparent',
  },
  chosen: { borderColor: colors.plum, backgroundColor: colors.plumPale },
  picture: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  box: {
    minHeight: touch + space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.ground,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: touch,
  },
  fill: { flex: 1 },
  // Where there is little height, two stand in a line.
  low: { maxWidth: 760 },
  part: { flexGrow: 1, flexBasis: 300, maxWidth: '100%' },
  narrow: { flexGrow: 1, flexBasis: 170 },
  button: { flex: 1, paddingHorizontal: space.m },
});
