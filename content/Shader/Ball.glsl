// Bright from every side and dark at the rim, so that it can be found against grass, crowd, sky and white shirts.
vec4 Shade() {
  sharpness = 1.;
  vec3 n = normalize(normal);
  float rim = smoothstep(.2, .55, dot(n, normalize(eye - place)));
  return vec4(Paint().rgb * (.9 + .1 * dot(n, toSun)) * mix(.3, 1., rim), 1);
}
