/*
 * Asks the user before a roster or lineup is changed, and opens the editor for a roster.
 */
#include "team/roster/LobbyQuestions.h"

#include "app/frame/AppScene.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "cards/rosters/Roster.h"
#include "ui/boxes/MessageBoxUI.h"

namespace Lobby {

void AskToChangeRoster(Callback<> onYes) {
  constexpr StringId kChangeRoster{911150}, kAskToChangeRoster{911151};
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kChangeRoster, .msg = kAskToChangeRoster},
                    std::move(onYes));
}

void AskToChangeLineup(int roster, Callback<> onYes) {
  constexpr StringId kEditLineup{912097}, kAskToEditLineup{912098};
  MessageBoxUI::Ask({.notiType = NotiType::Alert, .title = kEditLineup, .msg = kAskToEditLineup}, [roster, onYes] {
    // The caller's action runs before the editor's scene is loaded.
    onYes();
    GoToRosterEditor(roster);
  });
}

void GoToRosterEditor(int roster) {
  using enum TeamManageSubSceneType;
  // The default roster number opens Roster_A; every other number opens Roster_B.
  AppScene::Load(SceneType::TeamManageScene, ToInt(roster == Roster::defRosterNo ? Roster_A : Roster_B));
}

}  // namespace Lobby
