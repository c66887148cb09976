import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultShader,
  generateTextureBatchBitGl,
  roundPixelsBitGl,
} from './pixi';

const sampled = (textures: number): string =>
  Array.from({ length: textures }, (_, i) => {
    const condition = i < textures - 1 ? `if (vTextureId < ${i}.5) ` : '';
    return `${condition}return texture(uTextures[${i}], place).a;`;
  }).join('\n');

/**
 * Where the picture ends a little further on, towards the light, is its edge: that lies before a body and above him, as
 * in his shading. Ink stays dark, and so he keeps his outline. What lies beside the picture in its sheet doesn't count.
 * Whoever has no such edge has its colour all over, as air that lies before him.
 */
const lightBit = (textures: number) => ({
  name: 'light-bit',
  vertex: {
    header: `
      in vec4 aShade;
      in vec4 aEdge;
      in vec2 aPixel;
      in vec2 aBorder;
      out vec4 vShade;
      out vec3 vEdge;
      out vec4 vAhead;
      out vec2 vBorder;`,
    main: `
      vShade = aShade;
      vEdge = aEdge.rgb;
      vAhead = aUV.xyxy + aPixel.xyxy / 16.0 * vec4(1.7, -2.2, 2.7, -3.4);
      vBorder = aBorder;`,
  },
  fragment: {
    header: `
      in vec4 vShade;
      in vec3 vEdge;
      in vec4 vAhead;
      in vec2 vBorder;
      float alphaAt(vec2 place) {
        ${sampled(textures)}
      }
      float covers(vec2 place) {
        return place.x > vBorder.x || place.y < vBorder.y ? 0.0 : alphaAt(place);
      }`,
    main: `
      vec3 lit = outColor.rgb * (1.0 - vShade.rgb);
      if (vShade.a > 0.0) {
        float covered = covers(vAhead.xy) + covers(vAhead.zw);
        float painted = smoothstep(0.12, 0.36, max(outColor.r, max(outColor.g, outColor.b)));
        lit += vEdge * (1.0 - covered * 0.5) * painted * vShade.a * (outColor.a - lit);
      } else {
        lit += vEdge * outColor.a;
      }
      outColor.rgb = lit;`,
  },
});

/** Draws everything, and bodies in their light. */
export class LitShader extends DefaultShader {
  constructor(maxTextures: number) {
    super(maxTextures);
    this.glProgram = compileHighShaderGlProgram({
      name: 'lit-batch',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), lightBit(maxTextures), roundPixelsBitGl],
    });
  }
}
