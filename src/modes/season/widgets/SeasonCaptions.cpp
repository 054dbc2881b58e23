#include "modes/season/widgets/SeasonCaptions.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/tables/TeamListTBL.h"
#include "cards/utility/TeamUtility.h"
#include "modes/season/standings/TeamRankInfo.h"
#include "modes/season/tables/SeasonSettingDifficultTBL.h"

using namespace Manage::Utility;

namespace Season::Captions {

std::string WinsAndLosses(const OtherRecord& results) {
  return GetStringFormat(::Config::isQSL() ? 911015 : 911206, results.winCount, results.loseCount, results.drawCount);
}

std::string LeagueName(int league) { return GetString(league == 1 ? 900424 : 900425); }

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
  return row ? GetStringFormat(row->gameCountStringID, row->gameCount) : "";
}

}  // namespace Season::Captions
