/*
 * Hands the scene's light settings and the direction towards the sun to the scene list.
 */
#include "engine/draw/DirectionalLight.h"

#include "engine/draw/SceneList.h"
#include "engine/scene/FieldList.h"

COMPONENT(DirectionalLight)

void DirectionalLight::Describe(Fields& f) {
  FIELDS(color, intensity, shadowStrength, skyColor, equatorColor, groundColor, hillTop, hillRadii, floodlights,
         roofHeight);
}

void DirectionalLight::Draw(SceneList& list) {
  list.lighting = *this;
  // Light travels along forward, so the sun lies the opposite way.
  list.toSun = -object().forward();
}
