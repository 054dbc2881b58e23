/*
 * Draws one player of the lineup from texts and stamina worked out beforehand, and passes clicks
 * and presses on to its owner. Place number, position name, card and record are set in one pass by
 * `Apply`; selection and the style line are set separately, so the list can change them without
 * drawing the card again.
 */
#include "team/lineupview/LineupViewCardItemUI.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/LineupNames.h"
#include "cards/rosters/LineupSlot.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "team/lineupview/PlayStyleLineGroupUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(LineupViewCardItemUI)

void LineupViewCardItemUI::Describe(Fields& f) {
  FIELDS(label_LineupPosition, label_SlotNo, label_SlotNoBG, label_Record, uiStamina, lineGroup, uiCard);
}

void LineupViewCardItemUI::Apply(const LineupBoxSetInfo& setInfo, const LineupView::IPlayerInfo& playerInfo,
                                 bool bSeason, bool bClickable) {
  // `playerBase` must not be null; the list skips empty places before it builds an item.
  const PlayerBase& card = *playerInfo.playerBase;
  SetLineupInfo(card, setInfo.isPitcherType());
  SetNameDeco(card);
  SetCard(playerInfo.playerBase, bSeason, bClickable);
  UIUtil::SetLabel(label_Record, playerInfo.record);
  // The stamina bar needs all three: a season, the pitchers' tab, and a card that is a pitcher.
  UIUtil::SetProgressBar(uiStamina, playerInfo.stamina, bSeason && setInfo.isPitcherType() && card.isPitcher());
}

void LineupViewCardItemUI::SetLineupInfo(const PlayerBase& card, bool isPitcherView) {
  // A pitcher shown among the batters is numbered by his place in the batting order. Indexes start
  // at 0, so index 3 reads "4".
  int index = card.isPitcher() && isPitcherView ? card.pitcherIndex : card.batterIndex;
  UIUtil::SetLabel(label_SlotNo, std::to_string(index + 1));
  UIUtil::SetLabel(label_LineupPosition,
                   card.isPitcher() ? TeamManage::Utility::GetLineupItemPitcherName(card.pitcherIndex)
                                    : TeamManage::Utility::GetLineupItemBatterPositionName(card.batterPosition));
}

void LineupViewCardItemUI::SetNameDeco(const PlayerBase& card) {
  // Just the rotation and the batting order have numbers; relievers and bench players show the
  // position name alone.
  bool isNumbered = card.slotIndex() < (card.isPitcher() ? kRotationSize : kBattingOrderSize);
  UIUtil::SetActive(label_SlotNo, isNumbered);
  UIUtil::SetActive(label_SlotNoBG, isNumbered);
  // Moves the name 7 to the right to make room for the number, and back to 0 when there is none.
  label_LineupPosition->object().localPosition = Vec3(isNumbered ? 7 : 0, 1, 0);
}

void LineupViewCardItemUI::SetCard(const Ptr<PlayerBase>& card, bool bSeason, bool bClickable) {
  uiCard->Apply(card);
  uiCard->SetConditionActive(bSeason, card->IsAwakening());
  // An empty callback turns clicks off, also on an item that was clickable before. Presses are
  // reported either way.
  uiCard->onClickUID = bClickable ? Callback<int>(this, &LineupViewCardItemUI::OnClickCard) : Callback<int>();
  uiCard->onPressEvent = {this, &LineupViewCardItemUI::OnPressCard};
}

void LineupViewCardItemUI::SetSelected(const LineupBoxSetInfo& setInfo) {
  int id = uiCard->uniqueID();
  // An id of 0 or less is never marked, even if the selection contains that value.
  uiCard->SetSelected(id > 0 && Contains(setInfo.selPlayers, id), Card::SelectType::Dest);
}

void LineupViewCardItemUI::SetLine(bool isActive) {
  // The style line is optional, so an item without one ignores the call.
  if (lineGroup) lineGroup->SetLine(isActive);
}

void LineupViewCardItemUI::SetEndLine(bool isActive) {
  if (lineGroup) lineGroup->SetEndLine(isActive);
}
