/*
 * Chooses the two all-star rosters and prepares the match that they play. Apply builds side A and
 * then side B: BuildTeam gathers the clubs of one half, ranks their players and lets a Selection
 * pick batters, bench and pitchers in turn. Each step skips those already in the players list, so
 * the order of the steps decides who gets which place. The match data is touched only after both
 * sides are complete and the user's side is known. A failure at any step logs its reason and ends
 * the whole build with false.
 */
#include "modes/season/allstar/AllStarFactory.h"

#include "app/frame/Config.h"
#include "cards/records/BatterRecord.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonAllStarDefineTBL.h"
#include "modes/teams/TeamFactory.h"

namespace Season {
namespace {

using enum PlayerPosition;

// Returning false lets callers log and leave in one statement. The ID fills {0} where the text has
// one and is otherwise ignored.
bool Fail(std::string_view what, int teamID = 0) {
  Log::Error("[SEASON] all-star error : {0}", Format(what, teamID));
  return false;
}

/// A candidate, with the figures that decide on the batting order.
struct AllStarMan : AllStarPlayer {
  AllStarMan(const PlayerPoint& ranked, PlayerPosition pos) : point(ranked.point) {
    // Only cards of the user's club get a uniqueID; 0 marks the others, which need no ownership
    // check later.
    uniqueID = season().IsUserTeam(ranked.teamID()) ? ranked.record->uID : 0;
    playerID = ranked.record->subID;
    isMyPlayer = ranked.isMyPlayer();
    playerNO = isMyPlayer ? uniqueID : PlayerTBL::GetPlayerNO(playerID);
    teamID = ranked.teamID();
    position = pos;
    isAwakening = ranked.isAwakening();
    potentialGrade = PotentialGrade(ranked.potentialGrade());
    // The cast gives null for a record that is not a batter's, and both figures then stay 0.
    if (auto batting = ranked.record.As<BatterRecord>()) {
      homeruns = batting->GetRecord(BatterRecord::Type::Homerun);
      hits = batting->HIT();
    }
  }

  int point, homeruns = 0, hits = 0;
};

using Candidates = std::vector<AllStarMan>;

// Sorts from high to low, with the ranking points deciding between equal figures. Men with 30 home
// runs and 500 points come before men with 30 and 450. If both are equal, the earlier order is
// kept.
void SortBy(Candidates& men, int AllStarMan::* figure) {
  std::ranges::stable_sort(men, std::greater(),
                           [&](const AllStarMan& man) { return std::pair(man.*figure, man.point); });
}

/// Fills one side's roster from the ranking of its half of the league.
class Selection {
 public:
  explicit Selection(const PlayerPosRanking& ranking) : ranking(ranking) {}

  /// The three with the most home runs bat third to fifth. The others fill the remaining places, the one with the most
  /// hits first.
  bool PickMajorBatters() {
    Candidates men = GetTopBatters();
    // GetTopBatters yields at most one man for each of nine positions, so a single position
    // without a candidate fails the side.
    if (Count(men) != Match::kBattingOrderLength) return Fail("major-batters failed!");
    SortBy(men, &AllStarMan::homeruns);
    // Slots count from 0 and Pick erases the man it takes, so begin() is the next best each time.
    // Men with 40, 35 and 30 home runs get slots 3, 2 and 4, that is, they bat fourth, third and
    // fifth.
    for (int slot : {3, 2, 4}) Pick(men, men.begin(), slot);
    SortBy(men, &AllStarMan::hits);
    for (int slot : {0, 1, 5, 6, 7, 8}) Pick(men, men.begin(), slot);
    return true;
  }

