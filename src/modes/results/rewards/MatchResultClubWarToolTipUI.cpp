#include "modes/results/rewards/MatchResultClubWarToolTipUI.h"

#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusManager.h"
#include "social/club/war/ClubBattlePointTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultClubWarToolTipUI", MatchResultClubWarToolTipUI)

void MatchResultClubWarToolTipUI::Describe(Fields& f) {
  HeldToolTipUI::Describe(f);
  FIELD(lstClubWarRecord);
}

void MatchResultClubWarToolTipUI::Apply() {
  const VersusUserGroupPointData* grade = VersusManager::Inst().vsAction().nowGrade();
  if (!grade) return;
  auto points = ClubBattlePointTBL::GetPointList(grade->classID);
  for (int row = 0; row < std::min(Count(points), Count(lstClubWarRecord)); ++row) {
    UIUtil::SetLabel(lstClubWarRecord[row].label_RecordType, points[row]->stringID);
    UIUtil::SetLabel(lstClubWarRecord[row].label_PointValue, std::to_string(points[row]->pointValue));
  }
}
