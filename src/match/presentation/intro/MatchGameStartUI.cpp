#include "match/presentation/intro/MatchGameStartUI.h"

#include "cards/utility/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameModeInfo.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

using Match::Instance::dataMgr;

COMPONENT(MatchGameStartUI)

void MatchGameStartUI::Describe(Fields& f) { FIELDS(ui_AwayTeam, ui_HomeTeam, label_StadiumName); }

void MatchGameStartUI::Init() {
  ui_AwayTeam.Apply(*gameMgr().awayTeam);
  ui_HomeTeam.Apply(*gameMgr().homeTeam);
  UIUtil::SetLabel(label_StadiumName, Manage::Utility::GetStadiumName(dataMgr->setInfo.stadiumID));
}

bool MatchGameStartUI::IsShownIn(StateType state) const {
  bool isResumedTurnVersus = gameMgr().isTurnVersus() && dataMgr->isContinuGame();
  return state == StateType::MatchInfo && !gameMgr().isHomerun() && !isResumedTurnVersus;
}

void MatchGameStartUI::TeamInfo::Describe(Fields& f) {
  FIELDS(unit_teamInfo, label_ModeInfo, sprite_VersusRank, sprite_VersusRank_S);
}

void MatchGameStartUI::TeamInfo::Apply(const Match::Team& team) const {
  Match::TeamDisplay::ShowTeam(unit_teamInfo, team);
  const Ptr<Match::GameModeInfo>& mode = dataMgr->gameModeInfo;
  bool isAway = team.teamInfo->fieldType == Match::FieldType::Away;
  UIUtil::SetActive(label_ModeInfo, mode && !dataMgr->isAllStar());
  if (mode) UIUtil::SetLabel(label_ModeInfo, mode->GetValueString(isAway));

  auto grade = mode ? mode->GetGradeEmblem(isAway) : std::nullopt;
  UIUtil::SetActive(sprite_VersusRank, grade.has_value());
  if (!grade) return;
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_VersusRank, grade->classIcon, IconSize::IconSize_64);
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_VersusRank_S, grade->classMark_S, IconSize::IconSize_64);
}
