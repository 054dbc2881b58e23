#include "net/GameServerLine.h"

#include "engine/base/Date.h"
#include "net/INetworkAction.h"
#include "net/NetworkManager.h"
#include "net/PacketChecker.h"
#include "net/PacketRead.h"
#include "net/Request.h"
#include "net/g_NetManager.h"
#include "ui/screens/WaitingUI.h"

using PROTOCOL_SYSTEM::NET_USER_RECONNECT;
using SERVER_TYPE::GSERVER;

static constexpr int kMostRepetitions = 3;

void GameServerLine::Enter(State state) {
  state_ = state;
  WaitingUI::HoldBack(isUserAsked());
}

void GameServerLine::OnLost() {
  if (isUserAsked()) return;
  Packet::Unlock(NET_USER_RECONNECT);
  bool needsLogin = false;
  // What was asked for since the loss is not sent yet, so it still awaits its answer.
  if (isUp()) {
    repeated_ = manager_.QueueKept();
    for (MessageId request : repeated_) Packet::Unlock(request);
    // Only a new login can tell whether the server has carried out another request that was under way.
    needsLogin = Packet::IsDisorder(0) || !manager_.FindTicket(GSERVER);
    // If the server fails at such a request, the user would otherwise reconnect forever.
    if (!repeated_.empty()) needsLogin |= ++repetitions_ > kMostRepetitions;
    PacketChecker::UnlockAll();
    WaitingUI::Break();
    if (!needsLogin) std::ranges::for_each(repeated_, Net::AwaitPromised);
  }
  Enter(State::Lost);
  if (!action_) return Reconnect();
  needsLogin ? action_->OnPacketDisorder() : action_->OnReconnectMode({this, &GameServerLine::Reconnect});
}

bool GameServerLine::EndRepetition(MessageId answer, const PacketRead& in) {
  using enum PROTOCOL_TYPE;
  if (std::erase(repeated_, MessageId(answer.value - 1)) == 0) return true;
  repetitions_ = 0;
  return (answer != A_CHALLENGE_MATCHEND && answer != A_HOMERUNMODE_END) || PacketRead(in).ReadByte() == 0;
}

void GameServerLine::Reconnect() {
  if (!isUserAsked()) return;
  Log::Info("##Newwork Reconnect Try!");
  Enter(State::Reconnecting);
  manager_.ConnectToServerEx(nullptr, GSERVER);
}

void GameServerLine::SendTicket() {
  const ReconnectTicket* ticket = manager_.FindTicket(GSERVER);
  if (!ticket) return Enter(State::Up);
  Packet::Lock(NET_USER_RECONNECT);  // If no answer comes in time, `PacketChecker` gives up.
  manager_.PacketEx(NET_USER_RECONNECT, PACKET_ENCRYPT_TYPE::pET_AES)
      .Write(ticket->GameToken, ticket->TokenKey, Ascii{g_NetManager::clientIP ? g_NetManager::clientIP() : ""},
             DateTime::Now().ToOADate())
      .Send(GSERVER, true);
}

void GameServerLine::OnTicketAnswer(PacketRead& in) {
  if (in.ReadByte() != 0) {
    Log::Error("###network Reconnect Fail!");
    manager_.Disconnect(GSERVER);
    if (action_) action_->GoToLoginScene(false);
    return;
  }
  ReconnectTicket ticket{in.ReadInt32(), in.ReadInt32()};
  Packet::Unlock(NET_USER_RECONNECT);
  manager_.UpdateTicket(GSERVER, ticket.GameToken, ticket.TokenKey);
  Enter(State::Up);
  Log::Info("##Newwork Reconnect Success Final!");
  if (action_) action_->OnBreakGamePlay();
}
