#pragma once

#include "ui/screens/UIBase.h"

class EquipExchangeItemUI;
class Label;
class WrapContent;
enum class EquipExchangeType : int;
namespace EquipUpgrade {
class SetInfo;
}

/// The slots of the exchange, and apart from them that of the event.
class EquipExchangeMainListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Draws all slots anew, with that one chosen.
  void Apply(EquipExchangeType selKind, int selIndex);
  /// Shows in the chosen slot what the pieces would add.
  void Refresh(EquipExchangeType selKind, int selIndex, const EquipUpgrade::SetInfo& setInfo);

  Callback<EquipExchangeType, int> onSelect, onExchange;

 private:
  void FillSlot(Object& row, int place, int index);
  void SetEventData();
  void SetBonusEvent();
  /// Empty for a slot that is out of sight.
  Ref<EquipExchangeItemUI> ItemOf(EquipExchangeType kind, int index) const;

  Ref<WrapContent> uiWrapContent;
  Ref<EquipExchangeItemUI> uiEventItem;
  Ref<Object> go_EventRoot, go_EventGroup;
  Ref<Label> label_EventTitle, label_EventEmptyDesc, label_BonusPercent;
  /// The numbers of the usual slots.
  std::vector<int> slots_;
  EquipExchangeType selKind_{};
  int selIndex_ = 0;
};
