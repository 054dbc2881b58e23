#include <ranges>

#include "modes/versus/records/History.h"
#include "standin/Peers.h"
#include "standin/live/Matches.h"
#include "standin/live/Room.h"
#include "tests/match/live/Phone.h"
#include "tests/support/GameTest.h"

using namespace Match;
using StandIn::Room;
using Phase = Room::Phase;
using Outcome = Versus::MatchPoint::Result;

namespace {

constexpr int kAway = 0, kHome = 1;

/// Plays live matches, which are matches between two users, frame by frame with real clients and the stand-in. Before
/// every pitch, each phone has to show the same state as the server's scorebook.
class TwoPhonesTest : public GameTest {
 protected:
  TwoPhonesTest() {
    peers.now = [this] { return clock; };
    for (int side : {kAway, kHome}) {
      StandIn::User& user = peers.users.EditAccount(kAccounts[side]);
      user.FieldTeam(kAccounts[side], 1 + side, 1);
      keys[side] = user.userKey;
    }
  }

  void Open(StandIn::MatchRules rules, int seed, bool isAwayComputer = false) {
    this->seed = seed;
    this->rules = rules;
    matchID = peers.matches().Open({rules, {.userKey = keys[kAway], .isComputer = isAwayComputer}, {keys[kHome]}});
    room = peers.matches().MatchOf(keys[kHome]);
    phones = {};
    if (!isAwayComputer) SwitchOn(kAway);
    SwitchOn(kHome);
  }

  void SwitchOn(int side, bool hasUser = true) {
    phones[side] = std::make_unique<Phone>(
        Phone::Setup{kAccounts[side], peers.live.port(), matchID, rules.innings, seed * 2 + side, hasUser});
    seen[side] = {};
  }

  void PlayUntil(const std::function<bool()>& done) {
    while (!done()) Frame();
  }

  void PlayToResults() {
    PlayUntil([&] { return room->phase() == Phase::Over; });
    final.emplace(std::exchange(room, nullptr)->book);
    for (int side : {kAway, kHome}) {
      if (!phones[side]) continue;
      PlayUntil([&] { return sight(side).hasResult; });
      ExpectResult(side);
    }
  }

  const Phone::Sight& sight(int side) const { return phones[side]->sight(); }

  static constexpr StandIn::MatchRules kOneInning{.innings = Versus::eInningType::Inning1};
  static constexpr const char* kAccounts[] = {"visitor", "host"};

  DateTime clock = DateTime::FromUnixSeconds(0);
  StandIn::Peers peers;
  std::array<int, 2> keys;
  std::array<std::unique_ptr<Phone>, 2> phones;
  Room* room = nullptr;
  std::optional<StandIn::Scorebook> final;
  /// How often each side's phone has been compared with the scorebook, which happens once for each pitch.
  std::array<int, 2> pitchesCompared{};
  /// True if no phone drops out in this test; then the server must not give one up either.
  bool bothStay = false;
  /// The plays in which a phone saw other outs or runs than the scorebook.
  std::vector<std::string> disputes;

 private:
  void Frame() {
    clock = clock + TimeSpan::FromSeconds(Phone::kFrame);
    for (auto step : {&Phone::BeginFrame, &Phone::EndFrame}) {
      for (auto& phone : phones) {
        if (phone) (*phone.*step)();
      }
    }
    for (int side : {kAway, kHome}) {
      if (phones[side]) Check(side);
    }
    peers.Poll();
    Phase phase = room ? room->phase() : Phase::Over;
    if (std::exchange(lastPhase, phase) != phase) {
      phaseBegan = clock;
      if (phase == Phase::InPlay) {
        atPitch = StandingOf(room->book);
        CheckBattingOrder(room->book);
      }
    }
    // These limits are a little shorter than the time after which the server would go on without a phone.
    double limit = phase == Phase::Simulation ? 900 : phase == Phase::Intro || phase == Phase::InPlay ? 44 : 24;
    if ((clock - phaseBegan).totalSeconds() > limit) Fail(Format("the match stands still in {0}", phase));
    for (Room::Side side : {Room::Side::Away, Room::Side::Home}) {
      if (bothStay && phase > Phase::Start && phase < Phase::Over &&
          room->statusOf(side) == MatchPlayerStatus::Disconnect)
        Fail(Format("the {0} side was given up in {1}", side, phase));
    }
  }

