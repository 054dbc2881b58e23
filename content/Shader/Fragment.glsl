// This text comes before that of every fragment shader.
// Uniforms that begin with an underscore are the properties of its materials.
in vec3 place, normal;
centroid in vec4 tint;
in vec2 uv;
in float reach, fromShadow, blur;
in vec3 inSun, inShadow;
uniform sampler2D _MainTex;
uniform vec4 _MainTex_ST, _Color;
// 0 if the surface is blended with what is behind it.
uniform float isSolid;
out vec4 result;
// 1 if the surface is in focus at any distance, as figures are.
float sharpness = 0.;

// Every shader defines this function. The colour that it returns is not multiplied by alpha.
vec4 Shade();

vec4 Straight(vec4 texel) { return vec4(texel.rgb / max(texel.a, .001), texel.a); }
vec4 MainTexel() { return texture(_MainTex, uv * _MainTex_ST.xy + _MainTex_ST.zw); }
vec4 Paint() { return Straight(MainTexel()) * _Color * tint; }

// The light on a figure: a sun that wraps round it, the sky, a cool rim that sets it off from the grass, and gloss.
vec3 FigureLight(vec3 paint, float gloss) {
  sharpness = 1.;
  vec3 n = normalize(normal), view = normalize(eye - place), base = paint * paint;
  // The floodlights come from all sides.
  vec3 direct = sunLight * reach * smoothstep(-.2 - .5 * floodlights, .85, dot(n, toSun));
  float facing = min(abs(dot(n, view)), 1.), grazing = 1. - facing;
  vec3 rim = vec3(.55, .70, 1.) * grazing * grazing * grazing * (n.y * .3 + .35) * (base * .7 + .25);
  float shine = gloss * .7 * pow(max(dot(n, normalize(toSun + view)), 0.), 12. + 70. * gloss);
  vec3 light = base * (Ambient(n) + direct + .22 * facing * (1.2 - base)) + rim + shine;
  // White cloth keeps its folds in the brightest light.
  return sqrt(light) / (1. + .1 * light * light);
}

void main() {
  vec4 color = Shade();
  // When the picture is put on the screen, a lower alpha means that a point is farther out of focus.
  float kept = 1. - .1 * blur * (1. - sharpness) * isSolid;
#ifdef CUTOUT
  // A sharp edge one pixel wide, which multisampling turns into coverage.
  float cover = clamp((color.a - .45) / max(fwidth(color.a), .0001) + .5, 0., 1.);
  if (cover < .2) discard;
  result = vec4(color.rgb, kept);
#ifdef MULTISAMPLED
  result.a *= cover;
#endif
#else
  result = vec4(color.rgb * color.a, color.a * kept);
#endif
}
