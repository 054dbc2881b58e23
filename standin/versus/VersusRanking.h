#pragma once

#include "standin/versus/VersusRecord.h"

// The rankings of the versus modes, in which the made-up users play too.
namespace StandIn {

class User;
class Users;

inline constexpr std::array kRankedModes{Versus::eModeType::Action, Versus::eModeType::Simulation};

/// The user's results of one week. For a made-up user they are worked out from the user's key and the week. For a
/// person they are kept for one week only, and are empty for any other.
VersusWeek WeekOf(const User& user, Versus::eModeType mode, int weekNo);

struct Ranker {
  const User* user;
  int place, lastPlace, figure;
};
/// The ranking of that week by one figure, such as the points: everybody who has more than 0, the best first. Equal
/// figures share a place.
std::vector<Ranker> RankingOf(const Users& users, Versus::eModeType mode, Versus::eRankRecordType by, int weekNo);
/// The user's place in each ranking. All are 0 until the user has played a few matches, although `RankingOf` lists them
/// before that.
Places PlacesOf(const Users& users, int userKey, Versus::eModeType mode, int weekNo);

}  // namespace StandIn
