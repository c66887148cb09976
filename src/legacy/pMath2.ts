/** `Math2`, under the name that the advertising views use. */
export { Math2 as pMath2 } from '../foundation/Math2';
