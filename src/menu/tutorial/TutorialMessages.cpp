#include "menu/tutorial/TutorialMessages.h"

#include "menu/tutorial/TutorialManager.h"
#include "net/Request.h"

namespace Net::GProtocol {

Result OnSend_R_TUTORIAL_USER_INFO() { return Request(PROTOCOL_TYPE::R_TUTORIAL_USER_INFO); }

Result OnRecv_A_TUTORIAL_USER_INFO(PacketRead& in) {
  Answered(PROTOCOL_TYPE::R_TUTORIAL_USER_INFO);
  auto kinds = in.ReadList([&] { return in.ReadByte(); });
  TutorialManager& tutorials = TutorialManager::Inst();
  for (int kind : kinds) tutorials.ApplyComplete(kind);
  if (Count(kinds) > tutorials.MaxCount()) return Result::Failed;
  tutorials.CompleteCount = Count(kinds);
  return Result::OK;
}

Result OnSend_R_TUTORIAL_COMPLETE(uint8_t tutorialID) {
  return Request(PROTOCOL_TYPE::R_TUTORIAL_COMPLETE, tutorialID);
}

Result OnRecv_A_TUTORIAL_COMPLETE(PacketRead& in) {
  Result result = Answer(PROTOCOL_TYPE::R_TUTORIAL_COMPLETE, in);
  if (result.isOK()) TutorialManager::Inst().ApplyComplete(in.ReadByte());
  return result;
}

void OnSend_N_GUIDE_UPDATE(int mainScene, int subScene) { Notify(PROTOCOL_TYPE::N_GUIDE_UPDATE, mainScene, subScene); }

}  // namespace Net::GProtocol
