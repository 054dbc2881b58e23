#pragma once

#include "cards/PlayerEnums.h"
#include "league/MatchTypes.h"

class PlayerBase;

namespace Match {
class DataManager;
class TeamInfo;
struct HRDerbyPlayerEx;
}  // namespace Match

namespace Season {
struct AllStarTeam;
}

// Makes the teams of a match from the user's rosters and from the tables. Every card is a copy or new, so a match
// changes nothing in the user's collection. A builder that fails logs why, and adds nothing.
namespace TeamFactory {

/// How strong the cards of a computer's team are.
struct Strength {
  /// The season's difficulty.
  int level = 0;
  uint8_t enchant = 1, rank = 0;
  bool isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
  PlayStyle playstyle = PlayStyle::None;
};

// `starter` is the pitching slot of the starting pitcher.
Ptr<Match::TeamInfo> _Build_MyTeam(int teamID, int playRoster, int starter, bool isWithDH);
Ptr<Match::TeamInfo> _Build_AITeam(int teamID, int starter, const Strength& strength, bool isWithDH);
/// An all-star's own awakening, potential and play style take the place of those in `strength`.
Ptr<Match::TeamInfo> _Build_AllStarTeam(const Season::AllStarTeam& team, const Strength& strength);
/// Builds a team of the tutorial.
Ptr<Match::TeamInfo> _Build_Team(int teamID, int starter, bool isWithDH, bool bHome);

// These add the team to the match that `dataMgr` sets up. The match finds the team by its `userCode`: `uniqueCode` if
// that is given, a number for the side in a home run derby, and otherwise the team id.
bool BuildSeasonMyTeam(Match::DataManager& dataMgr, Match::FieldType fieldType, int teamID, int starter, bool bPlay);
bool BuildSeasonAITeam(Match::DataManager& dataMgr, Match::FieldType fieldType, int teamID, int starter,
                       const Strength& strength, bool bPlay);
bool BuildSeasonAITeamEx(Match::DataManager& dataMgr, int uniqueCode, Match::FieldType fieldType, int teamID,
                         int starter, const Strength& strength, bool bPlay);
bool BuildSeasonAllStarTeam(Match::DataManager& dataMgr, Match::FieldType fieldType, const Season::AllStarTeam& team,
                            const Strength& strength, bool bPlay);
/// For the home run derby: the user's roster with two changes. `player`, who takes part in the derby, is in the batting
/// order, and the derby's pitcher is on the mound.
bool BuildSeasonHRDerby(Match::DataManager& dataMgr, Match::FieldType fieldType, int teamID,
                        const Ptr<PlayerBase>& player, bool bPlay, int pitcherID, int uniformSpecID);
bool BuildSeasonHRDerbyEx(Match::DataManager& dataMgr, Match::FieldType fieldType,
                          const Match::HRDerbyPlayerEx& hrPlayer, int pitcherID, int uniformSpecID);
bool Build_MyTutorialTeam(Match::DataManager& dataMgr, int teamID, int starter, bool isWithDH);
bool Build_AITutorialTeam(Match::DataManager& dataMgr, int teamID, int starter, bool isWithDH);
/// Rebuilds the user's team after they have chosen another roster.
bool RebuildSeasonMyTeam(Match::DataManager& dataMgr);

/// Copies condition, stamina and contract from the user's cards to those of the match.
void RefreshMyTeamPlayerStatus(const Match::TeamInfo& team);
PlayerPosition GetPitcherPositionByLineup(int index);

}  // namespace TeamFactory
