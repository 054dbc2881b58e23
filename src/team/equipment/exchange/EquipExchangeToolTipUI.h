#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// A tool tip with the points that the exchange gives for equipment, by its grade. It is shown while the user holds its
/// button.
class EquipExchangeToolTipUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 protected:
  void OnDisable() override { SetActiveInfo(false); }

 private:
  struct EquipExchangePointUI {
    void Describe(Fields& f);

    Ref<Label> label_Grade, label_Point;
  };

  void SetActiveInfo(bool bActive);

  Ref<Object> object_MainGroup;
  std::array<EquipExchangePointUI, 6> uiPointLst;
};
