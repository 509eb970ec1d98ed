import { type ParentAccount, registerInMainland } from '../../api/joining';
import { languageName, regionName } from '../../app/choosePlace';
import { entryFields, faultInMainland } from '../emailPhone';
import { KinshipChoice } from '../family/KinshipChoice';
import { type Kinship, MOTHER } from '../family/kinships';
import { Reg1 } from '../registration/Reg1';

/** In mainland China the cloud also wants to know who in the family registers. */
export class NewParent extends Reg1 {
  private kinship = this.flow.kinship ?? MOTHER;
  protected readonly faultIn = faultInMainland;
  protected readonly passwordRule = 'mixedPassword';

  private choose = (kinship: Kinship) => {
    this.kinship = kinship;
    this.forceUpdate();
  };
  protected ask({ emailPhone, password, first_name }: ParentAccount) {
    const { app } = this;
    const { relation, sex } = this.kinship;
    const place = { regionText: regionName(app), languageText: languageName(app) };
    return registerInMainland(app, {
      ...place,
      first_name,
      ...entryFields(emailPhone),
      password,
      sex,
      relation,
    });
  }
  protected renderWelcome() {
    return <KinshipChoice app={this.app} chosen={this.kinship} onChoose={this.choose} />;
  }
}
