#include "tests/support/match/HandPlay.h"

#include "app/frame/GameSetting.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/physics/BallManager.h"
#include "match/presentation/controls/pitching/MatchPitchGaugeUI.h"
#include "tests/support/match/ScriptedUser.h"

/// Sets the play options to what they are on a new phone.
static void ResetOptions() {
  using namespace GameSetting;
  for (SettingType volume : {SettingType::Volume_BGM, SettingType::Volume_EFFECT, SettingType::Volume_COMMENTARY,
                             SettingType::Volume_CHEERSONG})
    UpdateSetting(volume, 1.f);
  UpdateSetting(SettingType::FailTutorialCount, 0);
  for (SettingType on : {SettingType::PlayOptionAutoTracking, SettingType::PlayOptionAutoDefShift})
    UpdateSetting(on, true);
  for (SettingType off :
       {SettingType::PlayOptionCatcherLead, SettingType::PlayOptionAutoThrow, SettingType::PlayOptionAutoRunning})
    UpdateSetting(off, false);
}

HandPlay::HandPlay() { ResetOptions(); }
HandPlay::~HandPlay() { ResetOptions(); }

const Match::GameInfo& HandPlay::info() { return match().gameInfo; }
Match::StateType HandPlay::state() { return match().GetGameState(); }
bool HandPlay::userBats() { return match().attackTeam->isMyTeam(); }

void HandPlay::EveryFrame(Callback<> call) {
  struct Watcher : Component {
    void OnLateUpdate() override { call(); }
    Callback<> call;
  };
  Object::Create("Watcher")->Add<Watcher>()->call = std::move(call);
}

void HandPlay::AwaitPitch() {
  PlayUntil([&] {
    if (state() == StateType::PitchAndSteal) return true;
    if (!Match::IsBetween(state(), StateType::ThrowWait, StateType::TurnEnd)) driver.TapAt({100, 150});
    return false;
  });
}

void HandPlay::AwaitHalf(bool atBat) {
  for (AwaitPitch(); userBats() != atBat; AwaitPitch()) {
    match().EditInfo().SetOutCount(Match::kOutsPerHalf);
    match().SetGameState(StateType::TurnEnd, true);
  }
}

void HandPlay::PutRunnersOn(std::string_view bases) {
  for (char base : bases) {
    int index = base - '1', slot = (match().attackTeam->curBattingOrder + 8 - index) % Match::kBattingOrderLength;
    match().playerMgr.CreateRunner(At(Match::kRunnerRoles, index), match().attackTeam->batters[slot]->matchId());
  }
  match().SetGameState(StateType::PitchAndSteal, true);
  driver.Frames();
}

void HandPlay::Flick(Vec2 by) {
  driver.PressAt(kThumb);
  driver.MoveTo(kThumb + by);
  driver.Release();
}

Vec2 HandPlay::WayToPitch(bool isLast) {
  std::vector<Vec2> ways;
  for (int slot = 0; slot < ToInt(PitchType::Max); ++slot) {
    float angle = glm::radians(45.f * slot);
    if (match().defenseTeam->pitcher()->playerStatus->GetPitchID(PitchType(slot)) > 0)
      ways.push_back(50.f * Vec2(std::sin(angle), std::cos(angle)));
  }
  return isLast ? ways.back() : ways.front();
}

void HandPlay::Deliver(Match::PitchRelease grade) {
  auto gauge = driver.Get<MatchPitchGaugeUI>("PitchGaugeUI");
  driver.Press("PitcherUI/button_Objects.0");
  PlayUntil([&] { return gauge->pitchRelease == grade || state() != StateType::PitchAndSteal; }, 3);
  driver.Release();
}

bool HandPlay::AwaitSwing(float late) {
  PlayUntil([&] {
    return state() > StateType::Throw ||
           (state() == StateType::Throw && ScriptedUser::SecondsToBestSwing() + late <= Driver::frameLength / 2);
  });
  return state() == StateType::Throw;
}
