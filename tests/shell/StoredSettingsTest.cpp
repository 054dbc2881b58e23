// Settings that an older or a newer version, or a half-written file, has left on the device.

#include "app/frame/AppScene.h"
#include "app/frame/GameSetting.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "engine/services/Json.h"
#include "engine/services/Preferences.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "standin/season/Seasons.h"
#include "tests/support/season/SeasonRoad.h"

namespace {

// Signs in with a prepared settings file, visits the screens that store settings and plays up to
// the first pitch.
class StoredSettings : public SeasonRoad {
 protected:
  // The file has to be written and chosen before the settings are loaded, and loaded before the
  // login, or the old values would still be in use.
  void StartWith(const Json& values) {
    Files::Write(file, WriteJson(values));
    Preferences::UseFile(file);
    GameSetting::LoadSetting();
    SignIn();
    UntilAnswered();
  }
  /// Visits the screens that store settings, and starts a match.
  void LookAround() {
    for (auto subScene : {TeamManageSubSceneType::Roster_A, TeamManageSubSceneType::PlayerInven}) {
      AppScene::ForceLoad(SceneType::TeamManageScene, ToInt(subScene));
      driver.Wait(0.5f);
      UntilAnswered();
    }
    for (auto scene : {SceneType::VersusScene, SceneType::TurnVersusScene, SceneType::MainMenuScene}) {
      AppScene::ForceLoad(scene);
      UntilScene(scene);
      driver.Wait(0.5f);
    }
    kept() = {};
    StartSeason();
    StartGame(kByHand);
    UntilScene(SceneType::GamePlayScene);
    auto isPitch = [] {
      Match::GameManager& match = *Match::Instance::gameMgr;
      // The match may stop at this view and wait for the user, so it is skipped until a pitch is
      // due.
      if (match.GetGameState() == Match::StateType::PlayerStatusView) match.gameInterface.OnSkip();
      return match.GetGameState() == Match::StateType::PitchAndSteal;
    };
    EXPECT_TRUE(driver.WaitUntil(isPitch, 100)) << NameOf(Match::Instance::gameMgr->GetGameState());
  }

  const std::string file = device / "preferences.json";
};

TEST_F(StoredSettings, ValuesOfAnotherVersionDoNotKeepTheUserFromPlaying) {
  Json values;
  // The new file replaces the whole store, so the user's identity is carried over for the login.
  for (const char* identity : {"isAuthorized_17", "vid_17", "uid_17"})
    values[identity] = Preferences::GetString(identity);
  StartWith(values);
  LookAround();
  // The visit has filled the file with the settings that the screens store, so the rounds below
  // can spoil real keys.
  const Json usual = ParseJson(Files::Read(file).value());
  for (const Json& odd : {Json(-1), Json(1000)}) {
    SCOPED_TRACE(WriteJson(odd));
    values = usual;
    for (Json& value : values) {
      // Texts and flags stay as they are; only numbers become -1, then 1000, one below and one
      // above the usual ranges.
      if (value.is_number()) value = odd;
    }
    // A new capture in each round keeps the errors of one value apart from those of the other.
    Log::Capture log;
    StartWith(values);
    LookAround();
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }
}

}  // namespace
