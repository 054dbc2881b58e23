#include "shell/login/LoadEvent.h"

#include "net/GServer.h"
#include "shell/login/LoadMessages.h"

LoadEvent::LoadEvent(PROTOCOL_TYPE id, PacketRead& in) : id_(id), in_(in) { Packet::Unlock(id); }

LoadEvent::~LoadEvent() {
  // Without this step the login would wait for ever. No later event releases this lock, so the watchdog ends the wait.
  bool isNeeded = id_ != PROTOCOL_TYPE::E_LOAD_CARDINFO_EX && id_ != PROTOCOL_TYPE::E_LOAD_MYPLAYERINFO;
  if (!isApplied_ && isNeeded && !Net::GServer::isLogin) Packet::Lock(PROTOCOL_TYPE::R_GAMEACCOUNT_LOGIN);
}

void LoadEvent::CountStep() {
  Later([] {
    if (Net::GServer::OnAddLoadDataCount(1) >= Net::GProtocol::loadCompleteCount) Net::GServer::OnLogin(true);
  });
}

Net::Result LoadEvent::Apply() {
  for (const auto& change : changes_) {
    if (!hasFailed_) change();
  }
  isApplied_ = !hasFailed_;
  return isApplied_ ? Net::Result::OK : Net::Result::Failed;
}
