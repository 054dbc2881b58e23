#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

class User;
class Users;

/// A user's best game of a week, and who batted.
struct HomerunBest {
  int points = 0, playerID = 0;
  uint8_t enchant = 0, rank = 0;
  KEPT(points, playerID, enchant, rank)
};

/// A user's free tickets, his weeks and the game that he is playing.
struct HomerunRecord {
  /// What its fair balls add up to.
  struct Game {
    bool isRunning = false;
    int specialBallGroup = 0, points = 0, homeruns = 0, combo = 0, distance = 0;
    KEPT(isRunning, specialBallGroup, points, homeruns, combo, distance)
  };

  /// Every day fills them up.
  void RefillTickets();

  int freeTickets = 0, ticketDay = 0;
  /// By week.
  std::map<int, HomerunBest> bests;
  /// The last week whose reward he has got.
  int paidWeek = 0;
  Game game;
  KEPT(freeTickets, ticketDay, bests, paidWeek, game)
};

struct HomerunRanker {
  const User* user;
  HomerunBest best;
  /// Equal scores share one.
  int place = 0;
};

/// All who have scored in that week, the best first.
std::vector<HomerunRanker> HomerunRankingOf(const Users& users, int weekNo);

}  // namespace StandIn
