import { say } from '../../app/talk';
import { Reg3 } from '../registration/Reg3';
import { mainlandTexts } from './texts';

/** A family that brings no child gets one to try the app with, unless the cloud has none for it. */
export class NewFamily extends Reg3 {
  protected async finish() {
    if (this.family.length === 1) await this.join(this.trialChild(), true);
    super.finish();
  }
  private trialChild() {
    const { first_name: parent = '' } = this.app.state.asyncStorage;
    return { first_name: say(this.app, mainlandTexts, 'childOf', { parent }), sex: 'M', grade_type: 'K3' };
  }
}
