/*
 * Fills the scrolling list of normal slots and the separate place of the event's slot, and passes
 * clicks from both on to its owner. Apply collects the slot numbers, and FillSlot turns each place
 * in the list back into a slot when a row is needed. Refresh leaves the rows as they are and moves
 * the preview of one slot.
 */
#include "team/equipment/exchange/EquipExchangeMainListUI.h"

#include "app/text/TextUtility.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "team/equipment/exchange/EquipExchangeItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipExchangeMainListUI)

void EquipExchangeMainListUI::Describe(Fields& f) {
  FIELDS(uiWrapContent, uiEventItem, go_EventRoot, go_EventGroup, label_EventTitle, label_EventEmptyDesc,
         label_BonusPercent);
}

void EquipExchangeMainListUI::Init() {
  uiWrapContent->onFill = {this, &EquipExchangeMainListUI::FillSlot};
  // The lambda reads onSelect at the click and not here, because the owner sets it after Init.
  uiEventItem->onSelect = {this, [this](EquipExchangeType kind, int index) { onSelect(kind, index); }};
  uiEventItem->onExchange = {this, [this](EquipExchangeType kind, int index) { onExchange(kind, index); }};
}

void EquipExchangeMainListUI::Apply(EquipExchangeType selKind, int selIndex) {
  // The choice is stored because FillSlot needs it whenever it fills a row, which can be after
  // this call.
  selKind_ = selKind;
  selIndex_ = selIndex;
  slots_.clear();
  for (const EquipExchangeData& slot : EquipManager::Inst().lstExchangeDatas) {
    if (!slot.isEvent()) slots_.push_back(slot.exchangeIndex());
  }
  uiWrapContent->SetCount(Count(slots_));
  SetEventData();
}

void EquipExchangeMainListUI::FillSlot(Object& row, int /*place*/, int index) {
  const EquipExchangeData* slot =
      EquipManager::Inst().GetExchangeData(EquipExchangeType::Exchange_Normal, At(slots_, index));
  // The slot may have gone from the manager since slots_ was built; the row is then left as it
  // was.
  if (!slot) return;
  auto item = row.Get<EquipExchangeItemUI>();
  item->Apply(*slot);
  item->SetSelect(selKind_ == slot->exchangeKind() && selIndex_ == slot->exchangeIndex());
  item->onSelect = {this, [this](EquipExchangeType kind, int no) { onSelect(kind, no); }};
  item->onExchange = {this, [this](EquipExchangeType kind, int no) { onExchange(kind, no); }};
}

void EquipExchangeMainListUI::SetEventData() {
  constexpr StringId kNoEvent{929304}, kEvent{929305};
  EquipManager& manager = EquipManager::Inst();
  const EquipExchangeData* slot = manager.GetEventData();
  // The event's slot shows if the event is running and the manager has the slot. The test also
  // guards the dereference below against null.
  bool isOpen = manager.equipEventZoneInfo.isEvent() && slot;
  if (isOpen) uiEventItem->Apply(*slot);
  uiEventItem->SetSelect(selKind_ == EquipExchangeType::Exchange_Event);
  UIUtil::SetActive(go_EventRoot, isOpen);
  UIUtil::SetActive(label_EventEmptyDesc, !isOpen);
  UIUtil::SetLabel(label_EventTitle, isOpen ? kEvent : kNoEvent);
  SetBonusEvent();
}

void EquipExchangeMainListUI::SetBonusEvent() {
  const EquipEventInfo& bonus = EquipManager::Inst().equipEventInfo;
  UIUtil::SetActive(go_EventGroup, bonus.isEvent());
  UIUtil::SetLabel(label_BonusPercent, Format("Point {0}%", bonus.rate()));
}

void EquipExchangeMainListUI::Refresh(EquipExchangeType selKind, int selIndex, const EquipUpgrade::SetInfo& setInfo) {
  // The bonus is read again with each choice of pieces, so the label follows an event that starts
  // or ends while the page is open.
  SetBonusEvent();
  if (auto item = ItemOf(selKind, selIndex)) item->RefreshAddPoint(Equip::Utility::GetExchangePointWithEvent(setInfo));
}

Ref<EquipExchangeItemUI> EquipExchangeMainListUI::ItemOf(EquipExchangeType kind, int index) const {
  if (kind == EquipExchangeType::Exchange_Event) return uiEventItem;
  // Rows are found by place and not by slot number: with slots_ holding 1, 3 and 7, slot 7 is at
  // place 2.
  int place = std::ranges::find(slots_, index) - slots_.begin();
  Ref<Object> row = uiWrapContent->RowOf(place);
  return row ? row->Get<EquipExchangeItemUI>() : nullptr;
}
