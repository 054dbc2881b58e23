#include "match/presentation/controls/PitchCall.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "match/core/GameUtil.h"

namespace Match {

using namespace Manage::Utility;

std::string PitchName(int pitchID) {
  if (pitchID < 1) return "";
  return Config::isRJV() ? GetPitchTypeString(pitchID) : GetPitchTypeEngString(pitchID);
}

std::string PitchSpeedText(int kmPerHour) {
  if (Config::isQSL()) return Format("{0} {1}", GameUtil::ConvertMileToKM(kmPerHour), GetString(910126));
  return Format("{0} {1}", kmPerHour, GetString(910060));
}

}  // namespace Match
