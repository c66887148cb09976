/** The name under which the advertising views know the same helpers. */
export { Math2 as pMath2 } from '../foundation/Math2';
