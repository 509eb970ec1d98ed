/*
 * Lets a child make a work for a task, look at it and hand it in, and shows the teacher's comment
 * once there is one. Making and sending are separate steps: make packs the work as a parcel under
 * the task's target, useAllUnsent finds it by that same target, and handIn sends it. A comment
 * ends the making, as its card takes the place of the source tiles.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import type { UploadTarget } from '../../api/upload';
import { whileBusy } from '../../app/busy';
import type { ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { makeWork, sendAgain } from '../../capture/handIn';
import { UnsentWork } from '../../capture/sending/UnsentWork';
import { SourceTile } from '../../capture/sources/SourceTile';
import { SOURCES, type Source } from '../../capture/sources/sources';
import { WorkPreview } from '../../courses/files/WorkPreview';
import { packParcel, useAllUnsent, type Work } from '../../outbox/parcels';
import { fileExtension, mimeOf } from '../../platform/fileTypes';
import { Button } from '../../ui/Button';
import { TitledCard } from '../../ui/TitledCard';
import { colors, space } from '../../ui/theme';
import type { Task } from './loadTask';
import { TeacherSays } from './TeacherSays';
import { type TaskText, taskTexts } from './texts';

/** Recordings of all tasks lie together. */
const RECORDINGS = 27;

/** Works of the station are called by their time, and each keeps its own type. */
function asStationWork(work: Work): Work {
  // Read before the name is replaced, as the type hangs on it: frog.png made when the clock says
  // 5000 becomes 5000.png, with the type for png.
  const extension = fileExtension(work.name);
  return { ...work, name: `${Date.now()}.${extension}`, type: mimeOf(extension) };
}

interface Props extends ScreenProps {
  task: Task;
  courseId: Id;
  resourceId: Id;
  onOpen: (address: string) => void;
  onHandedIn: () => void;
  /** The teacher has marked meanwhile. */
  onLate: () => void;
}
/** The child's part: make something, look at it, hand it in; then what the teacher says. */
export function TaskWork(props: Props) {
  const { app, navigation, task, courseId, resourceId, onOpen, onHandedIn, onLate } = props;
  const text = (key: TaskText) => say(app, taskTexts, key);
  const { answer } = task;
  // The first comment counts; it is undefined when nothing was handed in or the list is empty.
  const [comment] = answer?.comment ?? [];
  const backgrounds = task.attachments.filter(({ kind }) => kind === 'image');
  // Packing and looking up must use the same target, or a packed work would not be found again for
  // this task.
  const target: UploadTarget = { kind: 'user_record/add', res_id: resourceId, course_id: courseId };
  // Parcels that were already handed in are passed over; what is left still waits for the child's
  // button.
  const ready = useAllUnsent(app, target).find(({ isHandedIn }) => !isHandedIn);
  // Once the teacher has commented, a waiting work is no longer offered, and handIn has nothing to
  // send.
  const work = comment ? undefined : ready;

  const make = async (source: Source) => {
    // The lesson names the shared course for recordings, while the target keeps the task's own
    // course. If nothing was made, nothing is packed.
    const made = await makeWork(app, {
      from: [source],
      target,
      lesson: { courseId: RECORDINGS, resourceId, resourceTitle: task.name },
      backgrounds,
      offersBlank: true,
      texts: { chooseBackground: taskTexts.selectStuff, blankSheet: taskTexts.no },
    });
    // Whoever leaves now finds it there the next time.
    if (made) await whileBusy(app, packParcel(app, asStationWork(made), target, { earlier: answer }));
  };
  const handIn = async () => {
    const texts = { failureMsg: taskTexts.uploadFail };
    // onHandedIn is called only after sendAgain reports success; after a failure the parent hears
    // nothing.
    if (work && (await sendAgain(app, work, { isQuiet: true, texts }))) onHandedIn();
  };

  // A waiting work goes before the file handed in earlier, so the child sees what the button would
  // send. With neither, the card is left out.
  const shown = work?.path ?? answer?.file;
  return (
    <>
      {shown && (
        <TitledCard title={text(work ? 'yourwork2' : 'yourwork1')}>
          <WorkPreview
            app={app}
            address={shown}
            type={work?.type}
            label={text('yourwork1')}
            onPress={() => onOpen(shown)}
          />
          {work && (
            <Button
              large
              icon="submission"
              color={colors.orange}
              title={text(answer ? 'change' : 'submit')}
              onPress={handIn}
            />
          )}
        </TitledCard>
      )}
      <UnsentWork isQuiet {...{ app, target, answer, onLate }} onArrived={onHandedIn} />
      {comment ? (
        <TitledCard title={text('teacherSays')}>
          <TeacherSays {...{ app, navigation, comment, onOpen }} />
        </TitledCard>
      ) : (
        <TitledCard title={text('method')}>
          <View style={styles.methods}>
            {SOURCES.map((source) => (
              <SourceTile
                key={source}
                source={source}
                title={text(source)}
                onPress={() => make(source)}
                style={styles.method}
              />
            ))}
          </View>
        </TitledCard>
      )}
    </>
  );
}
/**
 * Three tiles take 90% of a row and leave the rest for the gaps; where 30% would be less than 84,
 * the minimum holds and fewer may fit.
 */
const styles = StyleSheet.create({
  methods: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  method: { width: '30%', minWidth: 84 },
});
