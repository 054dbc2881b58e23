#include <benchmark/benchmark.h>

#include "engine/services/Files.h"
#include "standin/Peers.h"

namespace {

void StandInCommitsAUserWith1000Cards(benchmark::State& state) {
  // Declared before the peers, so it is destroyed after them.
  TemporaryFolder folder;
  StandIn::Peers peers({.file = Files::Combine(folder.path(), "standin.sqlite")});
  peers.user.CreateTeam("Sluggers", 1, 1);
  while (Count(peers.user.cards) < 1000) peers.user.AddCard(1001);
  for (auto _ : state) peers.Transact("bench", [&] { ++peers.users.Edit(peers.user.userKey).gold; });
}
BENCHMARK(StandInCommitsAUserWith1000Cards)->Unit(benchmark::kMillisecond);

}  // namespace
