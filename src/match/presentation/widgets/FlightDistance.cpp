#include "match/presentation/widgets/FlightDistance.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"

namespace Match {

int ShownDistance(float metres) {
  constexpr float kFeetInAMetre = 3.28084f;
  return TruncToInt(Config::isQSL() ? metres * kFeetInAMetre : metres);
}

std::string DistanceText(float metres) {
  constexpr StringId kMetres{910095}, kFeet{910109};
  return Manage::Utility::GetStringFormat(Config::isQSL() ? kFeet : kMetres, ShownDistance(metres));
}

}  // namespace Match
