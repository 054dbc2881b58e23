#pragma once

#include "tests/support/season/SeasonClient.h"

/// A user who has just founded a team, and plays the games of their first season.
class Newcomer : public SeasonClient {
 public:
  static constexpr int kGames = 18;

  /// `number` decides which club the user takes.
  explicit Newcomer(int number);
  /// Sets up a game of the season; `index` counts from 0.
  Ptr<Match::DataManager> Game(int index);

  const int number;

 private:
  void TestBody() override {}
};
