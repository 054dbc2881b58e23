// Plays seeded games among the league's clubs on all cores, and prints what a team does in one game on average.

#include <sched.h>

#include <fstream>

#include "app/frame/GameSetting.h"
#include "bench/Processes.h"
#include "bench/games/Newcomer.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/services/Files.h"
#include "engine/services/Preferences.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/TeamManager.h"
#include "shell/Shell.h"
#include "tests/support/Tables.h"
#include "tests/support/match/PlayLog.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScriptedUser.h"
#include "tests/support/match/SimulatedMatch.h"

using Match::Game;

namespace {

// Thrown as a `GameError` when the words make no sense; `main` then prints it and returns 2.
constexpr const char* kUsage =
    "usage: --games N [--simulated] [--seed S] [--plays FILE] [--tell FOLDER] [--first GAME]\n"
    "       --games N [--batter MS] [--pitcher MS] [--aim] [--newcomer] [--seed S] [--tell FOLDER] [--first GAME]";

// The defaults hold for each option that is not given, except that `games` has to be set, because
// `ReadOptions` rejects 0.
struct Options {
  int games = 0, seed = 1;
  /// The number of the first game, so that one game of a run can be played again.
  int first = 1;
  bool isSimulated = false;
  std::string plays;
  /// The folder for a file on each game, which lists its plays.
  std::string tell;
  /// How well the user plays, who controls one of the two teams.
  ScriptedUser::Skill skill{.eye = 0.06f};
  /// True if the user has a new team, in its first season.
  bool isNewcomer = false;

  // A skill of 0 counts as not given, so `--batter 0` alone leaves the game to play by itself.
  bool isByHand() const { return skill.batting || skill.pitching; }
};

// What one worker counts, and also the sum over the workers. A new field has to be added to the
// sum in `PlayAll` too, or it stays at its default there.
struct Tally {
  /// The totals of both teams, or only the user's.
  ScoreBook::Line line;
  // Filled only in games by hand; otherwise the totals of both teams go into `line`.
  ScoreBook::Line against;
  ScriptedUser::Swings swings;
  int won = 0;
  // Only `finished` is counted in games by hand; the others come from `Enter`, which those games
  // do not reach.
  int errors = 0, doublePlays = 0, finished = 0, faulty = 0;
  double seconds = 0;
};

Options ReadOptions(std::span<char*> words) {
  Options options;
  for (size_t at = 0; at < words.size(); ++at) {
    std::string_view name = words[at];
    // Moves `at` on to the value, so that the loop's own step then passes it: in `--games 20
    // --aim`, the name is word 0, the value word 1, and the loop goes on at word 2.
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
      // Milliseconds become seconds: 45 is kept as 0.045.
      options.skill.batting = ParseInt(value()) / 1000.f;
    } else if (name == "--pitcher") {
      options.skill.pitching = ParseInt(value()) / 1000.f;
    } else if (name == "--aim") {
      options.skill.aims = true;
    } else if (name == "--newcomer") {
      options.isNewcomer = true;
    } else if (name == "--plays") {
      options.plays = value();
    } else if (name == "--tell") {
      options.tell = value();
    } else {
      throw GameError(kUsage);
    }
  }
  bool isOdd = (options.isNewcomer && !options.isByHand()) ||
               // A simulated game has no ball to report on, and the plays of a game by hand are not written down.
               (options.isSimulated && !options.tell.empty()) || (options.isByHand() && !options.plays.empty());
  if (options.games < 1 || options.first < 1 || isOdd) throw GameError(kUsage);
  return options;
}

double CpuSeconds() { return double(std::clock()) / CLOCKS_PER_SEC; }

