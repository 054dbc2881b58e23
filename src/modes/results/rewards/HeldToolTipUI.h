#pragma once

#include "ui/screens/UIBase.h"

/// A tool tip whose body shows while a finger rests on its button.
class HeldToolTipUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void SetActiveInfo(bool bActive);

 private:
  void OnDisable() override { SetActiveInfo(false); }
  void OnPressTips() { SetActiveInfo(true); }
  void OnReleaseTips() { SetActiveInfo(false); }

  Ref<Object> object_MainGroup;
};
