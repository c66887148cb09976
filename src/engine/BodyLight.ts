import { GlProgram, Matrix, Shader, Texture, UniformGroup } from './pixi';

/** The light of a place, as hex colours. */
export interface Light {
  /** Lies over a whole body, as glass would. */
  readonly tint: string;
  /** Catches the edge that looks towards the light; a fourth pair of digits says how much. */
  readonly edge: string;
}

const VERTEX = `in vec2 aPosition;
in vec2 aUV;
out vec2 vPlace;
out vec4 vColor;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uColor;
uniform vec4 uWorldColorAlpha;
void main() {
  mat3 whole = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix;
  gl_Position = vec4((whole * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
  vPlace = aUV;
  vColor = uColor * uWorldColorAlpha;
}`;

/**
 * Where the picture ends a little further on, towards the light, is its edge: that lies before a body and above him, as
 * in his shading. Ink stays dark, and so he keeps his outline. What lies beside the picture in its sheet doesn't count.
 */
const FRAGMENT = `in vec2 vPlace;
in vec4 vColor;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform mat3 uTextureMatrix;
uniform vec4 uPart;
uniform vec2 uPixel;
uniform vec3 uTint;
uniform vec4 uEdge;
vec4 at(vec2 place) {
  return texture(uTexture, (uTextureMatrix * vec3(place, 1.0)).xy);
}
float covers(vec2 place) {
  vec2 within = step(uPart.xy, place) * step(place, uPart.zw);
  return at(place).a * within.x * within.y;
}
void main() {
  vec4 own = at(vPlace);
  float covered = covers(vPlace + uPixel * vec2(1.7, -2.2)) + covers(vPlace + uPixel * vec2(2.7, -3.4));
  float painted = smoothstep(0.12, 0.36, max(own.r, max(own.g, own.b)));
  float edge = (1.0 - covered * 0.5) * painted * uEdge.a;
  vec3 color = own.rgb * uTint;
  finalColor = vec4(color + uEdge.rgb * edge * (own.a - color), own.a) * vColor;
}`;

/** Draws one picture of a body in the light of the place where everybody stands. */
export class BodyLight extends Shader {
  private static place: UniformGroup | null = null;

  /** From now on bodies stand in this light. */
  static shine({ tint, edge }: Light): void {
    BodyLight.place ??= new UniformGroup({
      uTint: { value: new Float32Array(3), type: 'vec3<f32>' },
      uEdge: { value: new Float32Array(4), type: 'vec4<f32>' },
    });
    const { uTint, uEdge } = BodyLight.place.uniforms as Record<string, Float32Array>;
    uTint.set(channels(tint).slice(0, 3));
    uEdge.set(channels(edge));
  }

  static get shines(): boolean {
    return BodyLight.place !== null;
  }

  private shown = Texture.EMPTY;

  constructor() {
    super({
      glProgram: GlProgram.from({ vertex: VERTEX, fragment: FRAGMENT, name: 'body-light' }),
      resources: {
        uTexture: Texture.EMPTY.source,
        place: BodyLight.place,
        picture: {
          uTextureMatrix: { value: new Matrix(), type: 'mat3x3<f32>' },
          uPart: { value: new Float32Array(4), type: 'vec4<f32>' },
          uPixel: { value: new Float32Array(2), type: 'vec2<f32>' },
        },
      },
    });
  }

  get texture(): Texture {
    return this.shown;
  }
  set texture(texture: Texture) {
    this.shown = texture;
    const { source, textureMatrix, orig, trim } = texture;
    const { x, y, width, height } = trim ?? { x: 0, y: 0, width: orig.width, height: orig.height };
    this.resources.uTexture = source;
    const { uniforms } = this.resources.picture;
    uniforms.uTextureMatrix = textureMatrix.mapCoord;
    uniforms.uPart.set([
      x / orig.width,
      y / orig.height,
      (x + width) / orig.width,
      (y + height) / orig.height,
    ]);
    uniforms.uPixel.set([1 / orig.width, 1 / orig.height]);
  }
}

const channels = (color: string): number[] =>
  [1, 3, 5, 7].map((i) => Number.parseInt(color.slice(i, i + 2) || 'ff', 16) / 255);
