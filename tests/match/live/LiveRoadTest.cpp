#include "cards/PlayerBase.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/equipment/UniformUtility.h"
#include "engine/draw/Screenshot.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/Tween.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameResult.h"
#include "match/core/Instance.h"
#include "match/core/MatchEnd.h"
#include "match/core/Team.h"
#include "match/modules/results/GameReward.h"
#include "modes/versus/VersusManager.h"
#include "standin/equipment/Uniforms.h"
#include "standin/live/Matches.h"
#include "standin/live/Room.h"
#include "standin/versus/VersusLobby.h"
#include "tests/support/Road.h"
#include "tests/support/match/PlayedGame.h"

using Match::StateType;

namespace {

/// The whole client of one user, with its screens, from the main menu through a match against another user's team.
class LiveRoadTest : public Road {
 protected:
  LiveRoadTest() {
    // The server's clock follows the client's real time, so both sides see the same seconds pass.
    peers.now = [] { return DateTime::FromUnixSeconds(0) + TimeSpan::FromSeconds(Time::real); };
    SignIn();
    UntilAnswered();
  }

  void EnterLobby(Versus::eModeType mode) {
    using enum GameModeSelectUI::BTN;
    TapMode(mode == Versus::eModeType::Action ? VersusAction : VersusSimul);
    UntilScene(SceneType::VersusScene);
  }

  void StartMatch(Versus::eModeType mode) {
    EnterLobby(mode);
    VersusInfo& choices = *versus.GetVersusInfo(mode);
    choices.setInfo.inningType = Versus::eInningType::Inning1;
    choices.setInfo.ruleType = Match::GameRule::FullCount;
    // Seeded just before the start, so that random numbers drawn in the menus have no effect on
    // the match.
    Random::Seed(1);
    driver.Tap("buttonEx_InGameStart");
    UntilScene(SceneType::GamePlayScene);
  }

  void PlayUntil(const std::function<bool()>& done) {
    // The first logged error ends the wait too, so a broken match fails at once and not after 600
    // seconds. The log is looked at again below, because an error counts even if the condition was
    // met in the same moment.
    if (!driver.WaitUntil([&] { return !log.errors.empty() || done(); }, 600)) throw GameError(PlayedGame::Describe());
    if (!log.errors.empty()) throw GameError(log.errors.front());
  }
  void PlayUntil(StateType state) {
    // There is no gameMgr before the match is loaded or after it is gone, so it is checked before
    // the state is read.
    PlayUntil([&] { return Match::Instance::gameMgr && match().GetGameState() == state; });
  }

  void ExpectResultIsBooked(Versus::eModeType mode) {
    // The match has to be gone and the reward has to be there before the client's books are
    // compared with the server's.
    PlayUntil([&] { return !Match::Instance::gameMgr && versus.matchDataMgr->gameReward->pickItem.isValid(); });
    const StandIn::VersusWeek& week = At(VersusRecordOf(peers, peers.user.userKey).weeks, mode);
    const Match::GameResult& result = *versus.matchDataMgr->gameResult;
    // Stops here if the server booked no match, since latest[0] is read below; with exactly one
    // match, that entry is this one.
    ASSERT_EQ(week.matchCount(), 1);
    EXPECT_EQ(std::pair(result.awayScore(), result.homeScore()),
              (std::pair<int, int>(week.latest[0].awayScore, week.latest[0].homeScore)));
    EXPECT_EQ(versus.GetVersusInfo(mode)->nowRankPoint(), week.points);
  }

  /// Expects that the team wears this uniform and gets its bonus.
  static void ExpectInUniform(const Match::TeamInfo& team, int itemID) {
    // The item leads to a spec. The uniform worn in the game depends on the spec and on the team's
    // fieldType, the bonus on the spec alone.
    int specID = Manage::Utility::GetUniformSpecID(itemID);
    EXPECT_EQ(team.uniformID(), Manage::Utility::GetGameUniformID(team.fieldType, specID));
    EXPECT_EQ(team.cards().front()->uniformStatus().Get(PlayerAddStat::B_Power),
              ManageUniformSpecTBL::GetBuffInfo(specID)->Value);
  }

  void SaveFrame(std::string_view name) {
    // Pictures are saved only if the environment variable PICTURES names a folder; otherwise this
    // does nothing.
    if (const char* folder = std::getenv("PICTURES")) Screenshot(Format("{0}/{1}.png", folder, name));
  }

  static Match::GameManager& match() { return *Match::Instance::gameMgr; }

