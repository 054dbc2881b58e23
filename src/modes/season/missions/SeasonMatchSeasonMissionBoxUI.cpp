/*
 * Shows the missions in a manager's `lstClear` as the rows of a popup. `Open` empties the list,
 * then adds a row for each cleared mission and fills it at once, so no row of an earlier opening
 * is left over. If nothing was cleared, a label is shown in place of rows.
 */
#include "modes/season/missions/SeasonMatchSeasonMissionBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "modes/season/missions/MissionManager.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Missions/ClearRow", SeasonMatchSeasonMissionItemUI)
TEMPLATE("Season/SeasonMatchSeasonMissionBoxUI", SeasonMatchSeasonMissionBoxUI)

void SeasonMatchSeasonMissionItemUI::Describe(Fields& f) { FIELDS(label_Mission, label_Item, uiPlayer); }

void SeasonMatchSeasonMissionItemUI::Apply(const Season::MissionClear& clear) {
  using namespace Manage::Utility;
  UIUtil::SetLabel(label_Mission, GetStringFormat(clear.data->stringID, clear.data->goals));
  UIUtil::SetLabel(label_Item, GetItemName(clear.data->reward));
  // `clear.data` must be set, but `clear.player` may be empty. The card is therefore switched on
  // or off for each row, and is filled only if there is a player.
  uiPlayer->SetActive(static_cast<bool>(clear.player));
  if (clear.player) uiPlayer->Apply(clear.player);
}

void SeasonMatchSeasonMissionBoxUI::Open(const Season::MissionManager& missionMgr) {
  auto box = MainUI::ActiveUI<SeasonMatchSeasonMissionBoxUI>(UI::SeasonMatchSeasonMissionBoxUI,
                                                             "Season/SeasonMatchSeasonMissionBoxUI");
  box->uiList->RemoveAll();
  for (const Season::MissionClear& clear : missionMgr.lstClear)
    box->uiList->AddItem<SeasonMatchSeasonMissionItemUI>()->Apply(clear);
  box->uiList->ResetPosition();
  UIUtil::SetActive(box->label_None, missionMgr.lstClear.empty());
}

void SeasonMatchSeasonMissionBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  METHOD(OnOk);
  FIELDS(uiList, label_None);
}
