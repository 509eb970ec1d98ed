/*
 * Catches an error thrown while its children are drawn and shows what `instead` returns; calling
 * the function handed to `instead` tries the children again.
 */
import { Component, type ReactNode } from 'react';

interface Props {
  instead: (again: () => void) => ReactNode;
  children: ReactNode;
}
/** What can't be drawn takes nothing around it along. */
export class Guarded extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  private again = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.instead(this.again) : this.props.children;
  }
}
