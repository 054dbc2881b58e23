#pragma once

#include "engine/scene/Fields.h"

/// On an object that fills the screen: fits it, a little smaller, into the inner rectangle of the screen's mode.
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
