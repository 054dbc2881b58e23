#pragma once

#include "engine/scene/Fields.h"

/// Fits an object that fills the screen into the inner rectangle of a screen with cut-outs, see `XModeInfo`.
class XModeFit : public Component {
 public:
  void Describe(Fields& f) override;

  bool isXMode = true;

 protected:
  void OnEnable() override { OnLateUpdate(); }
  void OnLateUpdate() override;

 private:
  bool fitted_ = false;
};
