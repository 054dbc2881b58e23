// The light of a scene, for both stages of every shader.
precision highp float;
uniform vec3 eye, toSun, sunLight, skyLight, equatorLight, groundLight;
uniform float floodlights, roofHeight;

vec3 Ambient(vec3 n) { return mix(equatorLight, n.y > 0. ? skyLight : groundLight, abs(n.y)); }

// How many metres a place is inside the edge of the roofs, seen from above; below 0 outside. The edge is a curve around the
// point (0, 40), and `c` is the cosine of the direction from there, which is 1 towards centre field.
float FromRoofs(vec2 at) {
  vec2 off = at - vec2(0, 40);
  float away = max(length(off), .01), c = off.y / away;
  return ((7. - 32. * c) * c + 42.7) * c + 78.8 - away;
}

float Pool(vec2 at, vec2 middle, float radius) {
  vec2 off = (at - middle) / radius;
  float near = 1. / (1. + dot(off, off));
  return near * near;
}

// How many metres a place is away from the edge of the roofs' shadow; above 0 in the sun, below 0 in the shadow.
float FromShadow(vec3 at) { return FromRoofs(at.xz + toSun.xz / max(toSun.y, .2) * max(roofHeight - at.y, 0.)); }
float Sunny(float fromShadow) { return smoothstep(-.8, .8, fromShadow); }

// The share of the floodlights' light that gets to a place: each bank is aimed at a part of the field.
float Lamps(vec2 at) {
  float outfield = Pool(at, vec2(-50, 64), 36.) + Pool(at, vec2(50, 64), 36.) + Pool(at, vec2(0, 94), 38.);
  return (.14 + .82 * Pool(at, vec2(0, 16), 42.) + .7 * outfield) * (.5 + .5 * smoothstep(9., 27., FromRoofs(at)));
}

// The share of the sun's and the floodlights' light that gets to a place.
float Reach(vec3 at, float sunny) { return mix(sunny, Lamps(at.xz), floodlights); }

// The factor by which the light changes a colour of the ball park.
vec3 ParkLight(vec3 at, vec3 n, float sunny) {
  return sqrt(Ambient(n) + sunLight * Reach(at, sunny) * smoothstep(-.5, .8, dot(n, toSun)));
}
