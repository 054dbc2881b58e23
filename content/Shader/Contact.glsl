// The dark spot between a figure and the ground, which is there in any light.
vec4 Shade() {
  sharpness = 1.;
  return vec4(.02, .03, .06, tint.a * MainTexel().a);
}
