import { LitBatcher } from './LitBatcher';
import { type Batcher, BatcherPipe, ExtensionType, type InstructionSet } from './pixi';

interface Inside {
  readonly _batchersByInstructionSet: Record<number, Record<string, Batcher>>;
}

/** Pictures of so many sheets are drawn in one go: as many as a fight shows at once, since each costs every pixel something. */
const SHEETS = 12;

/** Through here goes all that is drawn. */
export class LitBatches extends BatcherPipe {
  static override readonly extension = {
    ...BatcherPipe.extension,
    type: [ExtensionType.WebGLPipes],
  } as never;

  override buildStart(instructions: InstructionSet): void {
    const { _batchersByInstructionSet: batchers } = this as unknown as Inside;
    // The library begins with a kind of its own where there is none.
    batchers[instructions.uid] ??= {
      default: new LitBatcher({ maxTextures: SHEETS }),
    };
    super.buildStart(instructions);
  }
}
