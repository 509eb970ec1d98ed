import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import type { FuncType } from '../../app/permissions';
import { checkMultiplePermissions } from '../../app/permissions';
import { openTool } from '../Tool';
import type { VoiceOwner } from '../voice/voiceRecords';
import type { Work } from '../work';
import { type Background, chooseBackground } from './Backgrounds';
import { film, photograph, type Shot } from './camera';
import { pickFilm, pickPhotos } from './pick';

/** All that a family can make something with, in the order in which it is offered. */
export const SOURCES = [
  'videoCamera',
  'videoLibrary',
  'photoCamera',
  'photoLibrary',
  'voiceRecorder',
  'sketchBoard',
] as const;
export type Source = (typeof SOURCES)[number];

export interface Making extends Shot {
  /** It goes off as soon as it is made: so the recorder and the drawing board ask whether it is meant. */
  isSentAtOnce?: boolean;
  /** How many photos may be picked; several become one PDF file. */
  mostPhotos?: number;
  /** What may lie under a drawing; of several the user chooses one, and without any it is white paper. */
  backgrounds?: readonly Background[];
  /** White paper is one of the choices. */
  offersBlank?: boolean;
  /** Whose recordings the recorder offers besides a new one. */
  lesson?: VoiceOwner & { resourceId: Id };
}
interface Way {
  needs?: FuncType;
  /** Gives nothing when nothing was made. */
  open: (app: App, making: Making) => Promise<Work | undefined>;
}

const WAYS: Record<Source, Way> = {
  videoCamera: { needs: 'videoCamera', open: film },
  videoLibrary: { open: pickFilm },
  photoCamera: { needs: 'photoCamera', open: photograph },
  photoLibrary: { open: (app, { mostPhotos, ...manner }) => pickPhotos(app, manner, mostPhotos) },
  voiceRecorder: {
    needs: 'voiceRecorder',
    open: (app, { lesson, isSentAtOnce }) =>
      openTool(app, 'VoiceRecorder', { ...lesson, userId: app.state.asyncStorage.id, isSentAtOnce }),
  },
  sketchBoard: { open: draw },
};

async function draw(app: App, making: Making): Promise<Work | undefined> {
  const { offersBlank, isSentAtOnce, language, lesson } = making;
  // A teacher may list a picture twice.
  const backgrounds = [...new Map(making.backgrounds?.map((one) => [one.address, one])).values()];
  const isChoice = backgrounds.length > (offersBlank ? 0 : 1);
  const chosen = isChoice
    ? await chooseBackground(app, { manner: making, backgrounds, offersBlank })
    : (backgrounds[0] ?? 'blank');
  if (!chosen) return undefined;
  const background = chosen === 'blank' ? undefined : chosen;
  return openTool(app, 'DragAndDrop', {
    background,
    resourceId: lesson?.resourceId,
    language,
    isSentAtOnce,
  });
}

/** Opens the tool as soon as the device allows it; if it doesn't, the user has been told. */
export async function makeWith(app: App, source: Source, making: Making): Promise<Work | undefined> {
  const { needs, open } = WAYS[source];
  let isAllowed = !needs;
  if (needs)
    await checkMultiplePermissions(app, needs, () => {
      isAllowed = true;
    });
  return isAllowed ? open(app, making) : undefined;
}
