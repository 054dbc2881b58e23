/*
 * Turns season values into localized texts and emblem textures for display. The functions keep no
 * state of their own; they look up a table row or choose between two fixed ids, and the club and
 * level functions return null or an empty text if the row is missing.
 */
#include "modes/season/widgets/SeasonCaptions.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "league/TeamUtility.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "league/tables/TeamListTBL.h"
#include "modes/season/standings/TeamRankInfo.h"

using namespace Manage::Utility;

namespace Season::Captions {

std::string WinsAndLosses(const OtherRecord& results) {
  constexpr StringId kWinsAndLosses{911015}, kWinsLossesDraws{911206};
  // The draw count is passed in both cases; the chosen text decides whether it appears.
  return GetStringFormat(::Config::isQSL() ? kWinsAndLosses : kWinsLossesDraws, results.winCount, results.loseCount,
                         results.drawCount);
}

std::string LeagueName(int league) {
  constexpr StringId kSunrise{900424}, kSunset{900425};
  // Any value other than 1 counts as the second league, here and in LeagueEmblem.
  return GetString(league == 1 ? kSunrise : kSunset);
}

Ptr<Texture> LeagueEmblem(int league) { return GetTeamEmblemTexture(league == 1 ? "EL_256x256" : "WL_256x256"); }

Ptr<Texture> ClubEmblem(int teamID) {
  const TeamListData* team = GetTeamListData(teamID);
  return team ? GetTeamEmblemTexture(team->teamLogo_Temp02) : nullptr;
}

std::string LevelName(int level) {
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(level);
  return row ? GetString(row->nameStringID) : "";
}

std::string LevelLength(int level) {
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(level);
  // The row supplies both the text and the number of games that fills it.
  return row ? GetStringFormat(row->gameCountStringID, row->gameCount) : "";
}

}  // namespace Season::Captions
