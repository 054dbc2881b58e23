uniform sampler2D _FTex1, _FTex2;
uniform float _Blend;

vec4 Shade() { return Straight(mix(texture(_FTex1, uv), texture(_FTex2, uv), _Blend)) * tint; }
