/*
 * Takes the user from an empty design to a created player. Enter opens the screen for the
 * manager's current player, the OK callback checks the money and sends the request, and the answer
 * arrives later in the handler at the end. A successful answer leaves the scene through OnBack,
 * the same way as when the user goes back.
 */
#include "crafting/myplayer/creation/MyPlayerManufactureScene.h"

#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "crafting/myplayer/Cost.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/creation/MyPlayerManufactureSceneUI.h"
#include "crafting/myplayer/lobby/MyPlayerLobbyScene.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "net/Refuse.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

void MyPlayerManufactureScene::Enter() {
  constexpr StringId kMyPlayer{940517};
  LegendSubScene::Enter();
  const Ptr<MyPlayerBase>& player = MyPlayerManager::Inst().myplayer;
  // A link (`AppMove`) can lead here before the user has chosen a slot.
  if (!player || player->slotNo < 1) return scene.StateChange(Type::MyPlayerLobby);
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMyPlayer);
  ui = sceneUI()->ActiveUI(sceneType).As<MyPlayerManufactureSceneUI>();
  ui->onClick_ManufactureOK = {this, &MyPlayerManufactureScene::OnClick_ManufactureOK};
  ui->Apply();
}

void MyPlayerManufactureScene::Exit() {
  // The screen is null if Enter went straight back to the lobby, since it returns before setting
  // it.
  if (!ui) return;
  ui->ResetAll();
  // The exchange clears the member while hiding the screen, so a second Exit finds null and does
  // nothing.
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

bool MyPlayerManufactureScene::OnBack() {
  // The scene changes before the manager is told to let go of the player, so an Exit that runs
  // during the change still has him available.
  scene.StateChange(Type::MyPlayerLobby);
  MyPlayerManager::Inst().DelectMyPlayer();
  return true;
}

void MyPlayerManufactureScene::OnClick_ManufactureOK(int costType, int costValue) {
  constexpr StringId kTooPoor{940607};
  // A lack of money ends the attempt with a message before anything is sent.
  if (!IsValidByMoney(costType, costValue)) return MessageUI::Active(kTooPoor);
  const MyPlayerBase& player = *MyPlayerManager::Inst().myplayer;
  // The chosen form is converted in two steps: the position and form give a style, and the
  // position and style give the motion that the request carries. A result below 1 means there is
  // none, and then no request is sent.
  int style = MyPlayerPositionFormDataTBL::GetDefaultConvertFromID(player.position, player.playerFormSubSection);
  int motion = ChargeFormTBL::DefaultFormUID(player.position, style);
  if (motion < 1) return Log::Warning("no motion for the form {0}", player.playerFormSubSection);
  GProtocol::OnSend_R_MYPLAYERCARD_CREATE(player, motion, costType, costValue);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_CREATE) {
  // A refusal returns before OnBack, so this handler doesn't close the creation screen.
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_CREATE(in); !result.isOK()) return Net::Refuse(result);
  // Done whichever sub-scene is shown by now, as the money display belongs to the top bar and not
  // to the creation screen.
  MainTopUI::RefreshMyMoney();
  if (auto creation = scene->Shown<MyPlayerManufactureScene>()) creation->OnBack();
  // The user may have gone back to the lobby before the answer came.
  if (auto lobby = scene->Shown<MyPlayerLobbyScene>()) lobby->Refresh();
}
