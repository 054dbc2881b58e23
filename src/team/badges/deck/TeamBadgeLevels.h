#pragma once

struct TeamAbilityData;

/// The team badges: one for each club and level, which a roster can wear if enough of its players count for the club.
/// Each level also has a badge without a club, which the screen shows while the roster wears none of that level.
namespace TeamBadgeLevels {

using Badges = std::vector<const TeamAbilityData*>;
/// From a club's number to how many players of a roster count for it; a joker counts for every club.
using TeamCounts = Map<int, int>;

/// The club's badges from the lowest level up; club 0 gives those without a club.
Badges GetTeamAbilityDeckInfosByTeamNo(int teamNo);
TeamCounts GetDicMyTeamBadge(int rosterNo);
/// For each level, the clubs' badges that the roster can wear.
std::vector<Badges> GetTeamAbilityDeckInfos(int rosterNo);
/// The badges without a club, with `worn` in place of the one at its level; `worn` may be null.
Badges GetLevelsWith(const TeamAbilityData* worn);

}  // namespace TeamBadgeLevels
