/*
 * Drives a scripted match one step at a time. Init has to come first, because it fetches the
 * screens and hooks up the stick and the swing button. Run then sends a step to the fielding or
 * the batting half, where it gives commands to the match, loads a prepared outcome or leaves the
 * move to the user. Update watches for that move and keeps the other touch areas locked.
 * currentType, isPitching and the state of the match together decide which control is open and
 * when the tutorial goes on.
 */
#include "menu/tutorial/TutorialAction_InGame.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/TouchArea.h"
#include "league/GameGlobal.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerStatus.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/physics/BallManager.h"
#include "match/presentation/controls/MatchControlButtonUI.h"
#include "match/presentation/controls/MatchJoystickUI.h"
#include "match/presentation/controls/PitchCall.h"
#include "match/presentation/controls/batting/MatchBatterPointUI.h"
#include "match/presentation/controls/batting/MatchBatterUI.h"
#include "match/presentation/controls/pitching/MatchPitchSelecterUI.h"
#include "match/presentation/controls/pitching/MatchPitcherUI.h"
#include "match/presentation/controls/running/MatchBaseControlUI.h"
#include "match/presentation/controls/running/MatchRunnerUI.h"
#include "match/presentation/hosts/GamePlaySceneUI.h"
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/TutorialUI.h"
#include "menu/tutorial/tables/TutorialMatchTables.h"
#include "modes/play/GamePlayScene.h"

using namespace Match;

namespace {

/// In metres: closer than this, the aim of the bat counts as being on the ball.
constexpr float kOnTheBall = 0.05f;

void LetTimeRun() { Game().gameInterface.OnTime(false); }

}  // namespace

TutorialAction_InGame::TutorialAction_InGame(TutorialUI& parent) : TutorialAction(parent) {
  using namespace GameSetting;
  using enum SettingType;
  // Each pair copies the user's value before the loop below turns the option off; the destructor
  // writes the copies back.
  ownOptions = {{PlayOptionCatcherLead, IsPlayOptionCatcherLead},
                {PlayOptionAutoTracking, IsPlayOptionAutoTracking},
                {PlayOptionAutoRelease, IsPlayOptionAutoRelease},
                {PlayOptionAutoThrow, IsPlayOptionAutoThrow},
                {PlayOptionAutoRunning, IsPlayOptionAutoRunning}};
  for (auto [option, value] : ownOptions) UpdateSetting(option, false);
}

TutorialAction_InGame::~TutorialAction_InGame() {
  for (auto [option, value] : ownOptions) GameSetting::UpdateSetting(option, value);
}

void TutorialAction_InGame::Run() {
  // The log numbers follow this list and not the enum: swing is fifth here and is logged as 5,
  // though its action number is 11.
  TellLog({Type::SelectPitch, Type::stealDefender, Type::lead, Type::InningChange, Type::swing, Type::steal1,
           Type::zoneAttack, Type::homerun});
  // Init runs both calls, as the field and batting steps use the references that SetInit fills.
  // BatterStart, number 9, is the first step to go to RunAtBat.
  if (Is(Type::Init)) SetInit();
  currentType < ToInt(Type::BatterStart) ? RunInTheField() : RunAtBat();
}

void TutorialAction_InGame::SetInit() {
  // The cast to a reference throws std::bad_cast if the current scene is not a GamePlayScene.
  screens = dynamic_cast<GamePlayScene&>(*AppScene::scene()).sceneUI;
  pitcherUI = screens->Get<MatchPitcherUI>(MatchScreen::Pitcher);
  batterUI = screens->Get<MatchBatterUI>(MatchScreen::Batter);
  pitcherUI->joystickUI->onEndEvent = {this, [this](const auto&) { OnStickReleased(); }};
  batterUI->button_Swing->onPress = {this, &TutorialAction_InGame::OnPressSwing};
  batterUI->SetZoneBatting(false);
}

