/*
 * Collects the changes of one load message, makes them in order, and counts the steps that
 * complete the login.
 */
#include "shell/login/LoadEvent.h"

#include "net/GServer.h"
#include "shell/login/LoadMessages.h"

// Every event restarts the time after which the login counts as stuck.
LoadEvent::LoadEvent(PacketRead& in, Kind kind) : in_(in), isOwed_(kind == Kind::Piece) { Packet::RefreshLockTime(); }

// A piece that is destroyed before `Apply` was called, for example because an exception left its
// handler, takes one step off the count.
LoadEvent::~LoadEvent() {
  if (isOwed_ && !Net::GServer::isLogin && Net::GServer::loadDataCount > 0) Net::GServer::OnAddLoadDataCount(-1);
}

void LoadEvent::CountStep() {
  Later([] {
    if (Net::GServer::OnAddLoadDataCount(1) < Net::GProtocol::loadCompleteCount) return;
    Net::GServer::OnLogin(true);
    Packet::Unlock(PROTOCOL_TYPE::E_LOAD_GAMEINFO);
  });
}

Net::Result LoadEvent::Apply() {
  isOwed_ = false;
  for (const auto& change : changes_) {
    if (!hasFailed_) change();
  }
  return hasFailed_ ? Net::Result::Failed : Net::Result::OK;
}
