/*
 * Fills one team's panel: the team itself through `TeamDisplay::ShowTeam`, then a caption and a
 * grade that the current mode gives for that team's side. A match without a mode hides the
 * caption.
 */
#include "match/presentation/widgets/ModeTeamBlock.h"

#include "match/core/DataManager.h"
#include "match/core/GameModeInfo.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

void ModeTeamBlock::Describe(Fields& f) {
  FIELDS(unit_teamInfo, label_ModeInfo, sprite_VersusRank, sprite_VersusRank_S);
}

void ModeTeamBlock::Apply(const Match::Team& team) const {
  Match::TeamDisplay::ShowTeam(unit_teamInfo, team);

  const Ptr<Match::GameModeInfo>& mode = Match::Instance::dataMgr->gameModeInfo;
  bool isAway = team.teamInfo->fieldType == Match::FieldType::Away;
  UIUtil::SetActive(label_ModeInfo, static_cast<bool>(mode));
  if (mode) UIUtil::SetLabel(label_ModeInfo, mode->GetValueString(isAway));

  // No mode and a mode without a grade both end as `nullopt`, so one check hides the emblem and
  // returns before `grade` is dereferenced.
  auto grade = mode ? mode->GetGradeEmblem(isAway) : std::nullopt;
  UIUtil::SetActive(sprite_VersusRank, grade.has_value());
  if (!grade) return;
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_VersusRank, grade->classIcon, IconSize::IconSize_64);
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_VersusRank_S, grade->classMark_S, IconSize::IconSize_64);
}
