// Plays seeded games among the league's clubs on all cores, and prints what a team does in one game on average.

#include <sched.h>

#include <fstream>

#include "bench/Processes.h"
#include "cards/tables/TeamGroupTBL.h"
#include "engine/services/Files.h"
#include "engine/services/Preferences.h"
#include "tests/support/Tables.h"
#include "tests/support/match/PlayLog.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScriptedBatter.h"
#include "tests/support/match/ScriptedFielder.h"
#include "tests/support/match/SimulatedMatch.h"

using Match::Game;

namespace {

constexpr const char* kUsage =
    "usage: --games N [--simulated] [--seed S] [--plays FILE] [--tell FOLDER] [--first GAME] "
    "[--batter MS [--aim] | --fielder MS]";

struct Options {
  int games = 0, seed = 1;
  /// The number of the first game, for playing one of a run again.
  int first = 1;
  bool isSimulated = false;
  std::string plays;
  /// Each game's plays are told in a file there.
  std::string tell;
  /// Only the visitors bat, steered by a user with this timing error in milliseconds, who may aim by hand.
  std::optional<int> batter;
  bool aims = false;
  /// The visitors bat against a user's team, and he takes so many milliseconds to say where a fielder throws.
  std::optional<int> fielder;
  bool isByHand() const { return batter || fielder; }
};

struct Tally {
  ScoreBook::Line line;
  int errors = 0, doublePlays = 0, finished = 0, faulty = 0;
  double seconds = 0;
};

Options ReadOptions(std::span<char*> words) {
  Options options;
  for (size_t at = 0; at < words.size(); ++at) {
    std::string_view name = words[at];
    auto value = [&] { return ++at < words.size() ? words[at] : throw GameError(kUsage); };
    if (name == "--simulated") {
      options.isSimulated = true;
    } else if (name == "--games") {
      options.games = ParseInt(value());
    } else if (name == "--seed") {
      options.seed = ParseInt(value());
    } else if (name == "--first") {
      options.first = ParseInt(value());
    } else if (name == "--batter") {
      options.batter = ParseInt(value());
    } else if (name == "--fielder") {
      options.fielder = ParseInt(value());
    } else if (name == "--aim") {
      options.aims = true;
    } else if (name == "--plays") {
      options.plays = value();
    } else if (name == "--tell") {
      options.tell = value();
    } else {
      throw GameError(kUsage);
    }
  }
  if (options.games < 1 || options.first < 1) throw GameError(kUsage);
  return options;
}

double CpuSeconds() { return double(std::clock()) / CLOCKS_PER_SEC; }

void WritePlays(std::ostream& out, int game, const ScoreBook& book) {
  auto code = [](const Match::Team& team) { return TeamGroupTBL::GetData(team.teamInfo->teamNo)->teamIcon64; };
  std::array clubs{code(*Game().awayTeam), code(*Game().homeTeam)};
  for (auto& play : book.plays) {
    bool isTop = play.half == Match::InningType::Top;
    std::string result = play.result == ScoreBook::Outcome::double_ ? "double" : NameOf(play.result);
    out << Format("{0},{1},{2},{3},{4},{5},{6},{7},{8},{9}\n", game, play.inning, isTop ? "top" : "bottom",
                  clubs[!isTop], clubs[isTop], play.outs, play.bases, result, NameOf(play.ball), play.runs);
  }
}

/// One process's share of the games.
class Worker {
 public:
  Worker(const Options& options, Tally& tally, const std::filesystem::path& file)
      : options(options), tally(tally), plays(file) {}

  void Play(int game) {
    uint64_t seed = uint64_t(options.seed) << 32 | game;
    Random::Seed(seed);
    auto data = LeagueGame::Scheduled(game - 1);
    if (options.isSimulated) return Simulate(game, data);
    options.isByHand() ? PlayByHand(data, seed) : PlayWithBall(game, data, seed);
  }

 private:
  void PlayByHand(const Ptr<Match::DataManager>& data, uint64_t seed) {
    options.batter ? ScriptedBatter::TakeOver(*data, options.aims) : ScriptedFielder::TakeOver(*data);
    ScriptedBatter batter(options.batter.value_or(0) / 1000.f);
    ScriptedFielder fielder(options.fielder.value_or(0) / 1000.f);
    PlayedGame played(data, seed);
    played.onFrame = [&] { options.batter ? batter.Play() : fielder.Play(); };
    if (!played.PlayToEnd()) throw GameError(played.trouble);
    ++tally.finished;
    tally.line += ScoreBook::Totals();
  }

