/*
 * Holds a set of labels and a grade icon for each side, which `Apply` fills from the teams of the
 * match.
 */
#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

struct VersusInfo;
namespace Match {
class TeamInfo;
}

/// Where the two users of a match stand: class, place and points.
class VersusMatchNormalBottom : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(uiAwayTeam, uiHomeTeam); }
  void Apply(const VersusInfo& vsInfo);

 private:
  struct VersusMatchStartTeamInfo {
    void Apply(const Match::TeamInfo& team, Versus::eModeType mode) const;

    Ref<Label> label_ClubName, label_NowRanking, label_RankPoint;
    RankGradeIconUI uiGrade;
    // A new field has to be listed here, because `Describe` names only the two records as a whole.
    RECORD_FIELDS(label_ClubName, label_NowRanking, label_RankPoint, uiGrade)
  };

  VersusMatchStartTeamInfo uiAwayTeam, uiHomeTeam;
};
