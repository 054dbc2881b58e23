#pragma once

#include "cards/rosters/SetInfo.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class Sprite;
class StaffCardUI;

/// Called when the user touches a card of the editor; the numbers are unique ids.
struct RosterCardEvents {
  Callback<int> onClickCard, onPressCard;
  Callback<> onClickChange;
};

/// A player on the field or in the inventory: his card, his place, and his part in the pending exchange.
class TeamManageCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo, const LineupSlot& slot, const RosterCardEvents& events);
  /// Covers the card, which then ignores touches.
  void SetBlinded(bool blind) { sprite_BlindBG->SetActive(blind); }
  /// Marks a player who shares the manager's play style.
  void SetLine(bool isActive) { go_StyleLine->SetActive(isActive); }

 private:
  void SetLineupInfo(const LineupSlot& slot);
  void SetSelected(const TeamManage::SetInfo& setInfo);

  Ref<CardUI> uiCard;
  Ref<Label> label_LineupPosition, label_SlotNo;
  Ref<Object> go_Place, go_OutOfPosition, go_StyleLine, sprite_BlindBG, button_PlayerChange;
  Callback<> onPlayerChangeEvent;
};

/// A staff card in its slot or in the inventory, or an empty slot.
class TeamManageStaffCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<StaffBase>& staff, Staff::Position pos, const RosterCardEvents& events);
  void SetSelected(const TeamManage::SetInfo& setInfo);
  void SetLine(bool isActive) { go_StyleLine->SetActive(isActive); }
  void SetEmptySelected(bool isSelected) { go_EmptySelect->SetActive(isSelected); }

  Callback<Staff::Position> onClickEmptyCard;

 private:
  Ref<StaffCardUI> uiStaffCard;
  Ref<Label> label_Position;
  Ref<Object> go_Empty, go_EmptySelect, go_StyleLine, button_Change;
  Ptr<StaffBase> staffBase;
  Staff::Position position{};
  Callback<> onClickChange;
};
