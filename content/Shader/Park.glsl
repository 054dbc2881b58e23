// A surface of the ball park, in the light of the scene.
vec4 Shade() {
  vec4 paint = Paint();
  return vec4(paint.rgb * mix(inShadow, inSun, Sunny(fromShadow)), paint.a);
}