// Reads the clubs from the running match, so it has to be called before that match is taken down.
void WritePlays(std::ostream& out, int game, const ScoreBook& book) {
  auto code = [](const Match::Team& team) { return TeamGroupTBL::GetData(team.teamInfo->teamNo)->teamIcon64; };
  std::array clubs{code(*Game().awayTeam), code(*Game().homeTeam)};
  for (auto& play : book.plays) {
    bool isTop = play.half == Match::InningType::Top;
    // The enumerator ends in an underscore because `double` is a keyword; the file gets the plain
    // word.
    std::string result = play.result == ScoreBook::Outcome::double_ ? "double" : NameOf(play.result);
    // The away team is `clubs[0]` and bats in the top half: there `!isTop` is 0 and `isTop` is 1,
    // so the home team fields. In the bottom half the two swap.
    out << Format("{0},{1},{2},{3},{4},{5},{6},{7},{8},{9}\n", game, play.inning, isTop ? "top" : "bottom",
                  clubs[!isTop], clubs[isTop], play.outs, play.bases, result, NameOf(play.ball), play.runs);
  }
}

/// Writes down the plays of the running match, if a folder for that was given.
class Story {
 public:
  Story(const std::string& folder, int game) {
    if (folder.empty()) return;
    file.open(Format("{0}/{1}.txt", folder, game));
    log.emplace(file);
  }
  void Watch() {
    if (log) log->Watch();
  }

 private:
  // Declared before `log`, which is given this stream: members are destroyed in reverse order, so
  // the stream outlives the log.
  std::ofstream file;
  std::optional<PlayLog> log;
};

/// Plays the games of one process.
class Worker {
 public:
  // The file is created even if no plays are asked for, and then stays empty, which `PlayAll`
  // allows for.
  Worker(const Options& options, Tally& tally, const std::filesystem::path& file)
      : options(options), tally(tally), plays(file) {}

  void Play(int game) {
    // The seed fills the upper 32 bits and the game's number the lower ones: seed 1 and game 5
    // give 4294967301. So a game's seed does not depend on which worker plays it, or on the games
    // before it.
    uint64_t seed = uint64_t(options.seed) << 32 | game;
    Random::Seed(seed);
    // Play by hand is decided first, so `--simulated` has no effect on it.
    if (options.isByHand()) return PlayByHand(game, seed);
    // Games are numbered from 1, but the schedule counts from 0.
    auto data = LeagueGame::Scheduled(game - 1);
    options.isSimulated ? Simulate(game, data) : PlayWithBall(game, data, seed);
  }

 private:
  // The user's side alternates in league games: the away team in game 1, the home team in game 2,
  // and so on.
  Ptr<Match::DataManager> SetUpForHand(int game) {
    if (options.isNewcomer) return SetUpForNewcomer(game - 1);
    auto data = LeagueGame::Scheduled(game - 1);
    data->moduleType = Match::PlayModuleType::Single;
    (game % 2 ? data->teamMgr->awayTeam() : data->teamMgr->homeTeam())->bPlay = true;
    return data;
  }

  // Counts `game` from 0 and gives each newcomer 18 games: game 20 is game 2 of newcomer 1. The
  // client is kept until the number changes. A worker may start in the middle of a season, because
  // `Newcomer::Game` finds its game from the index alone.
  Ptr<Match::DataManager> SetUpForNewcomer(int game) {
    int number = game / Newcomer::kGames;
    if (!newcomer || newcomer->number != number) {
      // The old client has to go first, because there can be only one.
      newcomer.reset();
      newcomer = std::make_unique<Newcomer>(number);
    }
    return newcomer->Game(game % Newcomer::kGames);
  }

