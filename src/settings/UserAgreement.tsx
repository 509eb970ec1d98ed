/*
 * Leads through the agreements of the region page by page and sends one joint answer at the end.
 * AgreementPage reports its loading to follow, and 'done' frees the answer buttons; accept then
 * steps on, or calls finish after the last page. finish bundles the local change, the request and
 * a check into one wish. Only a reply of DONE leads on to the stored setting, the Router route and
 * the callback, in that order.
 */
import { acceptAgreements } from '../api/account';
import { DONE } from '../api/ask';
import type { YesNo } from '../api/records';
import { bannerHeader } from '../app/bannerHeader';
import { whileBusy } from '../app/busy';
import { wish } from '../app/change';
import { withGrownUp } from '../app/grownUp';
import { changeFamily, isSoInCloud } from '../app/members/refreshFamily';
import { Screen, type ScreenProps } from '../app/Screen';
import { changeSettings } from '../app/settingKeys';
import { askToSignOut } from '../app/signOut';
import { say, tellTrouble } from '../app/talk';
import type { Progress } from '../courses/ListState';
import { Button } from '../ui/Button';
import { AgreementPage } from './agreements/AgreementPage';
import { agreementsToAccept } from './agreements/agreements';
import { PageAndAnswers } from './agreements/PageAndAnswers';
import { type SettingText, settingTexts } from './texts';

interface Params {
  /** Runs once all is accepted. */
  callback: () => void;
}
declare module '../app/navigation' {
  interface RouteParams {
    UserAgreement: Params;
  }
}
interface State {
  /** Which of the agreements is shown. */
  place: number;
  /** Only what has arrived can be accepted. */
  progress: Progress;
}

/** A parent reads and accepts one agreement after the other, or signs out again. */
export class UserAgreement extends Screen<Params, State> {
  /**
   * The null comes after the spread, so it replaces whatever the banner has on its left.
   */
  static navigationOptions = (context: ScreenProps) => ({ ...bannerHeader(context), left: null });
  state: State = { place: 0, progress: 'busy' };
  private readonly agreements = agreementsToAccept(this.app.state.region);

  protected onBackPress() {
    if (this.state.place > 0) this.show(this.state.place - 1);
    else this.leave();
    return true;
  }
  /**
   * Both change together: a page that has just been opened must begin as 'busy', or its buttons
   * would still be enabled by the page before.
   */
  private show = (place: number) => this.setState({ place, progress: 'busy' });
  private follow = (progress: Progress) => this.setState({ progress });
  private leave = () => void askToSignOut(this.app);

  private accept = () => {
    // In 'cn' there is one agreement, so at place 0 next is 1, which is not below 1, and finish
    // runs without an answer about news. Elsewhere there are three, and accept leads from 0 to 1
    // to 2.
    const next = this.state.place + 1;
    if (next < this.agreements.length) this.show(next);
    else void this.finish();
  };
  private finish = async (subscription?: YesNo): Promise<void> => {
    const { app } = this;
    const answer = wish(app, {
      what: 'agreements',
      // Without an answer about news the spread adds nothing, and the change holds is_read alone.
      // 'N' is a non-empty string, so it counts as an answer here and in isThere.
      show: () => changeFamily(app, () => ({ is_read: 'Y', ...(subscription && { subscription }) })),
      send: () => acceptAgreements(app, subscription),
      isThere: () =>
        isSoInCloud(app, (me) => me.is_read === 'Y' && (!subscription || me.subscription === subscription)),
    });
    const reply = await whileBusy(app, answer);
    if (!reply) return;
    if (reply.result !== DONE)
      return tellTrouble(app, reply, {
        refusal: 'putDataFailure',
        // Starts over with the same answer, so nobody has to choose about news again.
        retry: () => void this.finish(subscription),
      });
    void changeSettings(app, { userAgreement: true });
    // The setting above is written even if the screen has closed meanwhile; only the navigation
    // and the callback are dropped.
    if (this.isClosed) return;
    // Back to the way in, which goes on from here.
    this.navigation.navigate('Router');
    this.params.callback();
  };

  /** No home has asked yet who is there. */
  private answer(title: SettingText, onPress: () => void, kind?: 'plain') {
    return (
      <Button
        title={say(this.app, settingTexts, title)}
        kind={kind}
        disabled={this.state.progress !== 'done'}
        onPress={() => withGrownUp(this.app, 'ACCOUNT', onPress)}
      />
    );
  }
  render() {
    const { place } = this.state;
    const agreement = this.agreements[place];
    // This page stands last where it occurs, so its two buttons call finish directly instead of
    // accept.
    const isQuestion = agreement === 'message';
    return (
      <PageAndAnswers
        page={<AgreementPage app={this.app} agreement={agreement} onProgress={this.follow} />}
        place={place}
        count={this.agreements.length}
      >
        {isQuestion ? (
          <>
            {this.answer('newsWelcome', () => void this.finish('Y'), 'plain')}
            {this.answer('noNews', () => void this.finish('N'), 'plain')}
          </>
        ) : (
          this.answer('accept', this.accept)
        )}
        <Button
          small
          kind="quiet"
          title={say(this.app, settingTexts, isQuestion ? 'signOut' : 'dontAccept')}
          onPress={this.leave}
        />
      </PageAndAnswers>
    );
  }
}
