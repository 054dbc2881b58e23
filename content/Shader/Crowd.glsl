// A fan, whose picture Crowd.shape.glsl has chosen. Its green is dyed in the club's colour, and its magenta in that of his shirt.
uniform vec4 _ClubColor;
in vec3 onFan;

vec4 Shade() {
  vec4 paint = Straight(texture(_MainTex, uv, 1.5 * blur));
  float own = max(min(paint.r, paint.b) - paint.g, 0.), club = max(paint.g - max(paint.r, paint.b), 0.);
  vec3 dyed = paint.rgb - vec3(own, club, own) + own * tint.rgb + club * _ClubColor.rgb;
  return vec4(mix(dyed, vec3(.42, .42, .47), tint.a) * onFan, paint.a);
}
