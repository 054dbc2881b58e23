uniform float shadowStrength;
in float aloft;

// A shadow gets fainter away from the feet, and there is none where the light does not reach.
vec4 Shade() { return vec4(.02, .05, .13, shadowStrength * (1. - .45 * min(aloft / 1.9, 1.)) * min(reach, 1.)); }