  /// Fills the bench with a catcher, two infielders and two outfielders, or with the best who are left.
  bool PickMinorBatters() {
    constexpr int kFewestCandidates = 6;
    constexpr std::pair<PlayerPosition, PlayerPosition> kSeats[] = {{C, C}, {FB, SS}, {FB, SS}, {LF, RF}, {LF, RF}};
    // The nine starters are already in players, so this second search finds the next best man at
    // each position.
    Candidates men = GetTopBatters();
    if (Count(men) < kFewestCandidates) return Fail("minor-batters failed!");
    SortBy(men, &AllStarMan::homeruns);
    for (int slot = Match::kBattingOrderLength; auto seat : kSeats) {
      // The comparison relies on the order of the PlayerPosition values. A seat listed twice gets
      // two different men, because the first has been erased by then.
      auto man = std::ranges::find_if(
          men, [&](const auto& it) { return it.position >= seat.first && it.position <= seat.second; });
      // With no man for the seat the best hitter of home runs left takes it. Max replaces the
      // position in the roster, so a bench player holds no fielding place.
      Pick(men, man == men.end() ? men.begin() : man, slot++).position = Max;
    }
    return true;
  }

  // Starters get slots 0 to 4, relievers 5 to 9 and the closer 10. The closer is picked first, so
  // the later searches cannot take him.
  bool PickPitchers() { return PickPitcher(CP, 10, 1) && PickPitcher(SP, 0, 5) && PickPitcher(RP, 5, 5); }

  std::vector<AllStarPlayer> players;

 private:
  /// The best player of that position who has not been picked.
  std::optional<AllStarMan> Best(PlayerPosition pos, const Candidates& taken = {}) const {
    const PlayerPosInfo* list = ranking.FindPlayerPosInfo(pos);
    if (!list) return {};
    for (const Ptr<PlayerPoint>& ranked : list->players) {
      AllStarMan man(*ranked, pos);
      // For a my-player playerNO holds the unique ID, for others a number from the table. The flag
      // is compared as well, so that equal numbers of the two kinds are not taken for the same
      // man.
      auto isHim = [&](const AllStarPlayer& it) {
        return it.playerNO == man.playerNO && it.isMyPlayer == man.isMyPlayer;
      };
      // The ranking may still list a card that the user no longer owns; such a man is passed over
      // for the next in the list.
      bool isSold = season().IsUserTeam(man.teamID) && !Manage::Utility::FindPlayerCard(man.uniqueID);
      if (man.playerNO > 0 && !isSold && !FindIf(players, isHim) && !FindIf(taken, isHim)) return man;
    }
    return {};
  }

  Candidates GetTopBatters() const {
    Candidates men;
    for (PlayerPosition pos : {DH, C, FB, SB, TB, SS, LF, CF, RF}) {
      // The men found so far are not in players yet, so they are passed along to keep one man from
      // filling two positions.
      if (auto man = Best(pos, men)) men.push_back(*man);
    }
    return men;
  }

  AllStarPlayer& Pick(Candidates& men, Candidates::iterator man, int slot) {
    // The man is copied into the roster before erase invalidates the iterator.
    players.emplace_back(*man).lineup = slot;
    men.erase(man);
    return players.back();
  }

  bool PickPitcher(PlayerPosition role, int firstSlot, int count) {
    for (int slot = firstSlot; slot < firstSlot + count; ++slot) {
      std::optional<AllStarMan> man = Best(role);
      if (!man) return false;
      players.emplace_back(*man).lineup = slot;
    }
    return true;
  }

