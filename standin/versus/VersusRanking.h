#pragma once

#include "standin/versus/VersusRecord.h"

// The rankings of the versus modes, in which the made-up users play too.
namespace StandIn {

class User;
class Users;

inline constexpr std::array kRankedModes{Versus::eModeType::Action, Versus::eModeType::Simulation};

/// The results of one week. Those of a made-up user follow from the key and the week's number; those of a person are
/// empty unless their record is about that week.
VersusWeek WeekOf(const User& user, Versus::eModeType mode, int weekNo);

struct Ranker {
  const User* user;
  int place, lastPlace, figure;
};
/// Everybody who has a record of that week and more than 0 to show in it, the best first; equal values share a place.
std::vector<Ranker> RankingOf(const Users& users, Versus::eModeType mode, Versus::eRankRecordType by, int weekNo);
/// The user's places. There are none before the first few matches, though the ranking lists the user by then.
Places PlacesOf(const Users& users, int userKey, Versus::eModeType mode, int weekNo);

}  // namespace StandIn
