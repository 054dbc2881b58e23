// Stands before every shader. Uniforms that begin with an underscore are the properties of its materials.
precision highp float;
in vec3 place, normal;
centroid in vec4 tint;
in vec2 uv;
uniform vec3 eye, toSun, sunLight, skyLight, equatorLight, groundLight;
uniform float floodlights, roofHeight;
uniform sampler2D _MainTex;
uniform vec4 _MainTex_ST, _Color;
out vec4 result;

// Each shader's own; the colour is not multiplied by alpha.
vec4 Shade();

vec4 Straight(vec4 texel) { return vec4(texel.rgb / max(texel.a, .001), texel.a); }
vec4 MainTexel() { return texture(_MainTex, uv * _MainTex_ST.xy + _MainTex_ST.zw); }
vec4 Paint() { return Straight(MainTexel()) * _Color * tint; }

vec3 Ambient(vec3 n) { return mix(equatorLight, n.y > 0. ? skyLight : groundLight, abs(n.y)); }

// Above 0 inside the edge of the roofs, as seen from above: it lies about this point, by the cosine of the way to centre field.
float FromRoofs(vec2 at) {
  vec2 off = at - vec2(0, 40);
  float away = max(length(off), .01), c = off.y / away;
  return ((7. - 32. * c) * c + 42.7) * c + 78.8 - away;
}

float Pool(vec2 middle, float radius) {
  vec2 off = (place.xz - middle) / radius;
  float near = 1. / (1. + dot(off, off));
  return near * near;
}

// The share of the sun's or the floodlights' light that gets here.
float Reach() {
  float sun = 1., lamps = 1.;
  if (floodlights < 1.) {
    sun = smoothstep(-.8, .8, FromRoofs(place.xz + toSun.xz / max(toSun.y, .2) * max(roofHeight - place.y, 0.)));
  }
  if (floodlights > 0.) {
    // Each bank is aimed at a part of the field, and little strays into the stands.
    float pools = .82 * Pool(vec2(0, 16), 42.) + .7 * (Pool(vec2(-50, 64), 36.) + Pool(vec2(50, 64), 36.) + Pool(vec2(0, 94), 38.));
    lamps = (.14 + pools) * (.5 + .5 * smoothstep(9., 27., FromRoofs(place.xz)));
  }
  return mix(sun, lamps, floodlights);
}

vec3 ParkLight(vec3 paint) {
  vec3 n = normalize(normal);
  return paint * sqrt(Ambient(n) + sunLight * Reach() * smoothstep(-.5, .8, dot(n, toSun)));
}

// The light on a figure: a sun that wraps round it, the sky, a cool rim that sets it off from the grass, and gloss.
vec3 FigureLight(vec3 paint, float gloss) {
  vec3 n = normalize(normal), view = normalize(eye - place), base = paint * paint;
  vec3 direct = sunLight * Reach() * smoothstep(-.2, .85, dot(n, toSun));
  float facing = min(abs(dot(n, view)), 1.), grazing = 1. - facing;
  vec3 rim = vec3(.55, .70, 1.) * grazing * grazing * grazing * (n.y * .3 + .35) * (base * .7 + .25);
  float shine = gloss * .7 * pow(max(dot(n, normalize(toSun + view)), 0.), 12. + 70. * gloss);
  return sqrt(base * (Ambient(n) + direct + .22 * facing * (1.2 - base)) + rim + shine);
}

void main() {
  vec4 color = Shade();
#ifdef CUTOUT
  // A sharp edge one pixel wide, which multisampling turns into coverage.
  float cover = clamp((color.a - .45) / max(fwidth(color.a), .0001) + .5, 0., 1.);
  if (cover < .2) discard;
  result = vec4(color.rgb, cover);
#else
  result = vec4(color.rgb * color.a, color.a);
#endif
}