  void PlayByHand(int game, uint64_t seed) {
    auto data = SetUpForHand(game);
    GameSetting::IsPlayOptionAutoTracking = !options.skill.aims;
    ScriptedUser user(options.skill);
    PlayedGame played(data, seed);
    Story story(options.tell, game);
    played.onFrame = [&] {
      user.Play();
      story.Watch();
    };
    // The exception skips the tally, so the game counts as unfinished, and `PlayAll` prints the
    // reason.
    if (!played.PlayToEnd()) throw GameError(played.trouble);
    bool isHome = Game().homeTeam->isMyTeam();
    const Match::GameInfo& info = Game().gameInfo;
    ++tally.finished;
    // A tie is not a win, on either side.
    tally.won += isHome ? info.homeScore() > info.awayScore() : info.awayScore() > info.homeScore();
    tally.line += ScoreBook::Totals(isHome);
    tally.against += ScoreBook::Totals(!isHome);
    tally.swings += user.swings;
  }

  // The time includes setting up the match as well as the work of the scorer and the story. Errors
  // during the set-up end the game at once, before anything is tallied.
  void PlayWithBall(int game, const Ptr<Match::DataManager>& data, uint64_t seed) {
    double start = CpuSeconds();
    PlayedGame played(data, seed);
    if (!played.log.errors.empty()) throw GameError(played.log.errors.front());
    ScoreBook book;
    Story story(options.tell, game);
    played.onFrame = [&] {
      book.Watch();
      story.Watch();
    };
    bool isFinished = played.PlayToEnd();
    tally.seconds += CpuSeconds() - start;
    // A game that broke off reports its trouble instead of the logged errors.
    Enter(game, book, isFinished, isFinished ? played.log.errors : std::vector{played.trouble});
  }

  void Simulate(int game, const Ptr<Match::DataManager>& data) {
    Log::Capture log;
    // Taking off each start and adding each end leaves the time between them. If the clock reads
    // 2.0 here, 2.5 and 2.75 around the scorer, and 3.0 at the end, the sum grows by 0.75.
    tally.seconds -= CpuSeconds();
    SimulatedMatch match(data);
    ScoreBook book;
    bool isFinished = match.simulator().Start([&] {
      tally.seconds += CpuSeconds();  // The time of the scorer does not count as the game's.
      book.AfterTurn();
      tally.seconds -= CpuSeconds();
    });
    tally.seconds += CpuSeconds();
    Enter(game, book, isFinished, log.errors);
  }

