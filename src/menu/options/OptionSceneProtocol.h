#pragma once

#include "net/IProtocol.h"
#include "net/Result.h"

class DeleteBoxUI;
class OptionScene;

/// The requests to delete the account, and what the user sees of their answers.
class OptionSceneProtocol : public SceneProtocol<OptionScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  /// For a guest.
  void OnSend_R_USER_ACCOUNT_DELETE(std::string_view deviceID, std::string_view accessToken);
  /// For an account of the platform, which is then deleted there.
  void OnSend_R_USER_DELETE_PREPARE();

 private:
  void OnRecv_A_USER_ACCOUNT_DELETE(PacketRead& in);
  void OnRecv_A_USER_DELETE_PREPARE(PacketRead& in);
  void OnRecv_A_TUTORIAL_USER_INFO(PacketRead& in);
  void ShowRefusal(Net::Result result) const;
  Ref<DeleteBoxUI> deleteBox() const;
};