  // Held by reference, so the ranking must outlive the Selection.
  const PlayerPosRanking& ranking;
};

/// True if the club belongs to that half of the league. The clubs in first and fourth place are the first half, those
/// in second and third place the other.
bool IsInHalfByPlace(const Team& club, bool first) {
  TeamRanking standings;
  // Each club's rank data is copied, so ranking the copies anew leaves the season's own standings
  // as they are.
  for (const Ptr<Team>& each : season().teamMgr.teams) standings.Add(MakePtr<TeamRankInfo>(*each->rankInfo));
  standings.ApplyUniqueRank();
  int place = standings.Find(club.teamID)->ranking;
  return first ? place == 1 || place == 4 : place == 2 || place == 3;
}

bool IsInHalf(const Team& club, bool first) {
  using enum Config::ProjectType;
  if (Config::project == QSL) return club.league() == (first ? 1 : 2);
  if (Config::project == RJV) return club.division() == (first ? 1 : 2);
  return Config::project == DHUZ && IsInHalfByPlace(club, first);
}

}  // namespace

std::optional<AllStarTeam> AllStarFactory::BuildAllStarTeam(int teamID, const PlayerPosRanking& ranking) {
  Selection side(ranking);
  // The starters must be picked before the bench, which would otherwise take the best men.
  bool hasBatters = side.PickMajorBatters() && side.PickMinorBatters();
  if (!hasBatters || !side.PickPitchers()) {
    Fail(hasBatters ? "team({0}) pitchers failed!" : "team({0}) batters failed!", teamID);
    return {};
  }
  // Batters and pitchers both use slots from 0, so the pitcher flag has to be the first key. False
  // sorts before true, which puts the batters first, each group in slot order.
  std::ranges::sort(side.players, {},
                    [](const auto& it) { return std::pair(IsPitcherPosition(it.position), it.lineup); });
  return AllStarTeam{teamID, side.players};
}

bool AllStarFactory::BuildTeam(bool first) {
  TeamManager half;
  for (const Ptr<Team>& club : season().teamMgr.teams) {
    if (IsInHalf(*club, first)) half.AddTeam(club);
  }
  if (!half.isValid()) return Fail("team organize failed!");
  PlayerPosRanking ranking(0);
  ranking.Init(half);
  ranking.RefreshPlayerPosRanking(/*isForce*/ true, /*isAllStar*/ true);
  auto team = BuildAllStarTeam(first ? SeasonAllStarDefine::aTeamID() : SeasonAllStarDefine::bTeamID(), ranking);
  if (!team) return false;
  teams.push_back(*team);
  // The user's side is recorded only when its roster is complete, both here and in the season's
  // events, where the end message reads it.
  if (ranking.isUser) season().events.userAllStarTeamID = userTeamID = team->teamID;
  return true;
}

// The factory is reset first, so a repeated call does not add two more sides to the old ones.
bool AllStarFactory::Apply(Match::DataManager& matchMgr) {
  using namespace SeasonAllStarDefine;
  *this = {};
  if (!BuildTeam(true)) return Fail("team(a.{0}) build failed", aTeamID());
  if (!BuildTeam(false)) return Fail("team(b.{0}) build failed", bTeamID());
  // Two complete sides are not enough: without the user's club in either of them userTeamID stays
  // 0 and the build fails.
  if (!isValid()) return Fail("build failed!");

  int level = season().seasonLevel();
  matchMgr.Destroy();
  matchMgr.Initialize();
  matchMgr.setInfo.gameNo = season().GetMatchPlayNo();
  matchMgr.setInfo.gameLevel = Utility::GetSeasonDifficultAISensitive(level);
  matchMgr.setInfo.gameInning = Utility::gamePlayInning;
  // The stadium follows the user's side, even when that side is the visitor.
  matchMgr.setInfo.stadiumID = Manage::Utility::GetStadiumIDFromTeamID(userTeamID);
  matchMgr.setInfo.isWithDH = matchMgr.setInfo.isAllStar = true;
  matchMgr.gameModeInfo = SeasonModeInfo::MakeModeInfo(season(), aTeamID(), bTeamID());
  auto field = [&](Match::FieldType side, const AllStarTeam& team) {
    return TeamFactory::BuildSeasonAllStarTeam(matchMgr, side, team, Utility::GetSeasonDifficultStrength(level),
                                               team.teamID == userTeamID);
  };
  if (!field(Match::FieldType::Away, teams[0])) return Fail("match-team(a.{0}) build failed!", aTeamID());
  return field(Match::FieldType::Home, teams[1]) || Fail("match-team(b.{0}) build failed!", bTeamID());
}

const AllStarTeam* AllStarFactory::FindTeam(int teamID) const {
  return FindIf(teams, [&](const AllStarTeam& team) { return team.teamID == teamID; });
}

// isValid comes first because userTeam() may be null without it. Cards of other clubs have a
// uniqueID of 0 and pass unchecked.
bool AllStarFactory::isValidUserPlayers() const {
  return isValid() && std::ranges::all_of(userTeam()->players, [](const AllStarPlayer& it) {
           return it.uniqueID < 1 || Manage::Utility::FindPlayerCard(it.uniqueID);
         });
}

}  // namespace Season
