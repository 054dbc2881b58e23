#include "modes/versus/lobby/VersusTexts.h"

#include "app/text/TextUtility.h"
#include "modes/versus/records/VersusRateInfo.h"

using namespace Manage::Utility;

namespace Versus {

Text GetModeTitle(eModeType mode) {
  if (mode == eModeType::Action) return StringId{912013};
  return mode == eModeType::Simulation ? Text(StringId{912012}) : Text();
}

std::string GetSeasonTitle(int seasonNo) { return GetStringFormat(912002, DateTime::Now().year(), seasonNo); }

std::string GetRecordText(const VersusRateInfo& rate) {
  return GetStringFormat(912009, rate.nWinCount, rate.nLoseCount, rate.nDrawCount);
}

std::string GetPointText(int point) { return GetStringFormat(913051, GetMoneyText(point)); }

}  // namespace Versus
