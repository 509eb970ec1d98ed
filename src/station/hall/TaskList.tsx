import { FlatList, StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import type { CourseItemRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { useReply } from '../../app/useReply';
import { WaitingMark } from '../../courses/PictureMarks';
import { arrivals } from '../../outbox/deliver';
import { useWaiting } from '../../outbox/parcels';
import { CloseButton } from '../../ui/CloseButton';
import { EmptyState } from '../../ui/EmptyState';
import { Icon, type IconName } from '../../ui/Icon';
import { NotArrived } from '../../ui/list/NotArrived';
import { Picture } from '../../ui/Picture';
import { Spinner } from '../../ui/Spinner';
import { useShape, useShortPhone } from '../../ui/shape';
import { useStore } from '../../ui/store';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { fetchFamilyTasks, stateOf } from './familyTasks';
import { HallCover } from './HallCover';
import { type StationText, stationTexts } from './texts';

interface Props {
  app: App;
  /** Grows when something has been handed in: the list then looks again. */
  changes: number;
  onOpen: (courseId: Id, resourceId: Id) => void;
  onClose: () => void;
}
/** What the family does for the kindergarten, and how far each thing is. */
export function TaskList({ app, changes, onOpen, onClose }: Props) {
  const { width, height } = useWindow();
  const isShort = useShortPhone();
  const isNarrow = useShape() === 'phone' || isShort;
  const text = (key: StationText) => say(app, stationTexts, key);
  const isWaiting = useWaiting(app);
  const [reply, askAnew] = useReply(() => fetchFamilyTasks(app), [changes, useStore(arrivals)]);
  return (
    <HallCover onClose={onClose}>
      <View style={[styles.panel, { width: Math.min(width * 0.92, 900), height: height * 0.9 }]}>
        <View style={styles.title}>
          <Txt accessibilityRole="header" bold kind="title" center color={colors.white}>
            {text('evalTitle')}
          </Txt>
          <CloseButton size={childTouch} onPress={onClose} style={styles.close} />
        </View>
        {!reply ? (
          <View style={styles.middle}>
            <Spinner />
          </View>
        ) : reply.result === DONE ? (
          <FlatList
            data={reply.data.tasks}
            keyExtractor={({ ref_id }) => `${ref_id}`}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <TaskCard
                task={item}
                text={text}
                isWaiting={isWaiting(item.ref_id)}
                isNarrow={isNarrow}
                onPress={() => onOpen(reply.data.courseId, item.ref_id)}
              />
            )}
            ListEmptyComponent={<EmptyState text={text('noTask')} />}
          />
        ) : (
          <View style={styles.middle}>
            <NotArrived text={text('getDataFailure')} retry={text('retry')} onRetry={askAnew} />
          </View>
        )}
      </View>
    </HallCover>
  );
}

interface CardProps {
  task: CourseItemRecord;
  text: (key: StationText) => string;
  /** Something that was made for it is still on this device. */
  isWaiting: boolean;
  isNarrow: boolean;
  onPress: () => void;
}
function TaskCard({ task, text, isWaiting, isNarrow, onPress }: CardProps) {
  const { isHandedIn, isMarked } = stateOf(task);
  const dayOf = (time?: string | null) => (time ?? '').slice(0, 10);
  return (
    <Tap label={task.name} give={0.98} onPress={onPress} style={[styles.card, isNarrow && styles.narrow]}>
      <View style={styles.about}>
        <View>
          <Picture source={task.file} style={styles.picture} />
          {isWaiting && <WaitingMark style={styles.waiting} />}
        </View>
        <View style={styles.words}>
          <Txt bold kind="large" lines={2}>
            {task.name}
          </Txt>
          <Txt kind="small" color={colors.inkSoft}>
            {`${text('taskStart')} ${dayOf(task.publish_time)}`}
          </Txt>
          <Txt kind="small" color={colors.inkSoft}>
            {`${text('taskEnd')} ${dayOf(task.end_time)}`}
          </Txt>
        </View>
      </View>
      <View style={styles.states}>
        <State
          icon="submission"
          isDone={isHandedIn}
          word={text(isHandedIn ? 'submitted' : 'notSubmitted')}
          isNarrow={isNarrow}
        />
        <State
          icon="star"
          isDone={isMarked}
          word={text(isMarked ? 'marked' : 'notMarked')}
          isNarrow={isNarrow}
        />
      </View>
    </Tap>
  );
}

interface StateProps {
  icon: IconName;
  isDone: boolean;
  word: string;
  isNarrow: boolean;
}
const State = ({ icon, isDone, word, isNarrow }: StateProps) => (
  <View style={[styles.state, isNarrow && styles.half, isDone && styles.done]}>
    <Icon name={icon} size={26} color={isDone ? colors.greenDark : colors.inkFaint} />
    <Txt bold center kind="small" color={isDone ? colors.greenDark : colors.inkSoft}>
      {word}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  panel: { borderRadius: radius.l, backgroundColor: colors.greenDark, overflow: 'hidden' },
  title: { minHeight: 68, justifyContent: 'center' },
  close: { position: 'absolute', right: space.s },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ground },
  list: { flexGrow: 1, padding: space.m, gap: space.m, backgroundColor: colors.ground },
  card: {
    minHeight: childTouch,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  narrow: { flexDirection: 'column', alignItems: 'stretch' },
  about: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 88, height: 66, borderRadius: radius.m },
  waiting: { position: 'absolute', left: space.xs, bottom: space.xs },
  words: { flex: 1 },
  states: { flexDirection: 'row', gap: space.s },
  state: {
    minWidth: 116,
    padding: space.s,
    borderRadius: radius.m,
    alignItems: 'center',
    backgroundColor: colors.ground,
  },
  // Only where the row has a width of its own: on a phone it would take that of the words beside it.
  half: { flex: 1 },
  done: { backgroundColor: colors.greenPale },
});
