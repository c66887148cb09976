import {
  GlProgram,
  BlurFilter as PixiBlur,
  Filter as PixiFilter,
  ColorMatrixFilter as PixiMatrix,
} from './pixi';
import { stage } from './Stage';

/**
 * A filter for displays. Lengths are in stage pixels. Its PixiJS filter is created when it is first drawn, so never in
 * Node.
 */
export abstract class Filter {
  /**
   * The colour factors of a filter that only multiplies colours. The display is tinted with them directly, without a
   * filter pass.
   */
  readonly tint: readonly number[] | null = null;
  private made: PixiFilter | null = null;

  get native(): PixiFilter {
    this.made ??= this.make();
    return this.made;
  }

  protected abstract make(): PixiFilter;
}

/** Four rows of five numbers: factors for red, green, blue and alpha, and an offset from 0 to 255. */
export class ColorMatrixFilter extends Filter {
  constructor(
    readonly matrix: readonly number[],
    override readonly tint: readonly number[] | null = null,
  ) {
    super();
  }

  /** Multiplies the colours. A factor of 1 leaves a channel as it is, a negative one counts as 0. */
  static tint(red: number, green: number, blue: number): ColorMatrixFilter {
    const colour = [red, green, blue].map((factor) => Math.max(0, factor));
    return new ColorMatrixFilter(
      [red, 0, 0, 0, 0, 0, green, 0, 0, 0, 0, 0, blue, 0, 0, 0, 0, 0, 1, 0],
      colour.some((factor) => factor > 1) ? null : colour,
    );
  }

  protected make(): PixiFilter {
    const filter = new PixiMatrix();
    filter.matrix = this.matrix.map((v, i) => (i % 5 === 4 ? v / 255 : v)) as typeof filter.matrix;
    return filter;
  }
}

export class BlurFilter extends Filter {
  constructor(
    readonly blurX: number,
    readonly blurY: number,
  ) {
    super();
  }

  protected make(): PixiFilter {
    const scale = stage.scaleY;
    return new PixiBlur({ strengthX: this.blurX * scale, strengthY: this.blurY * scale, quality: 2 });
  }
}

const GLOW_VERTEX = `in vec2 aPosition;
out vec2 vTextureCoord;
uniform vec4 uInputSize;
uniform vec4 uOutputFrame;
uniform vec4 uOutputTexture;
void main() {
  vec2 position = aPosition * uOutputFrame.zw + uOutputFrame.xy;
  position.x = position.x * (2.0 / uOutputTexture.x) - 1.0;
  position.y = position.y * (2.0 * uOutputTexture.z / uOutputTexture.y) - uOutputTexture.z;
  gl_Position = vec4(position, 0.0, 1.0);
  vTextureCoord = aPosition * (uOutputFrame.zw * uInputSize.zw);
}`;

const GLOW_FRAGMENT = `in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec3 uColor;
uniform float uReach;
uniform float uPower;
void main() {
  vec4 own = texture(uTexture, vTextureCoord);
  float near = 0.0;
  for (int ring = 1; ring <= 2; ring++) {
    for (int i = 0; i < 8; i++) {
      float turn = float(i) * 0.785398;
      vec2 offset = vec2(cos(turn), sin(turn)) * uReach * float(ring) * 0.5 * uInputSize.zw;
      near += texture(uTexture, vTextureCoord + offset).a;
    }
  }
  float glow = clamp(near / 16.0 * uPower, 0.0, 1.0) * (1.0 - own.a);
  finalColor = own + vec4(uColor * glow, glow);
}`;

/** An even coloured glow around the content of the display. */
export class GlowFilter extends Filter {
  constructor(
    readonly color: number,
    readonly alpha: number,
    readonly blur: number,
    readonly strength: number,
  ) {
    super();
  }

  protected make(): PixiFilter {
    const rgb = [(this.color >> 16) / 255, ((this.color >> 8) & 255) / 255, (this.color & 255) / 255];
    const blur = this.blur * stage.scaleY;
    return new PixiFilter({
      glProgram: GlProgram.from({ vertex: GLOW_VERTEX, fragment: GLOW_FRAGMENT, name: 'glow' }),
      padding: Math.ceil(blur * 3),
      resources: {
        glowUniforms: {
          uColor: { value: new Float32Array(rgb), type: 'vec3<f32>' },
          uReach: { value: blur * 2, type: 'f32' },
          uPower: { value: this.alpha * this.strength * 1.6, type: 'f32' },
        },
      },
    });
  }
}
