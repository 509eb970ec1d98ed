import { updateAnimal } from '../../api/account';
import { DONE, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import { wish } from '../../app/change';
import { changeFamily, isSoInCloud, refreshFamily, withMember } from '../../app/members/refreshFamily';
import { ofApp } from '../../app/ofApp';
import { askPerson, tellTrouble } from '../../app/talk';
import { ownFamilyRow } from '../../app/users';
import { cropTexts } from '../../capture/cropper/texts';
import { type Sending, sendWork } from '../../capture/handIn';
import { makeWith } from '../../capture/sources/sources';
import { openTool } from '../../capture/Tool';
import { inTurnFor } from '../../outbox/deliver';
import { inTheNameOf, ownerIn } from '../../outbox/owner';
import { drop, unsentFor } from '../../outbox/parcels';
import { chooseFace } from './ChooseFace';
import { accountTexts } from './texts';

export const PROFILE = { kind: 'user/profile' } as const;
/** A photo on its way speaks of an avatar, and shows by itself that it has arrived. */
export const ofPhotos: Sending = {
  isQuiet: true,
  texts: {
    stays: accountTexts.photoStays,
    failureMsg: accountTexts.changeImageFail,
    notArrived: accountTexts.photoWaits,
    notKept: accountTexts.photoNotKept,
    sendNow: accountTexts.uploadNow,
  },
};

/** Of several that were chosen one after the other only the last counts. */
const choices = ofApp(() => ({ last: 0 }));
function chooseNow(app: App): () => boolean {
  const all = choices(app);
  const mine = ++all.last;
  return () => all.last === mine;
}

/** Gives whoever is signed in another face: a photo taken or picked, and framed, or an animal. */
export async function changeFace(app: App, member: FamilyMemberRecord): Promise<void> {
  const choice = await chooseFace(app);
  if (!choice) return;
  // The cloud gives a face to whoever sends it.
  const isStillIn = () => isSameId(app.state.asyncStorage.id, member.permit_user);
  if (typeof choice === 'object') {
    if ((await mayReplace(app, member)) && isStillIn()) await takeAnimal(app, choice.animal);
    return;
  }
  const photo = await makeWith(app, choice, { mostPhotos: 1, isOwnFace: true });
  const face = photo && (await openTool(app, 'ImageCropper', { photoUri: photo.path }));
  if (!face || !isStillIn()) return void photo?.letGo?.();
  chooseNow(app);
  await sendWork(app, { ...face, letGo: photo.letGo }, PROFILE, ofPhotos);
}

/** An animal makes a photo disappear for good. */
const mayReplace = async (app: App, { permit_img }: FamilyMemberRecord): Promise<boolean> =>
  !permit_img || (await askPerson(app, cropTexts, 'doYouUpload', ['yes', 'no'])) === 'yes';

const showAnimal = (app: App, permit_bg_id: string): void =>
  changeFamily(app, (me) => ({
    ...withMember(me, app.state.asyncStorage.id ?? '', { permit_bg_id, permit_img: undefined }),
    img: undefined,
  }));
async function takeAnimal(app: App, animal: string): Promise<void> {
  const isLast = chooseNow(app);
  const sender = inTheNameOf(app);
  const waitingPhoto = unsentFor(app, PROFILE);
  const send = async (): Promise<Reply> =>
    isLast() ? updateAnimal(sender, animal) : { result: DONE, data: undefined };
  const face = wish(app, {
    what: 'face',
    show: () => isLast() && showAnimal(app, animal),
    // A photo may be on its way.
    send: () => inTurnFor({ whose: ownerIn(sender), target: PROFILE }, send),
    isThere: () => isSoInCloud(app, (me) => !me.img && isSameId(ownFamilyRow(me)?.permit_bg_id, animal)),
  });
  const reply = await whileBusy(app, face);
  if (!reply || !isLast()) return;
  if (reply.result === DONE) {
    // It would take the animal's place.
    if (waitingPhoto) await drop(waitingPhoto);
    return void refreshFamily(app);
  }
  const retry = () => void takeAnimal(app, animal);
  await tellTrouble(app, reply, { retry, refusal: 'operationFailure' });
}
