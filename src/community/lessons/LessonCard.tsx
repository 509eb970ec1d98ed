/*
 * Draws one live lesson as a card with its day, title, period and state, and makes the card a
 * button while a meeting is open. The status, the open meeting and the elapsed time are all
 * reckoned from the lesson and the now that is passed in. No part keeps a state of its own, so a
 * card changes from coming to running to finished simply by being drawn with a later now. The
 * status picks icon, colour and words, whereas openMeeting alone decides whether there is a way
 * in.
 */
import { StyleSheet, View } from 'react-native';
import type { LiveLessonRecord } from '../../api/records';
import type { App } from '../../app/App';
import { type Held, isLow } from '../../app/layout';
import { askInWords, say } from '../../app/talk';
import { heardAs } from '../../platform/page';
import { Card, CardButton } from '../../ui/Card';
import { Icon, type IconName } from '../../ui/Icon';
import { Txt } from '../../ui/Txt';
import { colors, darkOf, paleOf, radius, shadow, space } from '../../ui/theme';
import { Waiting } from '../../ui/Waiting';
import { joinMeeting } from './joinMeeting';
import { dayOf, elapsedText, type LessonStatus, lessonStatus, openMeeting, periodText } from './status';
import { lessonTexts } from './texts';

/**
 * A new LessonStatus doesn't compile until it has its look here. The colours are basic ones:
 * darkOf and paleOf turn them into ink and ground.
 */
const LOOKS: Record<LessonStatus, { icon: IconName; color: string }> = {
  inProgress: { icon: 'lesson', color: colors.blue },
  comingToday: { icon: 'clock', color: colors.green },
  comingSoon: { icon: 'calendar', color: colors.green },
  finished: { icon: 'completed', color: colors.red },
};

/** Whether there is more to say than the title does, and room to say it. */
export const hasDescription = ({ title, description }: LiveLessonRecord, held: Held): boolean =>
  Boolean(description) && description !== title && !isLow(held);

interface Props {
  app: App;
  lesson: LiveLessonRecord;
  now: string;
  /** Its day is chosen in the calendar. */
  isChosen: boolean;
}
/** A live lesson; while it is held, a tap leads into it. */
export function LessonCard({ app, lesson, now, isChosen }: Props) {
  const status = lessonStatus(lesson, now);
  // Asked for separately from the status: a lesson may be in progress by its status and still give
  // no meeting to join.
  const meeting = openMeeting(lesson, now);
  const color = darkOf(LOOKS[status].color);
  const { title, description } = lesson;
  const period = periodText(lesson, app.state.language);
  const content = (
    <>
      <DayBadge app={app} day={dayOf(lesson.start)} isChosen={isChosen} />
      <View style={styles.words}>
        <Txt bold kind="large">
          {title}
        </Txt>
        <Txt bold kind="small" color={color}>
          {period}
        </Txt>
        {hasDescription(lesson, app.state) && <Description app={app} text={description ?? ''} />}
        <StatusLine app={app} lesson={lesson} now={now} />
      </View>
    </>
  );
  // False or empty where the card shows no description, so that the label leaves it out too.
  const more = hasDescription(lesson, app.state) && description;
  const said = [title, dayOf(lesson.start), period, more, say(app, lessonTexts, status)];
  // The whole card is heard as one label: title, day, period, the description if there is one, and
  // the status. The filter drops the missing part, so no two commas follow each other.
  const label = said.filter(Boolean).join(', ');
  // Without a meeting there is nothing to press, so this is a plain card and not a button that
  // does nothing.
  if (!meeting)
    return (
      <Card accessible accessibilityLabel={label} {...heardAs(label)} style={styles.card}>
        {content}
      </Card>
    );
  // The same content, but a press joins the meeting that was found for this drawing's now.
  return (
    <CardButton label={label} onPress={() => void joinMeeting(app, meeting)} style={styles.card}>
      {content}
    </CardButton>
  );
}

function DayBadge({ app, day, isChosen }: { app: App; day: string; isChosen: boolean }) {
  // With a time but no zone, the day is read as local time, and getDay answers in local time too.
  // The bare 2027-01-31 would be read as UTC, and west of Greenwich would give Saturday, 6,
  // instead of Sunday, 0.
  const weekday = new Date(`${day}T00:00:00`).getDay();
  const ink = isChosen ? colors.ink : colors.white;
  // The slice from 8 leaves the day of the month, and Number takes the zero off: 2027-02-05 shows
  // 5.
  return (
    <View style={[styles.badge, isChosen && styles.chosen]}>
      <Txt inBar bold kind="title" color={ink}>
        {Number(day.slice(8))}
      </Txt>
      <Txt inBar bold kind="tiny" color={ink}>
        {say(app, lessonTexts, `weekday.${weekday}`)}
      </Txt>
    </View>
  );
}

/** Its beginning; a tap shows all of it. It lies in a button, so it can't be one itself. */
function Description({ app, text }: { app: App; text: string }) {
  const title = say(app, lessonTexts, 'lessonDescription');
  // Cut to two lines here, while the dialog gets the whole text. The text takes the tap itself, so
  // reading it doesn't join the meeting of the button around it.
  return (
    <Txt
      kind="small"
      lines={2}
      color={colors.inkSoft}
      onPress={() => void askInWords(app, lessonTexts, title, text, ['iGotIt'])}
      style={styles.description}
    >
      {text}
    </Txt>
  );
}

/** Filled where there is a way in. */
function StatusLine({ app, lesson, now }: Pick<Props, 'app' | 'lesson' | 'now'>) {
  const status = lessonStatus(lesson, now);
  const { icon, color } = LOOKS[status];
  const isOpen = Boolean(openMeeting(lesson, now));
  // With a way in, white on the dark colour; without one, the dark colour on its pale one.
  const ink = isOpen ? colors.white : darkOf(color);
  const fill = isOpen ? darkOf(color) : paleOf(color);
  // Without an entry in third_party, whether the list is missing or empty, the line doesn't say
  // how long the lesson has been going.
  const hasBegun = status === 'inProgress' && Boolean(lesson.third_party?.length);
  // The lesson's own status field is something else than the status reckoned above: as long as it
  // isn't DONE, a waiting sign takes the place of the icon.
  return (
    <View style={[styles.status, { backgroundColor: fill }, isOpen && shadow.lip]}>
      {lesson.status === 'DONE' ? (
        <Icon name={icon} size={24} color={ink} />
      ) : (
        <Waiting size="small" color={ink} />
      )}
      <View style={styles.said}>
        <Txt bold={isOpen} kind={isOpen ? 'body' : 'small'} color={ink}>
          {say(app, lessonTexts, status)}
        </Txt>
        {hasBegun && (
          <Txt even kind="tiny" color={ink}>
            {say(app, lessonTexts, 'started', { time: elapsedText(lesson, now, app.state.language) })}
          </Txt>
        )}
      </View>
    </View>
  );
}

/**
 * The chosen style only replaces the ground of the badge, so it has to come after badge in the
 * list of styles.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, padding: space.m, flexDirection: 'row', alignItems: 'center', gap: space.m },
  badge: {
    width: 64,
    height: 64,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blueDark,
  },
  chosen: { backgroundColor: colors.orange },
  words: { flex: 1, justifyContent: 'center', gap: space.xs },
  // Padding would show half of the next line.
  description: { marginVertical: space.s },
  status: {
    minHeight: 44,
    marginTop: space.xs,
    paddingVertical: space.xs,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  said: { flexShrink: 1 },
});