  void PlayWithBall(int game, const Ptr<Match::DataManager>& data, uint64_t seed) {
    double start = CpuSeconds();
    PlayedGame played(data, seed);
    if (!played.log.errors.empty()) throw GameError(played.log.errors.front());
    ScoreBook book;
    std::ofstream story;
    if (!options.tell.empty()) story.open(Format("{0}/{1}.txt", options.tell, game));
    PlayLog log(story);
    played.onFrame = [&] {
      book.Watch();
      if (story.is_open()) log.Watch();
    };
    bool isFinished = played.PlayToEnd();
    tally.seconds += CpuSeconds() - start;
    Enter(game, book, isFinished, isFinished ? played.log.errors : std::vector{played.trouble});
  }

  void Simulate(int game, const Ptr<Match::DataManager>& data) {
    Log::Capture log;
    tally.seconds -= CpuSeconds();
    SimulatedMatch match(data);
    ScoreBook book;
    bool isFinished = match.simulator().Start([&] {
      tally.seconds += CpuSeconds();  // The scorer's time is not the game's.
      book.AfterTurn();
      tally.seconds -= CpuSeconds();
    });
    tally.seconds += CpuSeconds();
    Enter(game, book, isFinished, log.errors);
  }

  void Enter(int game, ScoreBook& book, bool isFinished, std::vector<std::string> faults) {
    if (isFinished) book.Close();
    faults.insert(faults.end(), book.faults.begin(), book.faults.end());
    if (!faults.empty()) std::fprintf(stderr, "game %d: %s (%d in all)\n", game, faults[0].c_str(), Count(faults));
    tally.faulty += !faults.empty();
    if (!options.plays.empty()) WritePlays(plays, game, book);
    if (!isFinished) return;
    ++tally.finished;
    tally.line += ScoreBook::Totals();
    tally.errors += ScoreBook::Errors();
    tally.doublePlays += book.doublePlays;
  }

  const Options& options;
  Tally& tally;
  std::ofstream plays;
};

/// On every core.
Tally PlayAll(const Options& options, std::ostream& plays) {
  cpu_set_t cores;
  sched_getaffinity(0, sizeof cores, &cores);
  int count = std::min(CPU_COUNT(&cores), options.games);
  TemporaryFolder folder;
  auto fileOf = [&](int worker) { return Format("{0}/plays{1}", folder.path(), worker); };
  auto firstOf = [&](int64_t worker) { return options.first + int(options.games * worker / count); };

  std::span tallies = FillInProcesses<Tally>(count, [&](int index, Tally& tally) {
    Files::SetDataFolder(folder.path());
    Worker worker(options, tally, fileOf(index));
    for (int game = firstOf(index); game < firstOf(index + 1); ++game) {
      try {
        worker.Play(game);
      } catch (const std::exception& error) {
        std::fprintf(stderr, "game %d: %s\n", game, error.what());
      }
    }
  });

  Tally sum;
  for (int index = 0; index < count; ++index) {
    const Tally& part = tallies[index];
    sum.line += part.line;
    for (auto field : {&Tally::errors, &Tally::doublePlays, &Tally::finished, &Tally::faulty})
      sum.*field += part.*field;
    sum.seconds += part.seconds;
    if (std::ifstream file(fileOf(index)); file.peek() != EOF) plays << file.rdbuf();
  }
  return sum;
}

void Print(const Tally& tally, const Options& options) {
  int games = options.games;
  const ScoreBook::Line& line = tally.line;
  auto print = [](const char* name, double count, double of) {
    std::printf("%s %.3f\n", name, of > 0 ? count / of : 0);
  };
  int teamGames = (options.isByHand() ? 1 : 2) * tally.finished;
  print("runs", line.runs, teamGames);
  print("average", line.hits(), line.atBats());
  print("doubles", line.doubles, teamGames);
  print("triples", line.triples, teamGames);
  print("homeruns", line.homeruns, teamGames);
  print("walks", line.walks, teamGames);
  print("strikeouts", line.strikeouts, teamGames);
  print("steals", line.steals, teamGames);
  print("steal_rate", line.steals, line.stealTries);
  print("errors", tally.errors, teamGames);
  print("double_plays", tally.doublePlays, teamGames);
  std::printf("unfinished %d\n", games - tally.finished);
  print("ms_per_game", 1000 * tally.seconds, games);
}

}  // namespace

int main(int count, char** arguments) try {
  Options options = ReadOptions({arguments + 1, arguments + count});
  std::ofstream plays;
  if (!options.plays.empty()) {
    plays.open(options.plays);
    if (!plays) throw GameError("cannot write " + options.plays);
    plays << "game,inning,half,batting,fielding,outs,bases,result,ball,runs" << std::endl;
  }
  if (!options.tell.empty()) std::filesystem::create_directories(options.tell);
  Preferences::UseMemory();
  LoadTables();
  Tally tally = PlayAll(options, plays);
  Print(tally, options);
  return tally.faulty > 0 || tally.finished < options.games;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 2;
}
