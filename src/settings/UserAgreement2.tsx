/*
 * Shows one agreement at a time below a bar of tabs. A tap on a tab sets shown in the state, and
 * both the bar and AgreementPage follow it. No onProgress is passed, so how far a page has loaded
 * changes nothing here.
 */
import { StyleSheet, View } from 'react-native';
import { bannerHeader } from '../app/bannerHeader';
import { Screen } from '../app/Screen';
import { colors } from '../ui/theme';
import { AgreementPage } from './agreements/AgreementPage';
import { AgreementTabs } from './agreements/AgreementTabs';
import { type Agreement, agreementsToRead } from './agreements/agreements';

interface Params {
  /** Only this one; without it all of them, each behind a tab. */
  node?: Agreement;
}
declare module '../app/navigation' {
  interface RouteParams {
    UserAgreement2: Params;
  }
}

/** Agreements to read. Nothing is accepted here. */
export class UserAgreement2 extends Screen<Params, { shown: Agreement }> {
  static navigationOptions = bannerHeader;
  /**
   * With node a list of one; otherwise three entries in 'cn' and five elsewhere.
   */
  private readonly agreements = this.params.node
    ? [this.params.node]
    : agreementsToRead(this.app.state.region);
  /**
   * Has to stay below agreements, which it reads: class fields are set from top to bottom.
   */
  state = { shown: this.agreements[0] };

  render() {
    const { app, agreements } = this;
    const { shown } = this.state;
    return (
      <View style={styles.page}>
        <AgreementTabs
          app={app}
          agreements={agreements}
          shown={shown}
          onChoose={(next) => this.setState({ shown: next })}
        />
        <AgreementPage app={app} agreement={shown} />
      </View>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