  static Phone::Standing StandingOf(StandIn::Scorebook& book) {
    return {book.inning,
            ToInt(book.half),
            book.away.runs(),
            book.home.runs(),
            book.count.outCount,
            book.count.ballCount,
            book.count.strikeCount,
            book.batting().batter(),
            book.fielding().pitcher(),
            {book.runners[0].runner.id, book.runners[1].runner.id, book.runners[2].runner.id},
            book.playByPlay.count()};
  }

  void Check(int side) {
    const Phone::Sight& now = sight(side);
    Phone::Sight before = std::exchange(seen[side], now);
    if (now.trouble[0]) Fail("a phone has trouble");
    if (!room) return;
    StandIn::Scorebook& book = room->book;
    bool plays = room->statusOf(Room::Side(side)) == MatchPlayerStatus::Play;
    // The match does not wait for a user who only watches: on a slow line they may miss the end of a play.
    bool isWaitedFor = plays || peers.live.faults.lag.stall == 0;
    if (room->phase() == Phase::Pitch) runsBeforePitch = book.away.runs() + book.home.runs();
    if (now.playsSeen != before.playsSeen && room->phase() == Phase::TurnEnd) {
      int runs = book.away.runs() + book.home.runs() - runsBeforePitch;
      // The batting side's phone may have seen a runner score who is then called out by the other phone.
      bool judges = plays && Room::Side(side) != book.battingSide();
      if ((isWaitedFor && now.outsSeen != book.count.outCount) || (judges && now.runsSeen != runs && !book.isOver())) {
        disputes.push_back(Format("seed {0}: the {1} side saw {2} out and {3} runs, the book has {4} and {5}{6}", seed,
                                  Room::Side(side), now.outsSeen, now.runsSeen, book.count.outCount, runs, Describe()));
      }
    }
    if (now.state != StateType::ThrowStart || before.state == now.state) return;
    ++pitchesCompared[side];
    EXPECT_TRUE(!isWaitedFor || now.now == atPitch) << now.now << "\nbut the book: " << atPitch;
  }

  void CheckBattingOrder(StandIn::Scorebook& book) {
    int turnsAtBat = 0;
    for (const auto& [id, counters] : book.batting().batting) turnsAtBat += At(counters, BatterRecord::Type::Bat);
    if (turnsAtBat % kBattingOrderLength != book.batting().nextUp)
      Fail(Format("the play-by-play does not fit the batting order after {0}",
                  book.playByPlay.lstInfo.back().ToString()));
  }

  void ExpectResult(int side) {
    const Phone::Sight& told = sight(side);
    int away = final->away.runs(), home = final->home.runs(), lead = side == kHome ? home - away : away - home;
    EXPECT_TRUE(final->isOver());
    EXPECT_EQ(std::tuple(told.now.away, told.now.home), std::tuple(away, home));
    EXPECT_EQ(std::tuple(told.awayRuns, told.homeRuns, told.awayHits, told.homeHits),
              std::tuple(away, home, final->away.line().hits, final->home.line().hits));
    EXPECT_EQ(Outcome(told.result), lead > 0 ? Outcome::Win : lead < 0 ? Outcome::Lose : Outcome::Draw);
    EXPECT_EQ(final->pitchersOfRecord[0].id != 0, lead != 0);
  }

  std::string Describe() {
    std::string text;
    for (auto& phone : phones) text += "\n" + (phone ? phone->Describe() : "off");
    return text;
  }

  [[noreturn]] void Fail(const std::string& text) {
    throw GameError(Format("seed {0}: {1}{2}", seed, text, Describe()));
  }

