/*
 * Fills a popup with one game mission: who has to fulfil it, its text, its reward and the bar of
 * missions fulfilled in a row. `MatchMission::ApplyMission` moves the current mission to
 * `prevMission` when the next one arrives. The result view reads the mission from there, so it has
 * to be opened after that call.
 */
#include "modes/season/missions/SeasonMatchMissionBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "modes/season/missions/SeasonMatchMissionComboUI.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonMatchMissionBoxUI", SeasonMatchMissionBoxUI)

void SeasonMatchMissionBoxUI::Open(Type type, const Season::MatchMission& matchMission, int level) {
  auto box = MainUI::ActiveUI<SeasonMatchMissionBoxUI>(UI::SeasonMatchMissionBoxUI, "Season/SeasonMatchMissionBoxUI");
  box->Apply(type, matchMission, level);
}

void SeasonMatchMissionBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(target, label_MissionDesc, label_Reward, sprite_Achieve, texture_Reward, uiCombo);
}

void SeasonMatchMissionBoxUI::Apply(Type type, const Season::MatchMission& matchMission, int level) {
  using enum MissionMark;
  bool isResult = type == Type::Result;
  const Season::MatchMission::Info& mission = isResult ? matchMission.prevMission : matchMission.playMission;
  // The outcome is read from the streak: above 0 the last mission was fulfilled, otherwise it
  // failed. The view of the next game has no outcome yet.
  MissionMark outcome = !isResult ? None : matchMission.isSucceeded() ? Achieved : Failed;
  target.Apply(mission);
  SetMissionInfo(mission);
  ShowMissionMark(sprite_Achieve, outcome);
  // After a failure the overall streak is no longer above 0, so the length it had reached is taken
  // from the failed mission itself. If that mission carries a `comboCount` of 3, the bar gets 3.
  uiCombo->Apply(outcome == Failed ? mission.comboCount : matchMission.comboCount, outcome, level);
}

void SeasonMatchMissionBoxUI::SetMissionInfo(const Season::MatchMission::Info& mission) {
  using namespace Manage::Utility;
  const SeasonGameMissionData* row = SeasonGameMissionTBL::GetData(mission.uID);
  // For an unknown mission the picture and both labels are left as they were.
  if (!row) return;
  SeasonGameMissionData::Level reward = row->GetLevel(mission.level);
  UIUtil::SetTexture(texture_Reward, GetItemIcon(reward.itemID));
  UIUtil::SetLabel(label_Reward, GetMoneyText(reward.itemValue));
  // The arguments have the same order as in `GetGameMissionDesc`, since both fill the same text.
  UIUtil::SetLabel(label_MissionDesc, GetStringFormat(row->stringID, mission.goals, mission.currCount, mission.goals));
}