void TutorialAction_InGame::RunInTheField() {
  GameInterface& commands = Game().gameInterface;
  switch (Type{currentType}) {
    case Type::Init:
    case Type::PitchAndSteal:
      SetPitchAndSteal();
      return Stop();
    case Type::StartThrow:
      return StartThrow(Outcome::Single);
    case Type::stealDefender:
      commands.OnHold(BaseType::Base_1);
      return Hide();
    case Type::lead:
      pitcherUI->SetCatcherLead(true);
      return StartThrow(Outcome::DoublePlay);
    // These two steps play out the DoublePlay outcome loaded by lead: first the throw to second
    // base, then the one to first. Time is set running before each throw.
    case Type::Base2:
    case Type::Base1:
      LetTimeRun();
      commands.OnThrow(Is(Type::Base2) ? BaseType::Base_2 : BaseType::Base_1);
      return Hide();
    case Type::InningChange:
      // Holds for the rest of the tutorial; this class does not clear it again.
      bTime = true;
      return Hide();
    default:
      return Pause();
  }
}

void TutorialAction_InGame::RunAtBat() {
  switch (Type{currentType}) {
    case Type::BatterStart:
    case Type::PitchAndSteal2:
    case Type::PitchAndSteal3:
      SetPitchAndSteal();
      return Stop();
    case Type::swingReady:
      // Pause shows the next step but keeps swingReady as the current action, which Update needs
      // in order to check the aim.
      LetTimeRun();
      return Pause();
    case Type::swing:
      return Swing(Outcome::TimedSwing);
    case Type::swing2:
      return Swing(Outcome::ZoneSwing);
    case Type::homerunSwing:
      return Swing(Outcome::Homerun);
    case Type::steal1:
      Game().gameInterface.OnSteal(E_PLAYER_POSITION::ePP_RUNNER_1B, true);
      // Sets the runner's toggle to match the steal ordered above, quietly, so that it does not
      // raise an event for it.
      screens->Get<MatchRunnerUI>(MatchScreen::Runner)
          ->stealCtrlUI->item_basePlayers[0]
          ->toggle_Object->SetQuietly(true);
      break;
    case Type::zoneAttack:
      batterUI->SetZoneBatting(true);
      break;
    case Type::field:
      Game().gameInterface.OnRunAll(true);
      break;
    case Type::homerun:
      break;
    default:
      return Stop();
  }
  // Shared by the cases that break: steal1, zoneAttack, field and homerun.
  LetTimeRun();
  Hide();
}

// Makes the match wait for the next pitch, unless a tap has already led to that state. It must not be entered twice,
// because every entry makes the tutorial show the step that is due.
void TutorialAction_InGame::SetPitchAndSteal() {
  if (Game().GetGameState() != StateType::PitchAndSteal) Game().SetGameState(StateType::PitchAndSteal);
}

// Loads the outcome and leaves the pitch to the user. The action stays current after Pause, and
// isPitching keeps the pitch button open until Update sees the match leave PitchAndSteal.
void TutorialAction_InGame::StartThrow(Outcome outcome) {
  SetFroceHit(outcome);
  isPitching = true;
  Pause();
}

void TutorialAction_InGame::OnStickReleased() {
  constexpr StringId kGoodChoice{831003};
  // The pitcher screen is told of the release in every step; what follows is for SelectPitch
  // alone.
  pitcherUI->OnReleseStick();
  if (!Is(Type::SelectPitch)) return;
  Resume();
  // Pause has already shown the step after this one, so go one further: if SelectPitch is step 3,
  // the user now gets step 5. The text comes last because it replaces the one of that step.
  parent.OnNextStep(currentIndex + 1);
  int pitchID = Game().playerMgr.pitcher()->playerStatus->GetPitchID(pitcherUI->pitchSelecterUI->selectType());
  parent.SetText(Manage::Utility::GetStringFormat(kGoodChoice, PitchName(pitchID)));
}