  // Takes an automatic game into the tally; callers still hold the match, which `WritePlays`
  // needs. An unfinished game has its plays written and its faults counted, but adds nothing to
  // the totals, so the averages rest on whole games.
  void Enter(int game, ScoreBook& book, bool isFinished, std::vector<std::string> faults) {
    if (isFinished) book.Close();
    faults.insert(faults.end(), book.faults.begin(), book.faults.end());
    if (!faults.empty()) std::fprintf(stderr, "game %d: %s (%d in all)\n", game, faults[0].c_str(), Count(faults));
    // Counts the game once, however many faults it has.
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
  std::unique_ptr<Newcomer> newcomer;
};

/// Plays all games, on every core.
Tally PlayAll(const Options& options, std::ostream& plays) {
  // Asks for the cores this process may run on, which can be fewer than the machine has.
  cpu_set_t cores;
  sched_getaffinity(0, sizeof cores, &cores);
  int count = std::min(CPU_COUNT(&cores), options.games);
  TemporaryFolder folder;
  auto fileOf = [&](int worker) { return Format("{0}/plays{1}", folder.path(), worker); };
  // Splits the games into adjoining ranges whose sizes differ by at most one. With 10 games from
  // number 1 and 4 workers, they start at 1, 3, 6 and 8, and the last ends before 11. The 64-bit
  // `worker` keeps the product from overflowing.
  auto firstOf = [&](int64_t worker) { return options.first + int(options.games * worker / count); };

  // `Random`, `Game()` and the game settings are global, so each worker needs a process of its
  // own.
  std::span tallies = FillInProcesses<Tally>(count, [&](int index, Tally& tally) {
    Files::SetDataFolder(folder.path());
    // Destroyed at the end of this function, which closes its file of plays before the parent
    // reads it.
    Worker worker(options, tally, fileOf(index));
    for (int game = firstOf(index); game < firstOf(index + 1); ++game) {
      // A game that throws costs only itself; the worker goes on with the next one.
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
    sum.against += part.against;
    sum.swings += part.swings;
    for (auto field : {&Tally::errors, &Tally::doublePlays, &Tally::finished, &Tally::faulty, &Tally::won})
      sum.*field += part.*field;
    sum.seconds += part.seconds;
    // Going by worker keeps the plays in the order of the games. An empty file has to be skipped,
    // because inserting a buffer without characters sets the fail bit of `plays`, and later writes
    // would be lost.
    if (std::ifstream file(fileOf(index)); file.peek() != EOF) plays << file.rdbuf();
  }
  return sum;
}

// Prints 0 where there is nothing to divide by, such as when no game was finished.
void Print(const char* name, double count, double of) { std::printf("%s %.3f\n", name, of > 0 ? count / of : 0); }

void PrintByHand(const Tally& tally, const ScriptedUser::Skill& skill) {
  const ScriptedUser::Swings& swings = tally.swings;
  if (skill.batting) {
    Print("missed", swings.missed, swings.all);
    Print("fouled", swings.fouls, swings.all);
  }
  if (!skill.pitching) return;
  Print("runs_against", tally.against.runs, tally.finished);
  Print("average_against", tally.against.hits(), tally.against.atBats());
  Print("homeruns_against", tally.against.homeruns, tally.finished);
  Print("walks_against", tally.against.walks, tally.finished);
  Print("strikeouts_against", tally.against.strikeouts, tally.finished);
  // Wins are printed only if the user both bats and pitches.
  if (skill.batting) Print("won", tally.won, tally.finished);
}

void Print(const Tally& tally, const Options& options) {
  int games = options.games;
  const ScoreBook::Line& line = tally.line;
  // By hand, `line` holds one team's totals, otherwise both: 10 finished games make 10 or 20 team
  // games.
  int teamGames = (options.isByHand() ? 1 : 2) * tally.finished;
  Print("runs", line.runs, teamGames);
  Print("average", line.hits(), line.atBats());
  Print("doubles", line.doubles, teamGames);
  Print("triples", line.triples, teamGames);
  Print("homeruns", line.homeruns, teamGames);
  Print("walks", line.walks, teamGames);
  Print("strikeouts", line.strikeouts, teamGames);
  if (options.isByHand()) {
    PrintByHand(tally, options.skill);
  } else {
    Print("steals", line.steals, teamGames);
    Print("steal_rate", line.steals, line.stealTries);
    Print("errors", tally.errors, teamGames);
    Print("double_plays", tally.doublePlays, teamGames);
    // Divides by all games asked for, since the time of a game that broke off is in the sum too.
    Print("ms_per_game", 1000 * tally.seconds, games);
  }
  std::printf("unfinished %d\n", games - tally.finished);
}

}  // namespace

// Returns 0 if all games finished without faults, 1 if not, and 2 if the run could not be carried
// out.
int main(int count, char** arguments) try {
  Options options = ReadOptions({arguments + 1, arguments + count});
  std::ofstream plays;
  if (!options.plays.empty()) {
    plays.open(options.plays);
    if (!plays) throw GameError("cannot write " + options.plays);
    // `std::endl` also empties the buffer before the workers start; a forked process would inherit
    // the text and could write it again.
    plays << "game,inning,half,batting,fielding,outs,bases,result,ball,runs" << std::endl;
  }
  if (!options.tell.empty()) std::filesystem::create_directories(options.tell);
  Preferences::UseMemory();
  testing::InitGoogleTest();
  // Done before the workers start, so that it happens once for all of them. Only newcomers need
  // the shell, the others just the tables.
  options.isNewcomer ? Shell::Join() : LoadTables();
  Tally tally = PlayAll(options, plays);
  Print(tally, options);
  return tally.faulty > 0 || tally.finished < options.games;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 2;
}
