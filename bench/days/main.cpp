// Lets made-up users play for days against the stand-in, and prints how they and their teams have got on.

#include "bench/Processes.h"
#include "bench/days/Fan.h"
#include "engine/services/Files.h"
#include "shell/Shell.h"

namespace {

constexpr const char* kUsage = "usage: --days N [--seed S] [--keep FOLDER]";
constexpr int kLives = 10, kMostDays = 366;

struct Options {
  int days = 0;
  /// Plays only the fan of this seed, instead of the first ten.
  std::optional<int> seed;
  /// If set, the fan's team is saved in this file, so that a user can go on with it; the last day is then yesterday.
  std::string keptFile;
};

struct FanLife {
  std::array<Day, kMostDays> days;
  Ledger ledger;
  Firsts firsts;
  bool isWhole = false;
};

Options ReadOptions(std::span<char*> words) {
  Options options;
  for (size_t at = 0; at < words.size(); at += 2) {
    std::string_view name = words[at];
    if (at + 1 == words.size()) throw GameError(kUsage);
    const char* value = words[at + 1];
    if (name == "--days") {
      options.days = ParseInt(value);
    } else if (name == "--seed") {
      options.seed = ParseInt(value);
    } else if (name == "--keep") {
      options.keptFile = Files::Combine(value, "standin.sqlite");
    } else {
      throw GameError(kUsage);
    }
  }
  if (options.days < 1 || options.days > kMostDays) throw GameError(kUsage);
  if (!options.keptFile.empty() && !options.seed) options.seed = 1;
  return options;
}

/// Throws if the file exists already. Call it before the days begin, because they take minutes.
void MakeRoomFor(const std::filesystem::path& file) {
  if (std::filesystem::exists(file)) throw GameError(file.string() + " holds a team already");
  std::filesystem::create_directories(file.parent_path());
}

void Live(int seed, int days, const std::string& keptFile, FanLife& life) try {
  TemporaryFolder folder;
  Files::SetDataFolder(folder.path());
  const DateTime kMonday(2030, 1, 7);
  Fan fan(seed, keptFile.empty() ? kMonday : DateTime::UtcNow().date() - TimeSpan::FromDays(days));
  for (int day = 0; day < days; ++day) life.days[day] = fan.LiveADay();
  life.ledger = fan.ledger;
  life.firsts = fan.firsts;
  if (!keptFile.empty()) fan.HandOver(keptFile);
  life.isWhole = true;
} catch (const std::exception& error) {
  std::fprintf(stderr, "seed %d: %s\n", seed, error.what());
}

double MeanOf(std::span<const FanLife> lives, const std::function<double(const FanLife&)>& value) {
  double sum = 0;
  for (const FanLife& life : lives) sum += value(life);
  return sum / Count(lives);
}

void PrintDays(std::span<const FanLife> lives, int days) {
  std::printf("%5s %10s %6s %10s %10s %6s %7s %6s %6s %5s\n", "day", "earned", "d", "in goods", "has", "d", "power",
              "level", "cards", "won");
  constexpr std::array kTold{1, 2, 3, 5, 7, 14, 21, 30, 45, 60, 90, 180};
  for (int day = 1; day <= days; ++day) {
    if (!Contains(kTold, day) && day != days) continue;
    auto mean = [&](auto value) {
      return MeanOf(lives, [&](const FanLife& life) { return std::invoke(value, life.days[day - 1]); });
    };
    std::printf("%5d %10.0f %6.0f %10.0f %10.0f %6.0f %7.0f %6.1f %6.0f %4.0f%%\n", day,
                mean([](const Day& it) { return it.earned.gold; }),
                mean([](const Day& it) { return it.earned.diamonds; }),
                mean([](const Day& it) { return it.earned.goods; }), mean(&Day::gold), mean(&Day::diamonds),
                mean(&Day::power), mean(&Day::level), mean(&Day::cards), mean(&Day::won));
  }
}

/// The range in which the average fan should be after that many days: gold and diamonds earned, and the team's power.
struct Aim {
  int day;
  std::pair<double, double> gold, diamonds, power;
};
constexpr Aim kAims[]{{1, {100e3, 150e3}, {25, 60}, {10100, 10700}},
                      {7, {600e3, 850e3}, {350, 550}, {10900, 11500}},
                      {60, {6e6, 8.5e6}, {2300, 3500}, {12200, 13300}}};

/// Returns false, and prints which, if an average is out of its range. A single fan may be luckier or less lucky, so
/// this needs all ten.
bool MeetAims(std::span<const FanLife> lives, int days) {
  if (Count(lives) < kLives) return true;
  bool isMet = true;
  for (const Aim& aim : kAims) {
    if (aim.day > days) continue;
    auto check = [&](const char* what, std::pair<double, double> range, auto value) {
      double mean = MeanOf(lives, [&](const FanLife& life) { return std::invoke(value, life.days[aim.day - 1]); });
      if (range.first <= mean && mean <= range.second) return;
      std::printf("after day %d: %s should be %.0f to %.0f, not %.0f\n", aim.day, what, range.first, range.second,
                  mean);
      isMet = false;
    };
    check("earned gold", aim.gold, [](const Day& day) { return day.earned.gold; });
    check("earned diamonds", aim.diamonds, [](const Day& day) { return day.earned.diamonds; });
    check("power", aim.power, &Day::power);
  }
  return isMet;
}

/// What half of the fans should have used or reached by that day.
struct FirstAim {
  std::string_view what;
  int day;
};
constexpr FirstAim kFirstAims[]{{"trade", 3},
                                {"training", 3},
                                {"club buff", 7},
                                {"legend", 14},
                                {"+10", 14},
                                {"rank-up", 14},
                                {"awakening", 21},
                                {"potential", 21},
                                {"stat transfer", 21},
                                {"second awakening", 45},
                                {"level 5", 45},
                                {"badge", 45},
                                {"five legends in the lineup", 60}};
/// The most days that may pass without anything new.
constexpr int kMostDaysWithoutNews = 14;

template <class Value>
Value MedianOf(std::vector<Value> values) {
  std::ranges::sort(values);
  return values[values.size() / 2];
}

/// Prints the day on which the median fan has used or reached each thing; returns false if one is late.
bool PrintFirsts(std::span<const FanLife> lives, int days) {
  constexpr int kNever = kMostDays + 1;
  std::set<std::string_view> all;
  for (const FirstAim& aim : kFirstAims) all.insert(aim.what);
  for (const FanLife& life : lives) {
    for (const Firsts::Entry& entry : life.firsts.all()) all.insert(entry.what());
  }
  std::vector<std::pair<int, std::string_view>> firsts;
  for (std::string_view what : all) {
    std::vector<int> each;
    for (const FanLife& life : lives) each.push_back(life.firsts.DayOf(what).value_or(kNever));
    firsts.emplace_back(MedianOf(each), what);
  }
  std::ranges::sort(firsts);

  bool isMet = true;
  std::printf("\n%-28s %5s\n", "for the first time", "day");
  for (auto [day, what] : firsts) {
    const auto* aim = std::ranges::find(kFirstAims, what, &FirstAim::what);
    bool isLate = Count(lives) == kLives && aim != std::end(kFirstAims) && aim->day <= days && day > aim->day;
    std::printf("%-28s %5s%s\n", std::string(what).c_str(), day == kNever ? "-" : Format("{0}", day).c_str(),
                isLate ? Format("  should be by {0}", aim->day).c_str() : "");
    isMet &= !isLate;
  }
  return isMet;
}

/// Prints the longest time without anything new for the median fan; returns false if it is too long.
bool PrintLongestWait(std::span<const FanLife> lives, int days) {
  std::vector<std::pair<int, int>> longest;
  for (const FanLife& life : lives) {
    int last = 1;
    std::pair<int, int>& most = longest.emplace_back();
    auto check = [&](int day) { most = std::max(most, {day - std::exchange(last, day), day}); };
    for (const Firsts::Entry& entry : life.firsts.all()) check(entry.day);
    check(days);
  }
  auto [wait, end] = MedianOf(longest);
  std::printf("longest time without anything new: %d days, until day %d\n", wait, end);
  return wait <= kMostDaysWithoutNews;
}

void PrintLedger(std::span<const FanLife> lives) {
  Ledger sum;
  for (const FanLife& life : lives) sum.Add(life.ledger);
  std::printf("\n%-36s %7s %10s %8s %10s %10s %8s %10s\n", "", "times", "+gold", "+d", "+goods", "-gold", "-d",
              "-goods");
  for (const Ledger::Entry& entry : sum.Sorted()) {
    auto mean = [&](double value) { return value / Count(lives); };
    std::printf("%-36s %7.1f %10.0f %8.0f %10.0f %10.0f %8.0f %10.0f\n", entry.name.data(), mean(entry.count),
                mean(entry.earned.gold), mean(entry.earned.diamonds), mean(entry.earned.goods), mean(entry.spent.gold),
                mean(entry.spent.diamonds), mean(entry.spent.goods));
  }
}

}  // namespace

int main(int count, char** arguments) try {
  Options options = ReadOptions({arguments + 1, arguments + count});
  if (!options.keptFile.empty()) MakeRoomFor(options.keptFile);
  testing::InitGoogleTest();
  Shell::Join();
  std::span lives = FillInProcesses<FanLife>(options.seed ? 1 : kLives, [&](int index, FanLife& life) {
    Live(options.seed.value_or(1) + index, options.days, options.keptFile, life);
  });
  if (!std::ranges::all_of(lives, &FanLife::isWhole)) return 1;
  PrintDays(lives, options.days);
  PrintLedger(lives);
  bool isMet = PrintFirsts(lives, options.days);
  isMet &= PrintLongestWait(lives, options.days);
  isMet &= MeetAims(lives, options.days);
  return options.seed || isMet ? 0 : 1;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 2;
}
