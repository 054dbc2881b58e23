/*
 * Fills the panel for one chosen mission: its reward, then a row for each player who has achieved
 * it. Without achievers a text takes the place of the rows. The panel is refilled for each choice,
 * so every `Apply` sets both labels and rebuilds the rows.
 */
#include "modes/season/missions/SeasonMainMissionRewardUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "modes/season/missions/MissionManager.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Missions/AchieverRow", SeasonMissionAchievePlayerListItem)
COMPONENT(SeasonMainMissionRewardUI)

void SeasonMissionAchievePlayerListItem::Describe(Fields& f) {
  FIELD(uiPlayer);
  METHOD(OnClickItem);
}

void SeasonMissionAchievePlayerListItem::Apply(const Ptr<PlayerBase>& player) {
  // Kept for `OnClickItem`, which opens the details of the same card.
  currPlayer = player;
  uiPlayer->Apply(player);
}

void SeasonMissionAchievePlayerListItem::OnClickItem() {
  constexpr int kAllButtons = 63;
  // The user may have parted with the card; then the popup shows the copy that the mission keeps.
  PlayerDetailBoxUI::OpenDetail(currPlayer, PlayerDetailBoxUI::Type::Defalut, kAllButtons);
}

void SeasonMainMissionRewardUI::Describe(Fields& f) {
  FIELDS(uiRewardItem, uiPlayers, label_PlayerEmptyDesc, label_TeamNotiDesc);
}

void SeasonMainMissionRewardUI::Apply(const Season::MissionInfo& info) {
  constexpr StringId kNoTeamHighlight{911082}, kNoPlayerHighlight{911083};
  bool isOfTeam = SeasonMissionGroup(info.group()) == SeasonMissionGroup::TeamMission;
  uiRewardItem->Apply(info.data->reward, false);
  uiRewardItem->SetToolTip(&ItemToolTip::Inst(), true);
  // The text is chosen even when there are achievers; the next line decides whether it is seen.
  UIUtil::SetLabel(label_PlayerEmptyDesc, isOfTeam ? kNoTeamHighlight : kNoPlayerHighlight);
  UIUtil::SetActive(label_PlayerEmptyDesc, info.players.empty());
  // Needs achievers, while the label above needs none, so the two are never shown together.
  UIUtil::SetActive(label_TeamNotiDesc, isOfTeam && !info.players.empty());
  // Removes the rows of the mission chosen before; otherwise its players would stay in the list.
  uiPlayers->RemoveAll();
  for (const Ptr<PlayerBase>& player : info.players)
    uiPlayers->AddItem<SeasonMissionAchievePlayerListItem>()->Apply(player);
  // Comes last, once the list has its new rows.
  uiPlayers->ResetPosition();
}
