/*
 * Sends the two requests to delete an account and routes their answers by message id. A direct
 * deletion ends in the delete box, while an accepted prepare request goes on to ServiceModule.
 * Refusals of either request meet in ShowRefusal, and ids not listed here go to the base class.
 */
#include "menu/options/OptionSceneProtocol.h"

#include "menu/options/OptionScene.h"
#include "menu/tutorial/TutorialMessages.h"
#include "platform/ServiceModule.h"
#include "shell/login/AccountMessages.h"
#include "shell/publisher/VaspManager.h"
#include "ui/boxes/DeleteBoxUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"

namespace GProtocol = Net::GProtocol;

void OptionSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  switch (id) {
    case PROTOCOL_TYPE::A_USER_DELETE_PREPARE:
      return OnRecv_A_USER_DELETE_PREPARE(in);
    case PROTOCOL_TYPE::A_USER_DELETE:
      return OnRecv_A_USER_ACCOUNT_DELETE(in);
    case PROTOCOL_TYPE::A_TUTORIAL_USER_INFO:
      return OnRecv_A_TUTORIAL_USER_INFO(in);
    default:
      return SceneProtocol::OnRecvMessage(id, in);
  }
}

void OptionSceneProtocol::OnSend_R_USER_ACCOUNT_DELETE(std::string_view deviceID, std::string_view accessToken) {
  GProtocol::OnSend_R_USER_DELETE(deviceID, accessToken);
}

void OptionSceneProtocol::OnRecv_A_USER_ACCOUNT_DELETE(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_USER_DELETE(in);
  if (!result.isOK()) return ShowRefusal(result);
  deleteBox()->OnSuccess();
  // Under Vasp the publisher's session is ended too, after the box has reported the success.
  if (VaspManager::isVasp()) Sdk::publisher->Logout(VaspManager::OnAuthLogoutMsg);
}

void OptionSceneProtocol::OnSend_R_USER_DELETE_PREPARE() { GProtocol::OnSend_R_USER_DELETE_PREPARE(); }

void OptionSceneProtocol::OnRecv_A_USER_DELETE_PREPARE(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_USER_DELETE_PREPARE(in);
  result.isOK() ? ServiceModule::ShowVasp() : ShowRefusal(result);
}

void OptionSceneProtocol::ShowRefusal(Net::Result result) const {
  constexpr int kStillInClub = 1;
  // Server code 1 gets a message box of its own and leaves the delete box as it is; other codes
  // make the delete box report a failure.
  if (result.server() != kStillInClub) return deleteBox()->OnFailed();
  MessageBoxUI::Open({.notiType = NotiType::Notification, .msg = StringId{991095}});
}

Ref<DeleteBoxUI> OptionSceneProtocol::deleteBox() const {
  // The user must learn how it ended, even if he has closed the box meanwhile.
  Ref<DeleteBoxUI> box = MainUI::ActiveUI<DeleteBoxUI>(UI::DeleteBoxUI);
  return box ? box : DeleteBoxUI::Open({});
}

void OptionSceneProtocol::OnRecv_A_TUTORIAL_USER_INFO(PacketRead& in) {
  GProtocol::OnRecv_A_TUTORIAL_USER_INFO(in);
  // The answer is read first; the refresh then sets the tab captions again.
  scene->Refresh();
}
