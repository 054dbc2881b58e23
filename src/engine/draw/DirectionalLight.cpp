#include "engine/draw/DirectionalLight.h"

#include "engine/draw/SceneList.h"

COMPONENT(DirectionalLight)

void DirectionalLight::Describe(Fields& f) {
  FIELD(color);
  FIELD(intensity);
  FIELD(shadowStrength);
  FIELD(skyColor);
  FIELD(equatorColor);
  FIELD(groundColor);
  FIELD(hillTop);
  FIELD(hillRadii);
  FIELD(floodlights);
  FIELD(roofHeight);
}

void DirectionalLight::Draw(SceneList& list) {
  list.lighting = *this;
  list.toSun = -object().forward();
}
