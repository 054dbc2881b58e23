// Two layers of one pattern that drift apart with _Offset; only what is brighter than _Alpha shows.
uniform vec4 _ColorX;
uniform float _Alpha, _Offset;

vec4 Shade() {
  float pattern = texture(_MainTex, fract(uv + vec2(0, _Offset))).r * texture(_MainTex, fract(uv - _Offset * .4)).r;
  return vec4(_ColorX.rgb, _ColorX.a * clamp((pattern - _Alpha) * 3., 0., 1.));
}
