// Rows of fans, each of whom shifts in his seat, and jumps when _Cheer (0 to 1) reaches him.
uniform float _Cheer, _Seconds;

// Across and down the picture.
const vec2 kSeats = vec2(40, 8);
// In radians: nothing finer shows of the fans, so that a long lens has them out of focus behind the players.
const float kFinest = .0003;

vec4 Shade() {
  vec2 seat = floor(uv * kSeats), within = uv * kSeats - seat;
  vec2 temper = fract(sin(vec2(dot(seat, vec2(12.99, 78.23)), dot(seat, vec2(39.35, 11.14)))) * 437.585);
  float beat = _Seconds * (.8 + .4 * temper.x) + 40. * temper.y;
  float joy = smoothstep(0., .2, _Cheer - .8 * temper.y);
  float rise = .012 * (1. + sin(beat * 1.3)) + joy * (.03 + .11 * abs(sin(beat * 6.5)));
  float lean = .06 * sin(beat * .9) * (1. - within.y);
  vec2 moved = vec2(within.x + lean, min(within.y + rise * (1. - .5 * within.y), .98));
  float blur = max(kFinest / length(dFdx(normalize(place - eye))), 1.);
  vec4 paint = Straight(textureGrad(_MainTex, (seat + moved) / kSeats, dFdx(uv) * blur, dFdy(uv) * blur)) * _Color * tint;
  return vec4(ParkLight(paint.rgb), paint.a);
}