void TutorialAction_InGame::Swing(Outcome outcome) {
  SetFroceHit(outcome);
  GameManager& match = Game();
  // Aims where the ball will be when the bat arrives, not where it is now. With a pitchRatio of
  // 0.5, a hitMotionTime of 0.1 and a ballSpeed of 0.5, the ratio is 0.5 + 0.2 = 0.7.
  float ratio = match.ballMgr.pitchRatio + GameGlobal::hitMotionTime / match.gameInfo.pitch.ballSpeed;
  match.EditInfo().swing.hitIndicatorPos = match.ballMgr.splineBall.FindPosition(ratio);
  match.EditInfo().swing.isSwing = false;
  LetTimeRun();
  match.gameInterface.OnSwing(false);
  Hide();
}

void TutorialAction_InGame::OnPressSwing() {
  GameInfo& info = Game().EditInfo();
  // At two strikes or three balls the press is ignored, since one more pitch could end the at-bat
  // before the lesson is over.
  if (!isFreeToSwing() || info.swing.isSwing || info.strikeCount == 2 || info.ballCount == 3) return;
  // Must precede OnSwing, so that the swing is played with this outcome; isHit is read straight
  // after it.
  SetFroceHit(Is(Type::homerun) ? Outcome::Homerun : Outcome::ZoneSwing);
  Game().gameInterface.OnSwing(false);
  if (!info.isHit) return;
  // The user has hit the ball on their own, so skip the next two steps, which would swing for them.
  ++currentType;
  // The increment has turned zoneAttack, 15, into swing2, 16, or homerun into homerunSwing.
  // isFreeToSwing is now false, which locks the swing button at the next update.
  parent.Hide(currentIndex + 2);
}

// The outcome serves as the row index, so the table has to keep the order of the enum: Single
// reads row 0, Homerun row 4. The row fixes the hit, the place where the pitch arrives and the
// delay of a steal.
void TutorialAction_InGame::SetFroceHit(Outcome outcome) {
  const TutorialGameConfingData& row = At(TutorialGameConfigTBL::Rows(), outcome);
  GameForceSystem& script = Game().gameForce;
  script.Start();
  script.hitForce = {.LHValue = row.lhvalue, .LRValue = row.lrvalue, .hitForce = row.hitfroce, .isForceHit = true};
  script.pitchForce = {.pitchRelease = PitchRelease::Normal,
                       .pitchPosition = Vec3(row.pitcharrive, 0),
                       .isForceRelease = true,
                       .isForcePitch = true};
  script.runForce.StealDelayTime = row.StealDelay;
}

void TutorialAction_InGame::Update() {
  // There are no screens before Init has run, and no state to ask for without a match.
  if (!Instance::gameMgr || !screens) return;
  // The match has left the waiting state, so the pitch is under way: hide the step that StartThrow
  // showed through Pause.
  if (isPitching && Game().GetGameState() != StateType::PitchAndSteal) {
    isPitching = false;
    parent.Hide(currentIndex + 1);
  }
  LockControls();
  if (Is(Type::SelectPitch) || isPitching) pitcherUI->joystickUI->ForceRefresh();
  if (!Is(Type::swingReady)) return;
  batterUI->joystickUI->ForceRefresh();
  // Goes on only while the match stands still and the aim is near enough: 0.03 from the ball's
  // point passes, 0.06 does not.
  if (Game().isGameStop() &&
      glm::distance(batterUI->batterPointUI->aim(), Game().ballMgr.splineZeroPos) <= kOnTheBall) {
    parent.Hide(currentIndex + 1);
    parent.Play();
  }
}

// Runs on every update, so touch areas that appear later are locked as well. If no button is free,
// all of them are disabled.
void TutorialAction_InGame::LockControls() {
  Ref<MatchControlButtonItem> free = isPitching        ? pitcherUI->button_Pitch
                                     : isFreeToSwing() ? batterUI->button_Swing
                                                       : nullptr;
  for (const Ref<TouchArea>& area : screens->object().GetAllInChildren<TouchArea>()) {
    area->SetEnabled(free && area->object().IsUnder(free->object()));
  }
}
