/*
 * Turns a pitch's ID and speed into the text for the play screens, with names and units chosen by
 * the edition.
 */
#include "match/presentation/controls/PitchCall.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "match/core/GameUtil.h"

namespace Match {

using namespace Manage::Utility;

std::string PitchName(int pitchID) {
  // Pitch IDs count from 1, so zero or a negative ID gives an empty name without a lookup.
  if (pitchID < 1) return "";
  return Config::isRJV() ? GetPitchTypeString(pitchID) : GetPitchTypeEngString(pitchID);
}

std::string PitchSpeedText(int kmPerHour) {
  constexpr StringId kMilesPerHour{910126}, kKilometresPerHour{910060};
  if (Config::isQSL()) return Format("{0} {1}", GameUtil::ConvertMileToKM(kmPerHour), GetString(kMilesPerHour));
  return Format("{0} {1}", kmPerHour, GetString(kKilometresPerHour));
}

}  // namespace Match
