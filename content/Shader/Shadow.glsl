uniform float shadowStrength;

vec4 Shade() { return vec4(.02, .05, .13, shadowStrength); }
