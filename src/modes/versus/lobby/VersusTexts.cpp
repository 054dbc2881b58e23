#include "modes/versus/lobby/VersusTexts.h"

#include "app/text/TextUtility.h"
#include "modes/versus/records/VersusRateInfo.h"

using namespace Manage::Utility;

namespace Versus {

Text GetModeTitle(eModeType mode) {
  constexpr StringId kAction{912013}, kSimulation{912012};
  if (mode == eModeType::Action) return kAction;
  return mode == eModeType::Simulation ? Text(kSimulation) : Text();
}

StringId GetStakeTitle(eBalanceType stake) {
  constexpr StringId kRankedMatch{912035}, kPromotion{912033}, kDemotion{912034};
  return stake == eBalanceType::Rank ? kRankedMatch : stake == eBalanceType::Challenger ? kPromotion : kDemotion;
}

std::string GetRecordText(const VersusRateInfo& rate) {
  constexpr StringId kWinsLossesDraws{912009};
  return GetStringFormat(kWinsLossesDraws, rate.nWinCount, rate.nLoseCount, rate.nDrawCount);
}

std::string GetPointText(int point) {
  constexpr StringId kPoints{913051};
  return GetStringFormat(kPoints, GetMoneyText(point));
}

}  // namespace Versus
