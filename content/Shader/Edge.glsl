// A glow along the outline.
uniform vec4 _RimColor;
uniform float _RimPower;

vec4 Shade() {
  float grazing = max(1. - abs(dot(normalize(normal), normalize(eye - place))), .0001);
  return vec4(_RimColor.rgb, _RimColor.a * pow(grazing, _RimPower));
}
