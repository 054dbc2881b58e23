// A surface of the ball park whose lamps and windows come on as _Blend goes from day to night.
uniform sampler2D _NightTex;
uniform float _Blend;

vec4 Shade() {
  vec4 night = texture(_NightTex, uv * _MainTex_ST.xy + _MainTex_ST.zw);
  return Straight(mix(MainTexel(), night, smoothstep(.25, .6, _Blend))) * _Color * tint;
}
