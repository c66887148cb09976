import { isClean } from './isClean';

/** npm run check: types, lint and format; with --write it puts right what it can. */
process.exitCode = isClean(process.argv.includes('--write')) ? 0 : 1;
