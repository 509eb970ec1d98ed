/** What the home asks first: a small download of its own, since nothing can be done before it is answered. */
export { InitOption } from './InitOption';
export { ParentAge } from './locks/ParentAge';
export { ParentUnlocker } from './locks/ParentUnlocker';
