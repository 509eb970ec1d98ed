import type { FamilyMemberRecord, Language, Region } from '../api/records';
import type { App } from '../app/App';
import { beginBusy, whileBusy } from '../app/busy';
import { exchangeToken, replyZOAFamily } from '../app/companion';
import { openFromMessage } from '../app/launcher/openFromMessage';
import { swapTo } from '../app/members/swapTo';
import { isDialogOpen } from '../app/openDialogs';
import { textOf } from '../app/pack';
import { restartRouting } from '../app/routing';
import { logout } from '../app/session';
import { asLanguage, asRegion } from '../app/settingKeys';
import { setMessageRead } from '../app/unread';
import { waits } from '../app/waits';
import { isChildAlone, openKidHome } from '../grownUps/sides';
import { storage } from '../platform/storage';
import { showToast } from '../ui/toast';
import { clearTray } from './messages/badge';
import { getDeliveredNotification } from './messages/intake';
import { type NotificationLink, readNotificationLink } from './messages/notificationLink';
import { translateResourceId } from './translateResource';

const say = (app: App, key: Parameters<typeof textOf<keyof App['_langPack']>>[2], names = {}): string =>
  textOf(app._langPack, app.state.language, key, names);
const done = (app: App): void => app.put({ apnAlertIsShown: false });

/** Links of the companion parents' app, and those that push messages stand for. */
export function handleUrlScheme(app: App, result?: { url?: string }): void {
  const url = result?.url ?? '';
  const [, query] = /^(?:zoakids|plumgrove):\/\/callfromzoafamily\?([^?]*token=[^?]*)$/.exec(url) ?? [];
  if (query) return handover(app, query);
  if (/^(zoakids|plumgrove):\/\/requestfromzoafamily\?request=token[^?]*$/.test(url))
    return answerRequest(app);
  const link = app.state.asyncStorage.familyToken ? readNotificationLink(url) : undefined;
  if (link) followMessage(app, link);
  else done(app);
}

function answerRequest(app: App): void {
  const end = beginBusy(app);
  const reply = () => void replyZOAFamily(app).finally(end);
  setTimeout(
    () => showToast(say(app, 'replyCounterApp'), { place: 'center', onHidden: reply }),
    waits.linkHandover,
  );
}

/** The companion app hands over its sign-in: whose it is, the user decides. */
function handover(app: App, query: string): void {
  const fields = new URLSearchParams(query.replace(/\+/g, '%2B'));
  const { token_uid } = app.state.asyncStorage;
  if (isChildAlone(app)) return done(app);
  if (token_uid && String(token_uid) === fields.get('userId')) {
    const onPress = () => done(app);
    return app._alert(say(app, 'message'), say(app, 'alreadySync'), [{ text: say(app, 'iGotIt'), onPress }]);
  }
  if (isDialogOpen(app, 'PendingLink')) return done(app);
  const signIn = {
    token: fields.get('token') ?? '',
    region: asRegion(fields.get('region')) ?? ('hk' as const),
    language: asLanguage(fields.get('lang')) ?? ('zh' as const),
  };
  app._alert(say(app, 'message'), say(app, 'doYouSwapAccount', { userName: fields.get('name') ?? '' }), [
    { text: say(app, 'yes'), onPress: () => void takeHandover(app, signIn) },
    { text: say(app, 'no'), onPress: () => done(app) },
  ]);
}

/** Nobody is signed out for a token that turns out to be worth nothing. */
async function takeHandover(
  app: App,
  { token, region, language }: { token: string; region: Region; language: Language },
) {
  done(app);
  const own = await whileBusy(app, exchangeToken(app, token, region));
  if (own === null)
    return app._alert(say(app, 'message'), say(app, 'companionSignInFailed'), [{ text: say(app, 'iGotIt') }]);
  logout(app, async () => {
    app.setState({ region, language });
    await storage.setItem('zoaZariLanguage', language).catch(() => undefined);
    await storage.setItem('zoaZariRegion', region).catch(() => undefined);
    restartRouting(app, { token: own });
  });
}

function followMessage(app: App, link: NotificationLink): void {
  const { family = [], id } = app.state.asyncStorage;
  const member = family.find(({ permit_user }) => String(permit_user) === link.userId);
  if (!member) {
    done(app);
    return void getDeliveredNotification(app);
  }
  if (isChildAlone(app)) {
    done(app);
    return void clearTray();
  }
  const isMine = link.userId === String(id);
  if (isMine && !(link.title && link.body)) openMessage(app, link);
  else if (isMine) askToOpen(app, link, member);
  else askToSwap(app, link, member);
}

function askToOpen(app: App, link: NotificationLink, { permit_user_name }: FamilyMemberRecord): void {
  const text = `${link.body}\n(${say(app, 'targetReceiver')}${permit_user_name})`;
  app._alert(link.title, text, [
    { text: say(app, `openStuff.${link.kind}`), onPress: () => openMessage(app, link) },
    {
      text: say(app, 'cancel'),
      onPress: () => {
        done(app);
        void setMessageRead(app, link.messageId);
        void getDeliveredNotification(app);
      },
    },
  ]);
}

function askToSwap(app: App, link: NotificationLink, member: FamilyMemberRecord): void {
  const offer = `${say(app, 'swapAccountRequired1')}"${member.permit_user_name}"${say(app, 'swapAccountRequired2')}`;
  const swap = () => {
    done(app);
    void swapTo(app, member);
    void clearTray();
  };
  const leave = () => {
    done(app);
    void getDeliveredNotification(app);
  };
  app._alert(link.title, `${link.body}\n\n${offer}`, [
    { text: say(app, 'yes'), onPress: swap },
    { text: say(app, 'no'), onPress: leave },
  ]);
}

function openMessage(app: App, link: NotificationLink): void {
  done(app);
  void setMessageRead(app, link.messageId);
  openKidHome(app, { newsBadgeNum: 0 });
  setTimeout(() => {
    openKind(app, link);
    void clearTray();
  }, waits.afterModal);
}

function openKind(app: App, { kind, id, kindTitle }: NotificationLink): void {
  const { navigator } = app.state;
  if (kind === 'course') navigator?.push('KidHome2', { courseId: id, courseName: kindTitle });
  else if (kind === 'resource') void translateResourceId(app, id);
  else if (kind === 'meeting') navigator?.navigate('ZoomList');
  else {
    const [course_id, res_id, ...type] = id.split('_');
    openFromMessage(app, { data: { course_id, res_id, res_type: type.join('_'), res_name: kindTitle } });
  }
}
