// Lays a mark on the ground below a part of a figure, fainter the higher that is. The colour's red is a share of 2.5 metres,
// beyond which there is none.
void Shape() {
  float ground = GroundHeight(place.xz);
  tint.a *= 1. - smoothstep(0., 2.5 * tint.r, place.y - ground);
  place.y = ground + .014;
}
