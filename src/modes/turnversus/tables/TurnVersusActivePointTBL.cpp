/*
 * Gives the display name for a kind of play.
 */
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"

#include "app/text/TextUtility.h"

TABLE(TurnVersusActivePointTBL)

std::string TurnVersusActivePointTBL::GetTypeString(TYPE type) {
  constexpr std::array kNames{900103, 900104, 900105, 900106, 900107, 900112, 900134, 915060};
  // The kinds start at 1, so `Homerun`, which is 4, takes index 3.
  int index = ToInt(type) - ToInt(TYPE::HIT);
  return HasIndex(kNames, index) ? Manage::Utility::GetString(kNames[index]) : "";
}
