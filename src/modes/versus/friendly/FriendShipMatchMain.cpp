/*
 * Connects the screen of a friendly room with the server. Enter gives the screen the free
 * functions below as callbacks, and they turn the user's choices into network messages. They share
 * the room's data in VersusManager, which they read anew on each call. The screen is redrawn
 * through Refresh, and the ways out of the room end in OnExit, which returns to the previous
 * scene.
 */
#include "modes/versus/friendly/FriendShipMatchMain.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/friendly/FriendShipMatchMainUI.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/scene/VersusSceneUI.h"
#include "team/roster/LobbyQuestions.h"
#include "team/roster/RosterUtility.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"

using namespace Net::GProtocol;

namespace {

constexpr auto kMainSlot = VersusSceneUI::UIType::FriendShipMain;

VersusSetInfo& settings() { return VersusManager::Inst().vsFriendly().setInfo; }
const Versus::MatchTeam& ownTeam() { return VersusManager::Inst().vsFriendly().vsMatchInfo.ownTeam(); }

void OnApplyPlayRoster() {
  // The roster is stored first, because the message on the next line takes its number from the
  // settings.
  settings().SetPlayRoster(Manage::Utility::GetChangeRoster(ownTeam().roster));
  // This message carries the roster and the starter together. Here the starter goes along
  // unchanged, while OnClickSpChange sends the current roster with a new starter.
  OnSend_N_EXERCISE_PLAYER_INFO(settings().btRosterNum(), ownTeam().starter);
}

void OnClickRosterChange() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Only asks; the roster changes when the question calls OnApplyPlayRoster.
  Lobby::AskToChangeRoster(&OnApplyPlayRoster);
}

void OnClickSpChange(int starter) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  OnSend_N_EXERCISE_PLAYER_INFO(ownTeam().roster, starter);
}

void OnGroundChange(int stadiumID) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  VersusSetInfo& chosen = settings();
  // OnModeChange reads the ballpark from these settings when it builds the same message. The other
  // three values are sent here as they stand.
  chosen.stadiumID = stadiumID;
  OnSend_N_EXERCISE_MATCH_INFO(stadiumID, chosen.btVersusType(), chosen.btActionType(), chosen.btMatchInning());
}

void OnModeChange(Versus::eInningType inning, Match::GameRule rule, Match::PlayType playType) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The message takes play type, rule and innings in the reverse of the order in which the
  // callback delivers them.
  OnSend_N_EXERCISE_MATCH_INFO(settings().stadiumID, ToInt(playType), ToInt(rule), ToInt(inning));
}

void OnMatchStart(bool IsHost) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Only the host starts the match; the guest reports being ready instead.
  IsHost ? OnSend_N_EXERCISE_START() : OnSend_N_EXERCISE_READY(1);
}

}  // namespace

void FriendShipMatchMain::Enter() {
  VersusSubScene::Enter();
  ui = scene.sceneUI->ActiveUI<FriendShipMatchMainUI>(kMainSlot, "FriendShipMatch/FriendShipMatchMainUI");
  ui->onRoasterChange = &OnClickRosterChange;
  ui->onSpChange = &OnClickSpChange;
  ui->onGroundChange = &OnGroundChange;
  ui->onModeChange = &OnModeChange;
  ui->onMatchStart = &OnMatchStart;
  // Has to follow the assignments above, since the screen's Apply passes some of these callbacks
  // on to its bottom part.
  ui->Apply();
}

void FriendShipMatchMain::Exit() {
  ui = {};
  // The scene's UI may already be gone on the way out, so it is checked before the slot is
  // cleared.
  if (scene.sceneUI) scene.sceneUI->InactiveUI(kMainSlot);
  // The host may start the match while the guest looks at a lineup.
  MainUI::InactiveUI(UI::UserLineupViewBox);
  VersusSubScene::Exit();
}

bool FriendShipMatchMain::OnBack() {
  OnSend_R_EXERCISE_PLAYER_EXIT();
  AppSound::PlayUISound(UIEffectSound::Cancel);
  return true;
}

void FriendShipMatchMain::Refresh() { ui->Refresh(); }

void FriendShipMatchMain::OnReconnected() {
  constexpr StringId kNoLongerValid{912211};
  // Unlike OnBack, this sends no request and waits for no answer: the status is reset locally and
  // the scene is left at once.
  VersusManager::Inst().OnStatus(Versus::eStatus::None);
  MessageUI::ActiveBriefly(kNoLongerValid);
  OnExit();
}

void FriendShipMatchMain::OnExit() { AppScene::Back(); }

void FriendShipMatchMain::outPlayer() {
  constexpr StringId kHasLeftRoom{912217};
  LeaveWith(kHasLeftRoom);
}

void FriendShipMatchMain::OnKicked() {
  constexpr StringId kAskedToLeave{912220};
  LeaveWith(kAskedToLeave);
}

void FriendShipMatchMain::LeaveWith(StringId reason) {
  // The answer is ignored, so any reply to the box leaves the room. Until then the room stays on
  // screen behind the message.
  MessageBoxUI::Open({.msg = reason, .onMsg = {this, [this](MsgID) { OnExit(); }}});
}
