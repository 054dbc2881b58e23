// Makes a picture that faces the eye out of the point where a fan's feet are. He shifts in his seat, claps now and then,
// and jumps to his feet when _Cheer (0 to 1) reaches him.
uniform float _Cheer, _Seconds;
out vec3 onFan;

// The sheet of pictures has a column for each pose of each person, and a row for each height and side from which they are seen.
const float kPeople = 8., kPoses = 3., kSides = 5., kHeights = 3.;
const float kSitting = 0., kClapping = 1., kStanding = 2.;
// The size of a sitting fan's picture in metres, and how many times larger it is when he stands.
const vec2 kSize = vec2(.84, 1.4);
const float kStandingRoom = 1.6;

void Shape() {
  vec3 ahead = normal, temper = weights.xyz;
  float beat = _Seconds * (.8 + .4 * temper.x) + 40. * temper.y;
  float joy = smoothstep(0., .15, _Cheer - .85 * temper.y);
  float pose = joy > .3 ? kStanding : fract(beat * .09) < .14 ? kClapping : kSitting;
  float hop = pose == kStanding ? .16 * joy * abs(sin(beat * 6.5)) : pose == kClapping ? .03 * sin(beat * 9.) : 0.;
  vec2 size = kSize * (.9 + .16 * temper.y) * (pose == kStanding ? kStandingRoom : 1.);

  vec3 middle = place + vec3(0, .5 * size.y + hop, 0), toEye = normalize(eye - middle);
  vec3 right = normalize(cross(toEye, vec3(0, 1, 0))), upward = cross(right, toEye);
  float around = atan(dot(toEye, cross(vec3(0, 1, 0), ahead)), dot(toEye, ahead)), above = toEye.y + .1 * (temper.z - .5);
  float side = min(floor(abs(around) / .7854 + .4 + .2 * temper.x), kSides - 1.), height = above < .324 ? 0. : above < .745 ? 1. : 2.;
  // Seen from the field, the fans in front hide the legs of those who sit.
  vec2 corner = pose == kStanding || height > 0. ? uv : mix(vec2(.08, 0), vec2(.92, .78), uv);
  float sway = .035 * sin(beat * .9) * (1. - corner.y);
  place = middle + right * ((corner.x - .5) * size.x + sway) + upward * (.5 - corner.y) * size.y;
  // At night the stands have small lamps of their own.
  onFan = tint.a * (1. + .3 * floodlights) * ParkLight(middle, normalize(ahead * .6 + vec3(0, 1, 0)), Sunny(fromShadow));
  // From here on, alpha says how much paler the fan is than the players.
  tint.a = .1 + .26 * smoothstep(30., 130., distance(eye, middle));

  vec2 cell = vec2(floor(temper.z * kPeople) * kPoses + pose, height * kSides + side);
  // A fan's left side is his right side mirrored. Seen from the front, every other fan is mirrored.
  bool isMirrored = side == 0. ? temper.x < .5 : around < 0.;
  uv = (cell + vec2(isMirrored ? 1. - corner.x : corner.x, corner.y)) / vec2(kPeople * kPoses, kSides * kHeights);
}
