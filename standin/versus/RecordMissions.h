#pragma once

#include "standin/versus/VersusLobby.h"

namespace StandIn {

template <class Type>
int TeamTotal(const CardCounters& cards, Type type) {
  int total = 0;
  for (const auto& [card, counters] : cards) total += At(counters, type);
  return total;
}

int HitsOf(const CardCounters& batters);

/// The record missions of a week, such as hitting home runs. One of them counts at a time. The client's table names
/// their types. Each mission has four steps, and each step a reward.
namespace RecordMissions {

constexpr int kTypes = 6;
/// The rewards of the steps, which are the same for every type.
constexpr std::array<ItemUnit, 4> kRewards{{{1, 5000}, {8, 100}, {2, 20}, {102, 1}}};

/// `type` counts from 1, `step` from 0.
int Target(int type, int step);
int Score(const VersusWeek& week, int type);
int StepsDone(const VersusWeek& week, int type);
inline bool IsDone(const VersusWeek& week, int type) { return StepsDone(week, type) == Count(kRewards); }

/// Chooses another mission that is not done; false, with nothing changed, if there is none.
bool Draw(Peers& peers, VersusWeek& week);
/// Adds the match to the current mission, and chooses another one if that is done.
void Advance(Peers& peers, VersusWeek& week, const FinishedMatch& match, BookedMatch& booked);

}  // namespace RecordMissions
}  // namespace StandIn
