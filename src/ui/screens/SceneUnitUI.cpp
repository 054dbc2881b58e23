#include "ui/screens/SceneUnitUI.h"

#include "engine/draw/Texture.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(SceneUnitUI)

void SceneUnitUI::Describe(Fields& f) { FIELD(texture); }

void SceneUnitUI::Apply() {
  UIUtil::SetTexture(texture.texture_MainBG, Manage::Utility::GetBGTextrue(texture.enum_Type));
}

}  // namespace Unit
