#pragma once

#include "team/equipment/list/EquipPieceListUI.h"

class EquipExchangeToolTipUI;
namespace EquipUpgrade {
class SetInfo;
}

/// The spare pieces of equipment that the user can exchange for points, how many are chosen, and how many points each
/// grade gives.
class EquipExchangeMaterialListUI : public EquipPieceListUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the spare pieces by the filter and the sort of `setInfo`.
  void Apply(const EquipUpgrade::SetInfo& setInfo);
  /// Redraws the marks of the chosen pieces, and their number.
  void SetSelected(const EquipUpgrade::SetInfo& setInfo);

 private:
  Ref<Label> label_SelectEquipCount;
  Ref<EquipExchangeToolTipUI> uiToolTip;
};