  int seed = 0, runsBeforePitch = 0;
  /// A copy of the scorebook's state at the latest pitch. The phones are compared with this copy, because a fast phone
  /// may finish the play before a slow one begins it.
  Phone::Standing atPitch{};
  StandIn::MatchRules rules;
  uint32_t matchID = 0;
  std::array<Phone::Sight, 2> seen{};
  Phase lastPhase{};
  DateTime phaseBegan = clock;
};

/// The seeds to play. The environment variables FIRST_GAME and GAMES choose others, and LAG sets the delays in the test
/// for slow lines.
auto Seeds() {
  const char *first = std::getenv("FIRST_GAME"), *count = std::getenv("GAMES");
  int from = first ? ParseInt(first) : 1;
  return std::views::iota(from, from + (count ? ParseInt(count) : 1));
}

TEST_F(TwoPhonesTest, OneUserPlaysTheComputerToTheResult) {
  for (int seed : Seeds()) {
    Open(kOneInning, seed, true);
    PlayToResults();
  }
  EXPECT_GT(pitchesCompared[kHome], 5);
  EXPECT_TRUE(disputes.empty()) << Join(disputes, "\n");
}

TEST_F(TwoPhonesTest, BothPhonesAgreeWithTheScorebookOverSlowLines) {
  struct Line {
    std::string lag;
    int seed;
    /// The side whose line is slow; -1 for both.
    int side = -1;
  };
  std::vector<Line> lines{{"150 60", 1}, {"0 0 4000", 3}};
  if (const char* lag = std::getenv("LAG")) {
    lines.clear();
    for (int side : {-1, kAway, kHome}) {
      for (int seed : Seeds()) lines.push_back({lag, seed, side});
    }
  }
  bothStay = true;
  for (const Line& line : lines) {
    SCOPED_TRACE(Format("lag {0} of side {1}, seed {2}", line.lag, line.side, line.seed));
    ASSERT_TRUE(peers.Command(Format("live lag {0}", line.lag)));
    if (line.side >= 0) peers.live.faults.lag.userKey = keys[line.side];
    Open(kOneInning, line.seed);
    PlayToResults();
  }
  EXPECT_EQ(pitchesCompared[kAway], pitchesCompared[kHome]);
  EXPECT_TRUE(disputes.empty()) << Join(disputes, "\n");
}

TEST_F(TwoPhonesTest, TheComputerPlaysForAUserWhoDropsOutUntilTheyReturn) {
  using enum StateType;
  peers.Command("live lag 40 20");
  for (int seed : Seeds()) {
    Open({.rule = GameRule::FullCount, .innings = Versus::eInningType::Inning3}, seed);
    for (int side = seed % 2; StateType state : {Throw, Control, ThrowWait, TurnEnd, Hit, PitchAndSteal}) {
      auto isOver = [&] { return room->phase() == Phase::Over; };
      PlayUntil([&] { return isOver() || sight(side).state == state; });
      if (isOver() || room->book.inning >= kRegulationInnings) break;
      phones[side].reset();
      PlayUntil([&] { return room->phase() == Phase::Admission; });
      EXPECT_EQ(room->statusOf(Room::Side(side)), MatchPlayerStatus::Disconnect);

      SwitchOn(side);
      PlayUntil([&] { return isOver() || sight(side).state != None; });
      EXPECT_EQ(sight(side).state, Wait);
      int compared = pitchesCompared[side];
      PlayUntil([&] { return isOver() || pitchesCompared[side] > compared; });
      side = !side;
    }
    PlayToResults();
  }
}

TEST_F(TwoPhonesTest, UsersWhoTouchNothingEndUpWatching) {
  Open({.rule = GameRule::FullCount, .innings = Versus::eInningType::Inning1}, 1);
  for (int side : {kAway, kHome}) SwitchOn(side, false);
  PlayToResults();
  for (int side : {kAway, kHome}) EXPECT_EQ(sight(side).module, PlayModuleType::NetworkView);
}

TEST_F(TwoPhonesTest, AFriendlySimulationIsComputedOnceAndWatchedByBoth) {
  Open({.versusType = 1,
        .rule = GameRule::FullCount,
        .innings = Versus::eInningType::Inning1,
        .isFriendly = true,
        .stadiumID = 1},
       2);
  PlayUntil([&] { return pitchesCompared[kAway] > 0 && pitchesCompared[kHome] > 0; });
  for (int side : {kAway, kHome}) EXPECT_EQ(sight(side).module, PlayModuleType::NetworkView) << "nobody is to bat";
  PlayToResults();
  for (int side : {kAway, kHome}) EXPECT_EQ(sight(side).module, PlayModuleType::NetworkView);
}

TEST_F(TwoPhonesTest, ASimulationIsKeptTurnByTurnAndResumed) {
  for (int seed : Seeds()) {
    Open({.versusType = 1, .innings = Versus::eInningType::Inning9}, seed, true);
    const StandIn::Scorebook& book = room->book;
    PlayUntil([&] { return book.inning == 7 && book.count.outCount > 0 && !book.isHalfOver(); });
    int outs = book.count.outCount, runs = book.away.runs() + book.home.runs();
    phones[kHome].reset();
    peers.Poll();
    EXPECT_TRUE(peers.matches().IsPlaying(keys[kHome], Versus::eModeType::Simulation));

    SwitchOn(kHome);
    PlayUntil([&] { return sight(kHome).state == StateType::BatterAdmission; });
    const Phone::Standing& resumed = sight(kHome).now;
    EXPECT_EQ(std::tuple(resumed.inning, resumed.outs, resumed.away + resumed.home), std::tuple(7, outs, runs));
    PlayUntil([&] { return sight(kHome).state == StateType::GameEnd; });
    PlayToResults();
  }
}

}  // namespace
