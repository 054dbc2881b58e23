/*
 * Turns records into points and defines the order in which players are ranked. Season ratings take
 * their points from the table for the player's role and note whether he qualifies; ratings of a
 * single game count everyone as qualified. `PlayerPosRanking` builds its lists from these objects
 * and sorts them with the two comparisons.
 */
#include "modes/season/awards/PlayerPoint.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/tables/SeasonAwardPointTables.h"

namespace Season {
namespace {

using Made = PlayerPoint::Made;

Made Make(int point, bool satisfy, bool userTeam, Ptr<IRecord> record) {
  return MakePtr<PlayerPoint>(PlayerPoint{point, satisfy, userTeam, std::move(record)});
}

// The role decides only the table. The number of outs needed to qualify is the same for starters,
// relievers and closers.
template <class Table>
Made OfPitcher(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam) {
  return Make(Table::GetPoint(*record), Utility::IsRegulationsInning(*record, gameCount), userTeam, record);
}

// Being unqualified puts a placeholder behind the qualified players, and its negative points put
// it behind unqualified ones with 0 or more. The points are drawn at each call, so a rebuilt
// ranking can order placeholders differently.
template <class Record>
Made Placeholder(int teamID, int playerID, bool userTeam) {
  return Make(Random::Int(-100, -1), false, userTeam, MakePtr<Record>(playerID, playerID, teamID));
}

}  // namespace

Made PlayerPoint::GetFielderPoint(const Ptr<BatterRecord>& record, int gameCount, bool userTeam) {
  return Make(SeasonAwardPointFielderTBL::GetPoint(*record), Utility::IsRegulationsBats(*record, gameCount), userTeam,
              record);
}

Made PlayerPoint::GetStarterPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam) {
  return OfPitcher<SeasonAwardPointStarterTBL>(record, gameCount, userTeam);
}

Made PlayerPoint::GetRelieferPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam) {
  return OfPitcher<SeasonAwardPointRelieferTBL>(record, gameCount, userTeam);
}

Made PlayerPoint::GetCloserPoint(const Ptr<PitcherRecord>& record, int gameCount, bool userTeam) {
  return OfPitcher<SeasonAwardPointCloserTBL>(record, gameCount, userTeam);
}

Made PlayerPoint::GetGamePlayPoint(const Ptr<BatterRecord>& record, bool userTeam) {
  return Make(SeasonGameMvpPointTBL::GetGamePlayPoint(*record), true, userTeam, record);
}

Made PlayerPoint::GetGamePlayPoint(const Ptr<PitcherRecord>& record, bool userTeam) {
  return Make(SeasonGameMvpPointTBL::GetGamePlayPoint(*record), true, userTeam, record);
}

Made PlayerPoint::GetBatterNonPoint(int teamID, int playerID, bool userTeam) {
  return Placeholder<BatterRecord>(teamID, playerID, userTeam);
}

Made PlayerPoint::GetPitcherNonPoint(int teamID, int playerID, bool userTeam) {
  return Placeholder<PitcherRecord>(teamID, playerID, userTeam);
}

// Qualifying outweighs points: a qualified player with 40 points comes before an unqualified one
// with 90. The arguments are swapped so that true sorts before false.
int PlayerPoint::Compare(const Made& left, const Made& right) {
  return left->satisfy != right->satisfy ? ::Compare(right->satisfy, left->satisfy) : Compare_NonRegular(left, right);
}

int PlayerPoint::Compare_NonRegular(const Made& left, const Made& right) {
  // The comparison is swapped to put the greater tuple first, and the team id is negated to make
  // the lower one win. With equal points and neither in the user's club, team 3 beats team 7, as
  // -3 is greater than -7.
  auto merit = [](const Made& player) { return std::tuple(player->point, player->userTeam, -player->teamID()); };
  return ::Compare(merit(right), merit(left));
}

}  // namespace Season
