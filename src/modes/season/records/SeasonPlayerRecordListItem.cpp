/*
 * Gives a leader board's row its colours: the background and the figures depend on whether the
 * player is the user's, the rank's sprite on the place.
 */
#include "modes/season/records/SeasonPlayerRecordListItem.h"

#include "cards/utility/ColorUtility.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "engine/layout/Template.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonPlayerRecordListItem", SeasonPlayerRecordListItem)

void SeasonPlayerRecordListItem::Describe(Fields& f) {
  // The base describes the inherited widgets; `SetBG` needs two of them, `sprite_RecordBG` and
  // `uiRecord`.
  PlayerRecordListItemUI::Describe(f);
  FIELD(sprite_Rank);
}

void SeasonPlayerRecordListItem::SetBG(int slotNo, bool isUserTeamMark) {
  using namespace CustomColor;
  UIUtil::SetColor(sprite_RecordBG, isUserTeamMark ? Color_20 : Color_09);
  UIUtil::SetColor(sprite_Rank, Manage::Utility::GetColorByRankBG(slotNo));
  for (const Unit::RecordUI& cell : uiRecord->records)
    UIUtil::SetColor(cell.label_Value, isUserTeamMark ? Color_07 : Color_04);
}
