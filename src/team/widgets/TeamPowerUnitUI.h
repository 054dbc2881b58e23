#pragma once

#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

enum class PowerRankingType : int;
namespace Match {
class TeamInfo;
}

namespace Unit {

/// Writes the grade of a team's power, and the power: "B+ (4780)".
std::string GradeAndPower(PowerRankingType type, int power);

/// A team's power, its grade, and how near the next grade is.
class TeamPowerUnitUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void SetTeamPowerInfo(int rosterNo, bool isWithDH);
  void SetTeamPowerInfo(const Match::TeamInfo* teamInfo);
  void SetTeamPowerInfo(int pitcherPowerValue, int batterPowerValue);
  void SetTeamPowerInfo(int teamPowerValue, int pitcherPowerValue, int batterPowerValue);

  UnitSub::TeamPowerInfo teamPowerInfo;
};

}  // namespace Unit
