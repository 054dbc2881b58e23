#pragma once

#include "ui/base/UIBase.h"
#include "ui/units/UnitSub.h"

namespace Unit {

/// A scene's background picture.
class SceneUnitUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  UnitSub::MainTexture texture;
};

}  // namespace Unit
