#pragma once

#include "ui/screens/UIBase.h"

class EquipExchangeItemUI;
class Label;
class WrapContent;
enum class EquipExchangeType : int;
namespace EquipUpgrade {
class SetInfo;
}

/// The slots of the equipment exchange, where spare pieces give points towards a reward. The slot that an event adds
/// has a place of its own.
class EquipExchangeMainListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Redraws all slots, and marks the one with this kind and index as chosen.
  void Apply(EquipExchangeType selKind, int selIndex);
  /// Shows in the chosen slot what the chosen pieces would add.
  void Refresh(EquipExchangeType selKind, int selIndex, const EquipUpgrade::SetInfo& setInfo);

  Callback<EquipExchangeType, int> onSelect, onExchange;

 private:
  void FillSlot(Object& row, int place, int index);
  void SetEventData();
  void SetBonusEvent();
  /// Null for a slot that is scrolled out of sight.
  Ref<EquipExchangeItemUI> ItemOf(EquipExchangeType kind, int index) const;

  Ref<WrapContent> uiWrapContent;
  Ref<EquipExchangeItemUI> uiEventItem;
  Ref<Object> go_EventRoot, go_EventGroup;
  Ref<Label> label_EventTitle, label_EventEmptyDesc, label_BonusPercent;
  /// The numbers of the slots that don't belong to an event.
  std::vector<int> slots_;
  EquipExchangeType selKind_{};
  int selIndex_ = 0;
};
