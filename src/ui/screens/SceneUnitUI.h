#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Picture.h"
#include "ui/look/Backgrounds.h"
#include "ui/screens/UIBase.h"

namespace Unit {
namespace UnitSub {

struct MainTexture {
  BG_TYPE enum_Type = BG_TYPE::BG_1;
  Ref<Picture> texture_MainBG;
  RECORD_FIELDS(enum_Type, texture_MainBG)
};

}  // namespace UnitSub

/// A scene's background picture.
class SceneUnitUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  UnitSub::MainTexture texture;
};

}  // namespace Unit
