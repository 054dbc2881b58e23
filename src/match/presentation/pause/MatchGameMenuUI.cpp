#include "match/presentation/pause/MatchGameMenuUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/modules/GameModule.h"
#include "ui/screens/UIUtil.h"

using Match::PlayModuleType;
using Match::StateType;

TEMPLATE("GamePlay/Panel/GameMenuUI", MatchGameMenuUI)

namespace {

enum Buttons { kSimul = 1, kView = 2, kManual = 4, kCamera = 8, kChange = 16, kTime = 32 };

int ButtonsOf(PlayModuleType module) {
  using enum PlayModuleType;
  switch (module) {
    case Single:
      return kSimul | kView | kCamera | kTime;
    case SingleView:
      return kSimul | kManual | kCamera | kTime;
    case SingleAI:
      return kManual | kTime;
    case Network:
      return kView | kCamera | kChange;
    case NetworkView:
      return kManual | kCamera;
    case TurnVersus:
    case Tutorial:
    case Challenge:
      return kCamera | kTime;
    case NetworkAI:
    case ChallengeAI:
    case HomerunDerby:
    case HomerunMode:
      return kTime;
    default:
      return 0;
  }
}

bool IsLocalBreak(const Match::GameManager& match) {
  return match.isLocalGame() && !match.isAIGame() && match.GetGameState() == StateType::PitchAndSteal;
}

}  // namespace

void MatchGameMenuUI::ButtonItem::Describe(Fields& f) { FIELDS(button_Object, label_Desc, object_Reservation); }

void MatchGameMenuUI::Describe(Fields& f) {
  FIELDS(item_ReserveSimul, item_ReserveView, item_ReserveManual, item_ChangeCamera, item_ChangePlayer, item_Time);
  METHOD(OnReserve_Simul);
  METHOD(OnReserve_View);
  METHOD(OnReserve_Manual);
  METHOD(OnCameraChagne);
  METHOD(OnPlayerChange);
  METHOD(OnTime);
}

void MatchGameMenuUI::Init() {
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnChangeSimulation, this,
                                         &MatchGameMenuUI::OnChangeSimulModule);
}

bool MatchGameMenuUI::IsShownIn(StateType state) const {
  using enum StateType;
  switch (state) {
    case PitchAndSteal:
      return true;
    case ThrowWait:
    case ThrowStart:
    case Throw:
      return gameMgr().curModuleType() != PlayModuleType::NetworkAI;
    case Hit:
    case Hold:
    case Control:
    case ControlEnd:
      return !gameMgr().isNetworkGame();
    case BatterAdmission:
    case TurnEnd:
    case Score:
    case ChangePlayer:
      return gameMgr().isAIGame();
    default:
      return false;
  }
}

void MatchGameMenuUI::Apply() {
  StateType state = gameMgr().GetGameState();
  int buttons = ButtonsOf(gameMgr().curModuleType()), pauseCount = gameMgr().userTeam().pauseCount;
  bool isBeforePitch = state == StateType::PitchAndSteal;
  item_ReserveSimul.button_Object->SetActive(buttons & kSimul);
  item_ReserveView.button_Object->SetActive(buttons & kView);
  item_ReserveManual.button_Object->SetActive(buttons & kManual && !gameMgr().gameInterface.isPanelty());
  item_ChangeCamera.button_Object->SetActive(buttons & kCamera &&
                                             IsBetween(state, StateType::PitchAndSteal, StateType::Throw));
  item_ChangePlayer.button_Object->SetActive(buttons & kChange && isBeforePitch && pauseCount > 0);
  item_Time.button_Object->SetActive(buttons & kTime);

  if (buttons & kCamera) UIUtil::SetLabel(item_ChangeCamera.label_Desc, GetCameraNO());
  if (buttons & kChange) {
    int maxPauseCount = GameCommonTBL::GetData(GameCommonData::PVPSubstitueLimitCount);
    UIUtil::SetLabel(item_ChangePlayer.label_Desc, Format("{0}/{1}", pauseCount, maxPauseCount));
  }
  if (gameMgr().gameModule.nextModuleType != gameMgr().curModuleType()) return;
  for (const ButtonItem* item : {&item_ReserveSimul, &item_ReserveView, &item_ReserveManual}) item->OnReserve(false);
}

Text MatchGameMenuUI::GetCameraNO() {
  constexpr StringId kAuto{910082};
  constexpr int kNumberedCameras = 10;
  int number = gameMgr().gameCamera.curCameraNO + 1;
  return number <= kNumberedCameras ? Text(std::to_string(number)) : kAuto;
}

bool MatchGameMenuUI::ToggleReservation(const ButtonItem& item, bool takesEffectAtOnce) {
  bool isNew = !item.IsReservation();
  for (const ButtonItem* any : {&item_ReserveSimul, &item_ReserveView, &item_ReserveManual})
    any->OnReserve(any == &item && isNew && !takesEffectAtOnce);
  if (!isNew) gameMgr().gameInterface.OnCancleModuleChange();
  return isNew;
}

void MatchGameMenuUI::OnReserve_Simul() {
  if (ToggleReservation(item_ReserveSimul, gameMgr().GetGameState() == StateType::BatterAdmission))
    gameMgr().gameInterface.OnSimulataionMode(true);
}

void MatchGameMenuUI::OnReserve_View() {
  if (ToggleReservation(item_ReserveView, IsLocalBreak(gameMgr()))) gameMgr().gameInterface.OnViewMode(true);
}

void MatchGameMenuUI::OnReserve_Manual() {
  if (ToggleReservation(item_ReserveManual, IsLocalBreak(gameMgr()))) gameMgr().gameInterface.OnManualMode(true);
}

void MatchGameMenuUI::OnCameraChagne() {
  gameMgr().gameInterface.OnViewCamChange();
  UIUtil::SetLabel(item_ChangeCamera.label_Desc, GetCameraNO());
}
