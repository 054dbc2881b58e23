#include "platform/fakes/Fakes.h"

#include "engine/scene/World.h"
#include "platform/fakes/FakeAds.h"
#include "platform/fakes/FakePlayGames.h"
#include "platform/fakes/FakePublisher.h"
#include "platform/fakes/FakeStore.h"

namespace Fakes {
namespace {

std::vector<std::pair<Fault, Sdk::ErrorCode>> demanded;

void Demand(std::string_view word) {
  std::vector<std::string_view> parts = SplitViews(word, '=');
  auto fault = ParseEnum<Fault>(parts[0]);
  auto code = ParseEnum<Sdk::ErrorCode>(parts.size() > 1 ? parts[1] : "Network");
  if (!fault || !code) return Log::Warning("FAKES_FAIL: {0} is none of {1}", word, MemberText(Fault{}));
  Fail(*fault, *code);
}

}  // namespace

void Install() {
  Sdk::publisher = std::make_unique<FakePublisher>();
  Sdk::store = std::make_unique<FakeStore>();
  Sdk::ads = std::make_unique<FakeAds>();
  Sdk::playGames = std::make_unique<FakePlayGames>();
  if (const char* faults = std::getenv("FAKES_FAIL")) std::ranges::for_each(Words(faults), Demand);
}

void Remove() {
  Sdk::publisher.reset();
  Sdk::store.reset();
  Sdk::ads.reset();
  Sdk::playGames.reset();
  demanded.clear();
}

void Fail(Fault fault, Sdk::ErrorCode code) { demanded.emplace_back(fault, code); }

Sdk::Result Outcome(Fault fault) {
  auto found = std::ranges::find_if(demanded, [&](const auto& entry) { return entry.first == fault; });
  if (found == demanded.end()) return {};
  Sdk::Result result{found->second, NameOf(fault) + " failed on demand"};
  demanded.erase(found);
  return result;
}

void Later(Callback<> call) { World::Inst().Post(std::move(call)); }

}  // namespace Fakes
