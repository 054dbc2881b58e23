#pragma once

#include "standin/versus/VersusRecord.h"

// The rankings of the versus modes, in which the made-up users play too.
namespace StandIn {

class User;
class Users;

inline constexpr std::array kRankedModes{Versus::eModeType::Action, Versus::eModeType::Simulation};

/// A made-up user's follows from his key and the week's number; a person who has not come that week has an empty one.
VersusWeek WeekOf(const User& user, Versus::eModeType mode, int weekNo);

struct Ranker {
  const User* user;
  int place, lastPlace, figure;
};
/// Everybody who has come that week and has something to show, the best first; equal figures share a place.
std::vector<Ranker> RankingOf(const Users& users, Versus::eModeType mode, Versus::eRankRecordType by, int weekNo);
/// None before his placement matches, though others find him in the list.
Places PlacesOf(const Users& users, int userKey, Versus::eModeType mode, int weekNo);

}  // namespace StandIn
