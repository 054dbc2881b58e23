/*
 * Opens the versus screens on the sub-scene that fits the status kept in `VersusManager`, and sets
 * the top and bottom bars to match. On start the UI is opened first, then the sub-scenes are
 * registered, and only then is one chosen from them. Later calls for a refresh or after a
 * reconnect are passed on to whichever sub-scene is shown.
 */
#include "modes/versus/scene/VersusScene.h"

#include "app/frame/Assert.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "engine/services/Platform.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusLobbyScene.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

SCENE("VersusScene", VersusScene)

using Type = VersusSubScene::Type;
using Versus::eStatus;

namespace {

bool IsRankedMode(Type type) { return type == Type::VersusAction || type == Type::VersusSimul; }

// `asked` counts only while the status is `None`; each other status listed picks its own
// sub-scene. If the status is `None` and `asked` is, say, `VersusMain`, the result is empty, and
// `AdjustScene` then changes nothing.
std::optional<Type> SubSceneFor(eStatus status, Type asked) {
  switch (status) {
    case eStatus::None:
      return App::Utility::Assert(IsRankedMode(asked)) ? std::optional(asked) : std::nullopt;
    case eStatus::Main:
      return Type::VersusMain;
    case eStatus::FriendlyHost:
    case eStatus::FriendlyWait:
      return Type::FriendShipMain;
    case eStatus::FriendlyResult:
    case eStatus::FriendlyResultEx:
      return Type::FriendShipResult;
    case eStatus::MatchStart:
      return Type::MatchStart;
    case eStatus::MatchFinish:
      return Type::MatchFinish;
    case eStatus::MatchResult:
    case eStatus::MatchResultEx:
      return Type::MatchResult;
  }
  return {};
}

}  // namespace

VersusScene* VersusScene::current() { return dynamic_cast<VersusScene*>(AppScene::scene()); }

void VersusScene::OnStart() {
  Open(UI::VersusScene, "Versus/VersusSceneUI");
  Platform::Inst().SetNeverSleep(true);
  sceneMgr.Initialize(*this);
  AdjustScene();
  ShowBars();
}

void VersusScene::OnDestroy() {
  // The bars are shared with other scenes, so the lock and the hidden top right group that
  // `ShowBars` sets for a friendly match are undone here.
  HostScene::OnDestroy();
  MainBottomUI::SetBtnLock(false);
  MainTopUI::SetTopRightGroup(true);
}

void VersusScene::AdjustScene() {
  if (auto first = SubSceneFor(VersusManager::Inst().status, Type(AppScene::Inst().subSceneType)))
    sceneMgr.ChangeState(*first, true);
}

void VersusScene::ShowBars() {
  constexpr StringId kFriendlyMatch{912201}, kGameModes{916000}, kRoom{912238}, kLiveVersus{912001};
  eStatus status = VersusManager::Inst().status;
  // Relies on the friendly statuses standing together in `eStatus`: one inserted between these two
  // would count as friendly here.
  bool isFriendly = status >= eStatus::FriendlyHost && status <= eStatus::FriendlyResultEx;
  MainBottomUI::Active();
  MainTopUI::Active(true, isFriendly ? kFriendlyMatch : kGameModes, isFriendly ? kRoom : kLiveVersus);
  MainBottomUI::SetBtnLock(isFriendly);
  MainTopUI::SetTopRightGroup(!isFriendly);
}

bool VersusScene::OnMove(int subScene) {
  // Both ends have to be ranked: `VersusAction` to `VersusSimul` goes through, but a request
  // during `MatchStart` is ignored.
  if (IsRankedMode(Type(subScene)) && IsRankedMode(sceneMgr.currentState())) sceneMgr.ChangeState(Type(subScene));
  return true;
}

void VersusScene::OnReconnected() {
  if (auto subScene = Shown<VersusSubScene>()) subScene->OnReconnected();
}

void VersusScene::RefreshUI() {
  if (auto subScene = Shown<VersusSubScene>()) subScene->Refresh();
}

void VersusScene::ReturnToLobby() {
  VersusManager& versus = VersusManager::Inst();
  versus.OnStatus(eStatus::None);
  // Every mode but `Simulation`, friendly matches included, leads to `VersusAction`.
  sceneMgr.ChangeState(versus.curModeType == Versus::eModeType::Simulation ? Type::VersusSimul : Type::VersusAction,
                       true);
  ShowBars();
  // A match that the user could not join may have ended meanwhile, and counts as lost.
  if (auto lobby = Shown<VersusLobbyScene>()) lobby->MakeFresh();
}
