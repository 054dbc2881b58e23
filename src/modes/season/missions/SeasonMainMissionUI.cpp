/*
 * Lists the season's missions of one group and shows the details of the chosen one. Choosing a tab
 * leads to `OnClickChangeTab`, which rebuilds the rows and selects the group's mission with the
 * lowest id. A tap on a row comes back through `onClickSeasonMission`, so both ways end in
 * `OnClickSeasonMission`, which moves the mark and fills the reward panel.
 */
#include "modes/season/missions/SeasonMainMissionUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/missions/MissionManager.h"
#include "modes/season/missions/MissionUtility.h"
#include "modes/season/missions/SeasonMainMissionRewardUI.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Missions/MissionRow", SeasonMissionListItem)
TEMPLATE("Season/SeasonMainMissionUI", SeasonMainMissionUI)

using namespace Season::Utility;

void SeasonMissionListItem::Describe(Fields& f) {
  FIELDS(label_MissionDesc, label_AchieveCount, sprite_AchieveBG, go_SelectMark);
  METHOD(OnClickItem);
}

void SeasonMissionListItem::Apply(const Season::MissionInfo& info) {
  bool isAchieved = !info.players.empty();
  missionID = info.uID();
  object().name = Format("Mission_{0}", missionID);
  UIUtil::SetLabel(label_MissionDesc, Manage::Utility::GetStringFormat(info.data->stringID, info.data->goals));
  // Three achievers give "3"; without any, the label is left blank instead of showing 0.
  UIUtil::SetLabel(label_AchieveCount, isAchieved ? std::to_string(info.players.size()) : "");
  UIUtil::SetColor(sprite_AchieveBG, isAchieved ? UIColor(21, 180, 0) : CustomColor::Color_09);
}

void SeasonMissionListItem::RefreshSelectMark(int selectedMissionID) {
  go_SelectMark->SetActive(missionID == selectedMissionID);
}

void SeasonMissionListItem::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The mark doubles as the record of what is selected. A tap on the selected row makes the sound
  // but doesn't fill the reward panel again.
  if (!go_SelectMark->activeSelf()) onClickSeasonMission(missionID);
}

void SeasonMainMissionUI::Describe(Fields& f) { FIELDS(uiMissionTab, uiMissionList, uiMissionReward); }

// Must be set before `Apply` chooses the first tab, since the rows are built only through this
// callback.
void SeasonMainMissionUI::Init() { uiMissionTab->onChangeTab = {this, &SeasonMainMissionUI::OnClickChangeTab}; }

void SeasonMainMissionUI::OnClickChangeTab(SeasonSquadTabUI::Tab tab) {
  using enum SeasonMissionGroup;
  // Indexed by the tab's value, so the entries must stay in the order of `SeasonSquadTabUI::Tab`.
  constexpr std::array kGroupOfTab{TeamMission, PitcherMission, BatterMission};
  int group = ToInt(At(kGroupOfTab, tab));

  uiMissionList->RemoveAll();
  // Walks the table, not the manager's list, so the rows appear in the table's order. Until the
  // manager's list is built each lookup gives null, and no rows are added.
  for (const SeasonMissionData& mission : SeasonMissionTBL::GetDataList()) {
    const Season::MissionInfo* info = GetSeasonMissionInfoByID(mission.uID);
    if (!info || mission.group != group) continue;
    Ref<SeasonMissionListItem> row = uiMissionList->AddItem<SeasonMissionListItem>();
    row->Apply(*info);
    row->onClickSeasonMission = {this, &SeasonMainMissionUI::OnClickSeasonMission};
  }
  uiMissionList->ResetPosition();
  // Runs after the rows exist, because it also sets their marks. The selected mission is the one
  // with the lowest id, which need not be in the top row.
  OnClickSeasonMission(GetFirstSeasonMissionByGroup(group));
}

void SeasonMainMissionUI::OnClickSeasonMission(int missionID) {
  // Refreshing the other rows as well clears the former mark.
  for (const auto& row : uiMissionList->ShownItems<SeasonMissionListItem>()) row->RefreshSelectMark(missionID);
  // For an id without a mission, the reward panel keeps what it showed before.
  if (const Season::MissionInfo* info = GetSeasonMissionInfoByID(missionID)) uiMissionReward->Apply(*info);
}
