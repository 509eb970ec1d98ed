/*
 * Shows one family task on a sheet over the hall, with its description and the child's part.
 * useReply loads the task through loadTask; until it arrives a spinner stands there, and a failed
 * reply gives a notice with a retry. Once loaded, the same task goes to TaskDescription and
 * TaskWork, which share one function for opening files. TaskWork can ask for the task to be loaded
 * anew when the teacher has marked it meanwhile.
 */
import { StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import type { Id } from '../../api/records';
import type { ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { useReply } from '../../app/useReply';
import { openAnyFile } from '../../media/openAnyFile';
import { grown } from '../../ui/letters';
import { NotArrived } from '../../ui/list/NotArrived';
import { RoundButton } from '../../ui/RoundButton';
import { ScrollArea } from '../../ui/ScrollArea';
import { Spinner } from '../../ui/Spinner';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { HallCover } from '../hall/HallCover';
import { loadTask } from './loadTask';
import { TaskDescription } from './TaskDescription';
import { TaskWork } from './TaskWork';
import { taskTexts } from './texts';

/** Narrower columns would break the words of a teacher's page. */
const ABREAST = 500;

interface Props extends ScreenProps {
  courseId: Id;
  resourceId: Id;
  /**
   * Called by the cover as well as by the back button in the bar.
   */
  onClose: () => void;
  /**
   * Handed on to TaskWork unchanged; the sheet neither closes nor loads anew by itself after a
   * hand-in.
   */
  onHandedIn: () => void;
}
/** One task of the family: what there is to do, and what has become of it. */
export function EvalTask({ courseId, resourceId, onClose, onHandedIn, ...screen }: Props) {
  const { app } = screen;
  // The sheet takes 95% of the window's width up to 1000: a window of 800 gives 760, while one of
  // 1200 would give 1140 and stays at 1000.
  const { width, height } = useWindow();
  // Changed ids load the other task; askAnew repeats the request for the same one.
  const [reply, askAnew] = useReply(() => loadTask(app, courseId, resourceId), [courseId, resourceId]);
  // Undefined while waiting and after a failure alike. The lower part tells the two apart by
  // whether there is a reply at all.
  const task = reply?.result === DONE ? reply.data : undefined;
  // Two columns need room for the words too. If grown(500) gives 500, a window 600 wide gets them
  // when it lies across but not upright; if larger letters make it 800, that window keeps one
  // column either way.
  const isAcross = useShape().endsWith('Across');
  // What there is to do stands beside the child's part, which else lies below the edge of a phone.
  const isWide = (isAcross || width >= 700) && width >= grown(ABREAST);
  // The name is the task's and not the file's, so attachments, the child's work and the teacher's
  // file open under the same title.
  const open = (address: string) => openAnyFile(app, address, { name: task?.name });
  return (
    <HallCover onClose={onClose}>
      <View style={[styles.sheet, { width: Math.min(width * 0.95, 1000), height: height * 0.94 }]}>
        <View style={styles.bar}>
          <RoundButton
            icon="back"
            label={say(app, taskTexts, 'return')}
            size={childTouch}
            color={colors.white}
            onPress={onClose}
          />
          <Txt
            accessibilityRole="header"
            bold
            kind="title"
            center
            lines={1}
            color={colors.white}
            style={styles.name}
          >
            {task?.name}
          </Txt>
        </View>
        {task ? (
          <ScrollArea contentContainerStyle={[styles.page, isWide && styles.columns]}>
            <View style={[styles.column, isWide && styles.half]}>
              <TaskDescription app={app} task={task} onOpen={open} />
            </View>
            <View style={[styles.column, isWide && styles.half]}>
              <TaskWork
                {...screen}
                {...{ task, courseId, resourceId, onHandedIn }}
                onOpen={open}
                onLate={askAnew}
              />
            </View>
          </ScrollArea>
        ) : (
          <View style={styles.middle}>
            {reply ? (
              <NotArrived
                text={say(app, taskTexts, 'getFail')}
                retry={say(app, taskTexts, 'retry')}
                onRetry={askAnew}
              />
            ) : (
              <Spinner />
            )}
          </View>
        )}
      </View>
    </HallCover>
  );
}
/**
 * Clipping with overflow keeps the square corners of the bar and the page inside the sheet's
 * rounded ones. flexGrow on the page lets its ground fill the sheet when a task is short.
 */
const styles = StyleSheet.create({
  sheet: { borderRadius: radius.l, backgroundColor: colors.blueDark, overflow: 'hidden' },
  bar: {
    minHeight: 52,
    paddingHorizontal: space.xs,
    flexDirection: 'row',
    alignItems: 'center',
  },
  /** As far from the right edge as from the button. */
  name: { flex: 1, marginRight: childTouch },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ground },
  page: { flexGrow: 1, padding: space.m, gap: space.m, backgroundColor: colors.ground },
  columns: { flexDirection: 'row', alignItems: 'flex-start' },
  column: { gap: space.m },
  half: { flex: 1 },
});
