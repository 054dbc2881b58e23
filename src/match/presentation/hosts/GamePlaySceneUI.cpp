/*
 * Creates the screens of a match on demand, each in the slot numbered by its `MatchScreen` value.
 * `Open` also registers them with `gameStateUI`, through which the scene passes on the states it
 * enters, updates and leaves. Screens in the stadium are created under the stadium object, and
 * only if its data is there.
 */
#include "match/presentation/hosts/GamePlaySceneUI.h"

#include "app/frame/GameSetting.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/PlayModuleUI.h"
#include "match/presentation/GameUISetting.h"
#include "match/stadium/StadiumHRUI.h"
#include "match/stadium/StadiumManager.h"

TEMPLATE("GamePlay/GamePlaySceneUI", GamePlaySceneUI)

void GamePlaySceneUI::Init() {
  // The slots must exist before `Open` puts a screen into one.
  NewBases(ToInt(MatchScreen::Max));
  UIManager::Init();
  GameUISetting::Initialize();
}

void GamePlaySceneUI::Clear() {
  // Goes first, so that no state is passed to screens that the base class is clearing.
  gameStateUI.Clear();
  UIManager::Clear();
}

Ptr<Match::ModuleUI> GamePlaySceneUI::CreateModuleUI(Match::PlayModuleType type) {
  if (!IsDefined(type) || type == Match::PlayModuleType::Max) return {};
  return MakePtr<Match::PlayModuleUI>(*this, type);
}

void GamePlaySceneUI::Open(MatchScreen screen) {
  // The order of the enum matters: values from `StadiumDisplay` on belong to the stadium. The
  // others get their template from their name, so `Runner` opens "GamePlay/RunnerUI".
  Ref<UIBase> opened = screen >= MatchScreen::StadiumDisplay
                           ? OpenInStadium(screen)
                           : Active<UIBase>(ToInt(screen), Format("GamePlay/{0}UI", screen));
  // The cast gives null for a screen that takes no match states, and for one that was not created.
  gameStateUI.Add(dynamic_cast<IGameStateUI*>(opened.get()));
}

Ref<UIBase> GamePlaySceneUI::OpenInStadium(MatchScreen screen) {
  Match::GameManager& match = *Match::Instance::gameMgr;
  const StadiumManager& stadiumMgr = match.stadiumMgr;
  if (!stadiumMgr.stadiumData) return {};
  if (screen == MatchScreen::StadiumHR) {
    Ref<StadiumHRUI> display = Active<StadiumHRUI>(ToInt(screen), "GamePlay/StadiumHRUI", stadiumMgr.stadium);
    if (display) match.gameInterface.AddDelegate(Match::UIEvent::OnStadiumHR, display.get(), &StadiumHRUI::Set);
    return display;
  }
  const std::string& path =
      screen == MatchScreen::StadiumTime ? stadiumMgr.stadiumData->timePath : stadiumMgr.stadiumData->displayPath;
  // A path of "0" stands for no screen. `StadiumHR` has returned above, so low quality does not
  // hide it.
  if (path == "0" || GameSetting::gQuality == GameSetting::GrapicQuality::Low) return {};
  return Active<UIBase>(ToInt(screen), path, stadiumMgr.stadium);
}

void GamePlaySceneUI::Close(MatchScreen screen) { Remove(ToInt(screen)); }
