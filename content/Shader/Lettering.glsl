// The texture's red, green and blue are masks that three colours fill.
uniform vec4 _Color1, _Color2, _Color3;

vec4 Shade() {
  vec4 masks = Straight(MainTexel());
  vec3 paint = mat3(_Color1.rgb * _Color.rgb, _Color2.rgb, _Color3.rgb) * masks.rgb;
  return vec4(FigureLight(paint, 0.), masks.a);
}