  VersusManager& versus = VersusManager::Inst();
  // Members are set up before the constructor's body runs, so errors during the sign-in are
  // captured as well.
  Log::Capture log;
};

TEST_F(LiveRoadTest, AMatchAgainstAMadeUpOpponentHasEmoticonsTimeOutsAndAClock) {
  constexpr int kChampionUniform = 302;
  // The uniform goes on at the server before the match is requested, so that the team can enter
  // the match in it.
  StandIn::Uniforms::PutOn(peers.user, peers.user.AddItem(kChampionUniform, /*days*/ 7).uniqueID, 1);
  StartMatch(Versus::eModeType::Action);
  PlayUntil(StateType::PitchAndSteal);
  ExpectInUniform(*match().userTeam().teamInfo, kChampionUniform);
  driver.Wait(0.3f);
  // The clock is in a different panel depending on whether the user's team bats or fields.
  EXPECT_EQ(driver.TextOf(match().attackTeam->isMyTeam() ? "item_TimerUI_B/label_Time" : "item_TimerUI_P/label_Time"),
            "15");
  SaveFrame("live_clock");

  driver.Tap("ActionPlayUI(Clone)/item_ChangePlayer");
  // pauseCount is the number of time-outs left, so the tap has taken effect once it is down to 2.
  PlayUntil([&] { return match().userTeam().pauseCount == 2; });
  driver.Wait(0.5f);
  SaveFrame("live_time_out");
  // Leaves the time-out without a substitution, so that play goes on to the next pitch.
  match().gameInterface.OnChangePlayerCancel();
  PlayUntil(StateType::PitchAndSteal);

  // The user does not touch the phone until the computer takes over.
  PlayUntil([&] { return match().curModuleType() == Match::PlayModuleType::NetworkView; });
  PlayUntil(StateType::PitchAndSteal);
  SaveFrame("live_away");
  EXPECT_TRUE(driver.Sees("The computer plays for you"));
  driver.Tap("ActionPlayUI(Clone)/Close");
  EXPECT_FALSE(driver.Sees("The computer plays for you"));
  PlayUntil(StateType::Hit);
  driver.Wait(0.1f);
  Object& emoticons = *driver.Get<Toggle>("EmoticonUI/toggle_Button")->object().parent();
  EXPECT_EQ(TweenAlpha::Read(emoticons), 0) << "the pitcher's card lies there";
  SaveFrame("live_hit");
  PlayUntil(StateType::Control);
  const char* place = match().attackTeam->isMyTeam() ? "texture_offence" : "texture_defence";
  // The second tap comes 0.2 seconds after the first and is not passed on: the server must have
  // received one emoticon, not two.
  for (int taps = 0; taps < 2; ++taps) {
    driver.Tap("EmoticonUI/Emoticon(Clone)");
    driver.Wait(0.2f);
  }
  EXPECT_TRUE(driver.IsShown(place));
  EXPECT_EQ(peers.live.ReceivedCount(PROTOCOL_TYPE_AX::N_MATCH_EMOTICON), 1);
  SaveFrame("live_emoticon");
  driver.Tap("EmoticonUI/toggle_Button");
  EXPECT_TRUE(driver.Sees("Emoticons are off"));
  SaveFrame("live_emoticons_off");
  PlayUntil(StateType::PitchAndSteal);
  SaveFrame("live_watching");
  ExpectResultIsBooked(Versus::eModeType::Action);
}

TEST_F(LiveRoadTest, AUserWhoLeavesAfterTheLastOutStillSeesTheResult) {
  StartMatch(Versus::eModeType::Action);
  PlayUntil(StateType::PitchAndSteal);
  // Hands the user's part to the computer, so the match reaches its end without any taps.
  match().gameInterface.OnViewMode(true);
  // The back key asks the user whether to leave. The question has to close by itself once the match is decided.
  PlayUntil([] { return match().gameInfo.inningType() == Match::InningType::Bottom; });
  driver.Back();
  PlayUntil([] { return Match::IsDecided(match()); });
  // Gives the open question time to close after the decision.
  driver.Frames();
  EXPECT_FALSE(HasMessageBox());
  // The user walks out twice, first when the match is decided but not yet over, then after its
  // end. The result has to be booked all the same.
  WalkOut();
  PlayUntil([] { return Match::HasEnded(match()); });
  WalkOut();
  ExpectResultIsBooked(Versus::eModeType::Action);
}

TEST_F(LiveRoadTest, TheUserWhoIsReadyFirstIsToldThatTheOpponentIsLoading) {
  StartMatch(Versus::eModeType::Action);
  PlayUntil(StateType::StartWait);
  // From here on the server says nothing more, so the client is kept waiting for the opponent.
  peers.live.faults.mute = true;
  driver.Wait(3);
  SaveFrame("live_loading");
  EXPECT_TRUE(driver.Sees("Your opponent is still loading."));
}

class SilentLiveServer : public LiveRoadTest, public testing::WithParamInterface<StateType> {};

TEST_P(SilentLiveServer, IsNoticedWithinHalfAMinute) {
  StartMatch(Versus::eModeType::Action);
  // None stands for a server that falls silent as soon as the match scene is up. The other cases
  // first reach a pitch and then play on to their own state.
  if (GetParam() != StateType::None) PlayUntil(StateType::PitchAndSteal);
  // The end of the game is reached only if somebody plays on, so the computer takes over.
  if (GetParam() == StateType::GameEnd) match().gameInterface.OnViewMode(true);
  if (GetParam() != StateType::None) PlayUntil(GetParam());
  peers.live.faults.mute = true;
  EXPECT_TRUE(driver.WaitUntil([&] { return driver.Sees("The connection to the server was lost."); }, 30));
  // After the end of the game there is no match to return to, so the offer must be missing in that
  // case alone.
  EXPECT_EQ(driver.Sees("You can come back to your match"), GetParam() != StateType::GameEnd);
  AnswerBox();
  UntilScene(SceneType::LoginScene);
}

INSTANTIATE_TEST_SUITE_P(LiveRoadTest, SilentLiveServer,
                         testing::Values(StateType::None, StateType::PitchAndSteal, StateType::Throw,
                                         StateType::GameEnd));

class LostLiveMessage : public LiveRoadTest, public testing::WithParamInterface<PROTOCOL_TYPE_AX> {};

TEST_P(LostLiveMessage, IsNoticedWithinHalfAMinute) {
  StartMatch(Versus::eModeType::Action);
  peers.live.faults.mishap = {StandIn::Faults::Mishap::Kind::Loss, 0, GetParam()};
  // The mishap is empty again once the chosen message has been lost. Only then does the half
  // minute below begin.
  PlayUntil([&] { return !peers.live.faults.mishap; });
  // Waits through the driver and not through PlayUntil, because errors logged about the broken
  // match must not end the wait.
  EXPECT_TRUE(driver.WaitUntil([&] { return driver.Sees("You can come back to your match"); }, 30));
  AnswerBox();
  UntilScene(SceneType::LoginScene);
}

INSTANTIATE_TEST_SUITE_P(LiveRoadTest, LostLiveMessage,
                         testing::Values(PROTOCOL_TYPE_AX::E_MATCH_INFO, PROTOCOL_TYPE_AX::E_PLAYER_STATUS,
                                         PROTOCOL_TYPE_AX::E_MATCH_STATUS, PROTOCOL_TYPE_AX::E_MATCH_BATTER_ADMISSION,
                                         PROTOCOL_TYPE_AX::E_MATCH_PREPARE2THROW, PROTOCOL_TYPE_AX::E_MATCH_THROW));

TEST_F(LiveRoadTest, ASimulatedMatchThatWasLeftIsOfferedAgain) {
  StartMatch(Versus::eModeType::Simulation);
  // Looks at the server's own book, so that the line is cut at a known point, with two out.
  PlayUntil([&] { return peers.matches().MatchOf(peers.user.userKey)->book.count.outCount == 2; });
  SaveFrame("live_simulation");
  peers.live.Cut();
  UntilScene(SceneType::LoginScene);
  driver.Wait(10);
  EXPECT_TRUE(driver.Sees("You can come back to your match")) << "he may have looked away";
  SaveFrame("live_lost");
  AnswerBox();
  TouchToStart();
  UntilScene(SceneType::MainMenuScene);

  EnterLobby(Versus::eModeType::Simulation);
  UntilMessageBox();
  SaveFrame("live_rejoin");
  // After a restart, the client no longer knows the length of the match that the user had chosen.
  versus.GetVersusInfo(Versus::eModeType::Simulation)->setInfo.inningType = Versus::eInningType::Inning9;
  AnswerBox();
  // Errors logged since the line was cut would make the next PlayUntil throw.
  log.errors.clear();
  PlayUntil(StateType::BatterAdmission);
  // The match goes on from where it was left, with the two outs from before the cut.
  EXPECT_EQ(match().gameInfo.outCount, 2);
  // The length comes from the server: one inning, although the client's setting was changed to
  // nine above.
  EXPECT_EQ(versus.matchDataMgr->setInfo.gameInning, 1);
  driver.Wait(0.5f);
  SaveFrame("live_resumed");
  ExpectResultIsBooked(Versus::eModeType::Simulation);
}

}  // namespace
