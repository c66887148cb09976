import { isClean } from './isClean';

/** npm run check: checks types, lint and format. With --write it also fixes what it can. */
process.exitCode = isClean(process.argv.includes('--write')) ? 0 : 1;
