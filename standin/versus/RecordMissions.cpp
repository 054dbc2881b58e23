#include "standin/versus/RecordMissions.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "standin/Peers.h"

using enum BatterRecord::Type;

int StandIn::HitsOf(const CardCounters& batters) {
  return TeamTotal(batters, Hit1) + TeamTotal(batters, Hit2) + TeamTotal(batters, Hit3) + TeamTotal(batters, Homerun);
}

namespace StandIn::RecordMissions {
namespace {

struct Mission {
  /// How much more each step asks for than the one before.
  int stride;
  int (*count)(const FinishedMatch&);
};

using Side = const FinishedMatch&;

constexpr std::array<Mission, kTypes> kMissions{{
    {10, [](Side game) { return HitsOf(game.batters); }},
    {2, [](Side game) { return TeamTotal(game.batters, Homerun); }},
    {10, [](Side game) { return TeamTotal(game.pitchers, PitcherRecord::Type::PStrikeOut); }},
    {5, [](Side game) { return game.isHome ? game.homeScore : game.awayScore; }},
    {2, [](Side game) { return int{game.result == Versus::MatchPoint::Result::Win}; }},
    {3, [](Side game) { return TeamTotal(game.batters, Hit2) + TeamTotal(game.batters, Hit3); }},
}};

}  // namespace

int Target(int type, int step) { return At(kMissions, type - 1).stride * (step + 1); }

int Score(const VersusWeek& week, int type) {
  return week.missionScores.contains(type) ? week.missionScores.at(type) : 0;
}

int StepsDone(const VersusWeek& week, int type) {
  return std::min(Score(week, type) / Target(type, 0), Count(kRewards));
}

bool Draw(Peers& peers, VersusWeek& week) {
  std::vector<uint8_t> open;
  for (int type = 1; type <= kTypes; ++type) {
    if (type != week.mission && !IsDone(week, type)) open.push_back(type);
  }
  if (!open.empty()) week.mission = At(open, peers.Roll(Count(open)));
  return !open.empty();
}

void Advance(Peers& peers, VersusWeek& week, const FinishedMatch& match, BookedMatch& booked) {
  if (int type = week.mission; type != 0) {
    int stepsBefore = StepsDone(week, type);
    booked.mission = type;
    booked.missionScore = week.missionScores[type] += At(kMissions, type - 1).count(match);
    for (int step = 0; step < Count(kRewards); ++step) booked.missionTargets.push_back(Target(type, step));
    booked.missionRewards.assign(kRewards.begin() + stepsBefore, kRewards.begin() + StepsDone(week, type));
    if (IsDone(week, type) && !Draw(peers, week)) week.mission = 0;
  }
  booked.areMissionsDone = week.mission == 0;
}

}  // namespace StandIn::RecordMissions
