uniform float _Gloss;

vec4 Shade() {
  vec4 paint = Paint();
  return vec4(FigureLight(paint.rgb, _Gloss), paint.a);
}
