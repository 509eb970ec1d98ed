/** How families come in: one download, for these ways have much in common. */
export { Account } from './Account';
export { BindNavigator } from './binding/BindNavigator';
export { RegNavigator } from './registration/RegNavigator';
