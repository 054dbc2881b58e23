#include "standin/live/Play.h"

using StandIn::Play;
using enum Match::HitResult;

namespace {

constexpr int kOut = Play::kOut, kRun = Play::kScored;

/// Each of the `reports` has two characters: the base where a man began (0 for the batter), and the base that he
/// reached, or `f` for a force out, or `t` for a tag.
Play::Bases Outcome(std::string_view bases, int outs, Match::HitResult result, std::string_view reports) {
  Play play({true, Contains(bases, '1'), Contains(bases, '2'), Contains(bases, '3')}, outs);
  play.result = result;
  for (const auto& report : Words(reports)) {
    int man = report[0] - '0';
    std::isdigit(report[1]) ? play.Reach(man, report[1] - '0') : play.PutOut(man, report[1] == 'f');
  }
  return play.Outcome();
}

TEST(PlayTest, TheRulesAndThePhonesReportsDecideWhereEveryRunnerIs) {
  struct Case {
    const char *what, *bases;
    int outs;
    Match::HitResult result;
    const char* reports;
    Play::Bases expected;
  };
  for (const Case& it : std::initializer_list<Case>{
           {"a walk moves only who is forced", "13", 0, Balls, "", {1, 2, 0, 3}},
           {"and forces in a run", "123", 2, Balls, "", {1, 2, 3, kRun}},
           {"nobody steals on a dead ball", "2", 0, HitByPitch, "23", {1, 0, 2, 0}},
           {"nor on a foul", "1", 0, Foul, "12", {0, 1, 0, 0}},
           {"two bases each", "12", 0, GroundDouble, "14", {2, 3, kRun, 0}},
           {"a double play lets a run in", "13", 0, GroundBall, "1f 34 0f", {kOut, kOut, 0, kRun}},
           {"but not when it ends the half", "13", 1, GroundBall, "34 1f 0f", {kOut, kOut, 0, 3}},
           {"a run before a tag counts", "2", 2, GroundBall, "01 24 0t", {kOut, 0, kRun, 0}},
           {"one after it does not", "2", 2, GroundBall, "01 0t 24", {kOut, 0, 2, 0}},
           {"a sacrifice fly", "3", 1, FlyOut, "34", {kOut, 0, 0, kRun}},
           {"is none with two out", "3", 2, FlyOut, "34", {kOut, 0, 0, 3}},
           {"a batter who has not hit goes nowhere", "1", 0, Strike, "01 0f 12", {0, 2, 0, 0}},
           {"no two men on a base", "1", 0, GroundBall, "12 02", {1, 2, 0, 0}},
           {"reports lost with a phone", "1", 0, GroundBall, "", {1, 2, 0, 0}},
           {"a man is out only once, and only if he is on base", "1", 0, GroundBall, "1f 1f 2t 01", {1, kOut, 0, 0}},
       }) {
    EXPECT_EQ(Outcome(it.bases, it.outs, it.result, it.reports), it.expected) << it.what;
  }
}

}  // namespace
