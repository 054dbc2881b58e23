// Bright from every side, so that it can be found against grass, crowd and sky.
vec4 Shade() { return vec4(Paint().rgb * (.86 + .14 * dot(normalize(normal), toSun)), 1); }
