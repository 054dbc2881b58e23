#include "engine/Frame.h"
#include "engine/draw/Screenshot.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameForceSystem.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseTypes.h"
#include "match/physics/PhysicsUtil.h"
#include "tests/support/match/MatchScene.h"
#include "tests/support/match/ScriptedField.h"

namespace {

int Wanted(const char* variable, int otherwise) {
  const char* value = std::getenv(variable);
  return value ? std::atoi(value) : otherwise;
}

/// Saves three pictures for each second of a game, to be looked at like a film. FIRST_GAME chooses the game.
/// `PicturesOfEveryPlay` saves as many plays as PLAYS says. A file's name has the number of the play, then that of the
/// picture.
/// `PicturesOfInnings` saves as many innings as INNINGS says, with all that happens between the plays. It begins with
/// FIRST_INNING. If that is the ninth or a later one, it saves only the last out, with which the home team wins.
class PlayPicturesTest : public MatchScene {
 protected:
  static constexpr float kApart = 0.34f;
  static constexpr int kMost = 36;

  static bool IsUnderWay() {
    using enum Match::StateType;
    return IsAnyOf(match().GetGameState(), Hit, Control, TurnEnd, Score, HomeRun);
  }

  void Picture(int play) {
    float since = 0;
    for (int picture = 0; picture < kMost && IsUnderWay(); since += Time::fixedDelta) {
      driver.Frames();
      bool isDue = since > kApart;
      if (isDue) since = 0;
      ShowInMotion([&] {
        if (isDue) SaveFrame(Format("play-{0:000}-{1:00}", play, picture++));
      });
    }
  }
};

TEST_F(PlayPicturesTest, PicturesOfEveryPlay) {
  if (!std::getenv("PICTURES")) GTEST_SKIP() << "set PICTURES to a folder";
  Start(Match::PlayModuleType::SingleView, Wanted("FIRST_GAME", 1));
  for (int play = 1; play <= Wanted("PLAYS", 20); ++play) {
    PlayUntil(StateType::Hit);
    Picture(play);
  }
}

TEST_F(PlayPicturesTest, PicturesOfInnings) {
  const int innings = Wanted("INNINGS", 0);
  if (!std::getenv("PICTURES") || innings == 0) GTEST_SKIP() << "set PICTURES to a folder, and INNINGS to how many";
  Start(Match::PlayModuleType::SingleView, Wanted("FIRST_GAME", 1));
  PlayUntil(StateType::BatterAdmission);
  const int first = Wanted("FIRST_INNING", 1);
  Match::GameInfo& info = match().EditInfo();
  info.SetInning(first);
  if (first >= Match::kRegulationInnings) {
    info.SetInningType(Match::InningType::Bottom);
    info.AddScore(1);
    info.SetInningType(Match::InningType::Top);
    info.SetOutCount(2);
  }
  for (const Ptr<Match::Team>& team : {match().attackTeam, match().defenseTeam})
    team->pitcher()->SetStaminaRate(1 - 0.1f * (first - 1));
  float since = 0;
  for (int picture = 0; match().gameInfo.inning() < first + innings && match().GetGameState() != StateType::GameExit;) {
    driver.Frames();
    since += Time::fixedDelta;
    bool isDue = since > kApart;
    if (isDue) since = 0;
    ShowInMotion([&] {
      if (isDue) SaveFrame(Format("{0:00000}-{1}", picture++, match().GetGameState()));
    });
  }
}

/// Saves the last play of a game, and all that is shown after it.
TEST_F(PlayPicturesTest, PicturesOfEndings) {
  if (!std::getenv("PICTURES")) GTEST_SKIP() << "set PICTURES to a folder";
  struct Ending {
    const char* name;
    std::string_view bases;
    Match::HitForceData hit;
    bool isHomeAtBat = true;
  };
  auto ball = [](float speed, float up, float right) {
    return Match::HitForceData{
        {0, 0.9f, 0.4f}, up, right, PhysicsUtil::RevertForce(speed * PhysicsUtil::cfBallMass), true};
  };
  const Ending endings[] = {{"walk-off-single", "-2-", ball(32, 17, 13)},
                            {"walk-off-homer", "1--", ball(44, 32, -10)},
                            {"walk-off-fly", "--3", ball(32, 42, -2)},
                            {"walk-off-walk", "123", {}},
                            {"home-wins", "---", ball(32, 2, -12), false}};
  for (const Ending& ending : endings) {
    Start(Match::PlayModuleType::SingleView);
    PlayUntil(StateType::BatterAdmission);
    Match::GameInfo& info = match().EditInfo();
    info.SetInning(Match::kRegulationInnings);
    if (ending.isHomeAtBat) {
      info.SetOutCount(Match::kOutsPerHalf);
      match().SetGameState(StateType::ChangeInning, true);
      PlayUntil(StateType::ChangeInningEnd);
      PlayUntil(StateType::BatterAdmission);
    } else {
      info.SetInningType(Match::InningType::Bottom);
      info.AddScore(1);
      info.SetInningType(Match::InningType::Top);
      info.SetOutCount(2);
    }
    Match::Team& team = *match().attackTeam;
    for (int i = 0; i < Count(Match::kRunnerRoles); ++i) {
      int slot = (team.curBattingOrder + Match::kBattingOrderLength - 1 - i) % Match::kBattingOrderLength;
      if (ending.bases[i] != '-') match().playerMgr.CreateRunner(Match::kRunnerRoles[i], team.batters[slot]->matchId());
    }
    bool isWalk = !ending.hit.isForceHit;
    if (isWalk) info.ballCount = 3;
    match().gameForce.Reset();
    match().gameForce.Start();
    match().gameForce.hitForce = ending.hit;
    match().gameForce.pitchForce.isForcePitch = true;
    match().gameForce.pitchForce.pitchPosition = isWalk ? Vec3(1.2f, 0.9f, 0) : Match::Utility::strikeZoneCenter;
    PlayUntil(StateType::ThrowStart);
    info.swing.aiSwing = !isWalk;
    float since = 0;
    for (int picture = 0; match().GetGameState() != StateType::GameExit;) {
      driver.Frames();
      since += Time::fixedDelta;
      bool isDue = since > kApart;
      if (isDue) since = 0;
      ShowInMotion([&] {
        if (isDue) SaveFrame(Format("{0}-{1:000}-{2}", ending.name, picture++, match().GetGameState()));
      });
    }
  }
}

/// Saves plays that are rare in a game. PLAY chooses one of them, and APART is the number of frames from one picture to
/// the next. As the plays are scripted, FIRST_GAME changes little but the players' gestures.
TEST_F(GameTest, PicturesOfRarePlays) {
  const char* folder = std::getenv("PICTURES");
  if (!folder) GTEST_SKIP() << "set PICTURES to a folder";
  struct Case {
    const char* name;
    ScriptedField::Situation before;
    ScriptedField::Swing swing;
    int steals = 0, pickOff = 0;
    /// If set, this pitch is thrown instead of a hit, steal or pick-off.
    ScriptedField::Outcome (ScriptedField::*pitch)(const ScriptedField::Situation&) = nullptr;
  };
  const Case cases[] = {{"steal-second", {"1--"}, {}, 1},
                        {"pop-behind-plate", {}, {19, 91, 0}},
                        {"foul-pop", {}, {19, 100, 10}},
                        {"foul-fly", {"1--"}, {24, 60, -50}},
                        {"foul-into-seats", {}, {32, 40, 62}},
                        {"foul-behind-plate", {}, {30, 60, 130}},
                        {"pop-at-plate", {}, {20, 88, 0}},
                        {"bunt", {"1--"}, {9, -5, -20, ScriptedField::Hands::Sure, true}},
                        {"double-play", {"1--"}, {32, 2, -12}},
                        {"tag-at-home", {"-2-"}, {30, 12, -14}},
                        {"sacrifice-fly", {"--3"}, {32, 42, -2}},
                        {"triple", {"1--"}, {38, 20, 38}},
                        {"off-the-wall", {}, {36.4f, 25.4f, -12}},
                        {"error", {}, {30, 2, -12, ScriptedField::Hands::Fumble}},
                        {"past-first", {}, {36, 7, 44}},
                        {"past-pitcher", {}, {42.6f, 7.7f, -0.4f}},
                        {"past-diver", {}, {51.7f, 0.5f, -40.1f}},
                        {"off-the-wall", {}, {41, 22, -22}},
                        {"steal-third", {"-2-"}, {}, 2},
                        {"pick-off", {"1--"}, {}, 0, 1},
                        {"picked-off", {"1--"}, {}, 1, 1},
                        {"past-umpire", {}, {38, 1, 5}},
                        {"close-at-third", {"1--"}, {37, 14, 16}},
                        {"cleared-bases", {"123", 1}, {41, 17, -14}},
                        {"run-on-single", {"--3"}, {34, 12, 30}},
                        {"throw-home", {"-2-"}, {36.4f, 25.4f, -12}},
                        {"homer-solo", {}, {44, 32, -10}},
                        {"homer-with-men-on", {"1-3"}, {44, 32, -10}},
                        {"grand-slam", {"123"}, {44, 32, -10}},
                        {"walk-in-run", {"123"}, {}, 0, 0, &ScriptedField::Walk},
                        {"hit-batter", {"123"}, {}, 0, 0, &ScriptedField::HitBatter},
                        {"strikeout", {"1--"}, {}, 0, 0, &ScriptedField::Fan},
                        {"last-strikeout", {"1--", 2}, {}, 0, 0, &ScriptedField::Fan},
                        {"last-strikeout-looking", {"1--", 2}, {}, 0, 0, &ScriptedField::StrikeOut}};
  std::filesystem::create_directories(folder);
  ScriptedField field(Wanted("FIRST_GAME", 1));
  const char* wanted = std::getenv("PLAY");
  const int apart = Wanted("APART", 20);
  for (const Case& play : cases) {
    if (wanted && play.name != std::string_view(wanted)) continue;
    int frame = 0;
    field.game.onFrame = [&] {
      Match::StateType state = field.game.match().GetGameState();
      if (state < Match::StateType::Throw || state > Match::StateType::Score) return;
      ShowInMotion([&] {
        if (frame++ % apart == 0) Screenshot(Format("{0}/{1}-{2:000}.png", folder, play.name, frame / apart));
      });
    };
    if (play.pitch) {
      (field.*play.pitch)(play.before);
    } else if (play.pickOff) {
      field.PickOff(play.before, play.pickOff, play.steals > 0);
    } else if (play.steals) {
      field.Steal(play.before, play.steals);
    } else {
      field.Hit(play.before, play.swing);
    }
  }
}

}  // namespace
