#pragma once

#include "tests/support/season/SeasonClient.h"

/// Somebody who has just founded a team, and what the games of his first season set up.
class Newcomer : public SeasonClient {
 public:
  static constexpr int kGames = 18;

  /// His number says which club he takes.
  explicit Newcomer(int number);
  /// From 0 on.
  Ptr<Match::DataManager> Game(int index);

  const int number;

 private:
  void TestBody() override {}
};
