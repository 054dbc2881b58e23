/*
 * Times loading all tables and looking up a text, with the largest tables grown to a realistic
 * size. The fixture replaces three files with longer ones, then drops the loaded tables and loads
 * them again, because a replacement only matters when a file is read. Its destructor undoes both.
 */
#include "tests/support/Tables.h"

#include <benchmark/benchmark.h>

#include "app/tables/TableManager.h"
#include "app/text/TextUtility.h"
#include "engine/services/Resources.h"

namespace {

constexpr int kPlayers = 20'000, kTexts = 30'000, kFirstId = 5'000'000;

/// Repeats the rows of a table under new ids until it has `count` rows.
void Grow(const std::string& file, int count) {
  std::string text = Resources::BuiltIn().Read(file).value();
  std::vector<std::string> lines = Split(Trim(text), '\n');
  for (int i = Count(lines); i < count; ++i) {
    const std::string& line = lines[i % lines.size()];
    text += std::to_string(kFirstId + i) + line.substr(line.find(',')) + '\n';
  }
  Resources::Override(file, std::move(text));
}

/// Keeps all tables loaded for as long as it lives, the three largest with `kPlayers` or `kTexts` rows.
struct FullSizedTables {
  FullSizedTables() {
    Grow("TBL/PlayerTBL.csv", kPlayers);
    Grow("TBL/StringTBL.csv", kTexts);
    Grow("TBL/StringPlayerTBL.csv", kTexts);
    TableManager::Inst().Destroy();
    LoadTables();
  }
  ~FullSizedTables() {
    Resources::ClearOverrides();
    TableManager::Inst().Destroy();
  }
};

void LoadAllTables(benchmark::State& state) {
  FullSizedTables tables;
  for (auto _ : state) {
    state.PauseTiming();
    TableManager::Inst().Destroy();
    Resources::BuiltIn().ReleaseUnused();
    state.ResumeTiming();
    LoadTables();
  }
  if (!TableManager::Inst().failed.empty()) state.SkipWithError("a table did not load");
}
BENCHMARK(LoadAllTables)->Unit(benchmark::kMillisecond);

void LookUpText(benchmark::State& state) {
  FullSizedTables tables;
  std::array<int, 4096> ids;
  // Draws the ids before the timer starts, from the upper half of the range, where the added rows
  // are.
  for (int& id : ids) id = kFirstId + Random::Int(kTexts / 2, kTexts);
  size_t next = 0;
  for (auto _ : state) benchmark::DoNotOptimize(Manage::Utility::GetString(ids[next++ % ids.size()]).size());
}
BENCHMARK(LookUpText);

}  // namespace
