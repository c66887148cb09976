/** The file that Node can read; the package's main file is not the module that it claims to be. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
