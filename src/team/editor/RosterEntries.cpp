/*
 * Draws the entries of the roster editor, for players and for staff, and passes taps on to the
 * callbacks in RosterCardEvents. A player's entry sets its place, selection and cover within
 * Apply. A staff entry leaves the selection to a separate call of SetSelected, which must come
 * after Apply because it compares the staffBase stored there.
 */
#include "team/editor/RosterEntries.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/LineupNames.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "team/editor/ExchangeRules.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Roster/CardItem", TeamManageCardItem)
TEMPLATE("TeamManage/Roster/StaffCardItem", TeamManageStaffCardItem)

using namespace TeamManage;

void TeamManageCardItem::Describe(Fields& f) {
  FIELDS(uiCard, label_LineupPosition, label_SlotNo, go_Place, go_OutOfPosition, go_StyleLine, sprite_BlindBG,
         button_PlayerChange);
  // The lambda looks up the event at the time of the tap, so it calls the one that Apply set last.
  f("OnClickPlayerChange", this, [this] { onPlayerChangeEvent(); });
}

void TeamManageCardItem::Apply(const SetInfo& setInfo, const LineupSlot& slot, const RosterCardEvents& events) {
  // Comes first, because SetSelected compares the card held by uiCard with the picks.
  uiCard->Apply(slot.playerBase);
  uiCard->onClickUID = events.onClickCard;
  uiCard->onPressEvent = events.onPressCard;
  onPlayerChangeEvent = events.onClickChange;
  SetLineupInfo(slot);
  SetSelected(setInfo);
  SetBlinded(ExchangeRules::IsBlinded(setInfo, slot));
}

void TeamManageCardItem::SetLineupInfo(const LineupSlot& slot) {
  go_Place->SetActive(slot.index >= 0);
  if (slot.index < 0) return;
  UIUtil::SetLabel(label_LineupPosition, Utility::GetLineupItemName(slot));
  UIUtil::SetLabel(label_SlotNo, std::to_string(slot.index + 1));
  // Slots count from 0 and the label from 1, and slots beyond the rotation or the batting order
  // show no number. If the size is 9, index 8 shows 9 and index 9 shows none.
  UIUtil::SetActive(label_SlotNo, slot.index < (IsPitcherPosition(slot.position) ? kRotationSize : kBattingOrderSize));
  go_OutOfPosition->SetActive(ExchangeRules::IsOutOfPosition(slot));
}

void TeamManageCardItem::SetSelected(const SetInfo& setInfo) {
  bool isDest = uiCard->playerBase == setInfo.destPlayer(), isSrc = uiCard->playerBase == setInfo.srcPlayer();
  // Should a card match both picks, the source type wins.
  uiCard->SetSelected(isDest || isSrc, isSrc ? Card::SelectType::Src : Card::SelectType::Dest);
  button_PlayerChange->SetActive((isDest && setInfo.isDestChange()) || (isSrc && setInfo.isSrcChange()));
}

void TeamManageStaffCardItem::Describe(Fields& f) {
  FIELDS(uiStaffCard, label_Position, go_Empty, go_EmptySelect, go_StyleLine, button_Change);
  f("OnClickEmptyCard", this, [this] { onClickEmptyCard(position); });
  f("OnClickChange", this, [this] { onClickChange(); });
}

void TeamManageStaffCardItem::Apply(const Ptr<StaffBase>& staff, Staff::Position pos, const RosterCardEvents& events) {
  // Stored for an empty place too: the null keeps SetSelected from marking it, and the position is
  // what a tap on the empty place reports.
  staffBase = staff;
  position = pos;
  onClickChange = events.onClickChange;
  UIUtil::SetLabel(label_Position, Staff::StaffUtility::GetPosition(pos));
  go_Empty->SetActive(!staff);
  uiStaffCard->SetActive(bool(staff));
  if (!staff) return;
  uiStaffCard->Apply(staff);
  uiStaffCard->onClickUID = events.onClickCard;
  uiStaffCard->onPressEvent = events.onPressCard;
}

void TeamManageStaffCardItem::SetSelected(const SetInfo& setInfo) {
  // An empty place and a missing pick are both null and would compare equal, hence the test of
  // staffBase.
  bool isDest = staffBase && staffBase == setInfo.destStaff, isSrc = staffBase && staffBase == setInfo.srcStaff;
  uiStaffCard->SetSelected(isDest || isSrc, isDest ? Card::SelectType::Dest : Card::SelectType::Src);
  // The source card offers the change once there is a destination. For an empty place there is no
  // second card to pick, so the destination card offers it instead.
  button_Change->SetActive((isSrc && setInfo.destStaff) || (isDest && setInfo.isEmptyLineup));
}
