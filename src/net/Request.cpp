#include "net/Request.h"

#include "net/NetworkManager.h"
#include "ui/screens/WaitingUI.h"

namespace Net {
namespace {

constexpr MessageId kEnciphered[] = {
    PROTOCOL_TYPE::R_GAMEACCOUNT_LOGIN,
    PROTOCOL_TYPE::R_TEAMNAME_CHECK,
    PROTOCOL_TYPE::R_TEAM_CREATE,
    PROTOCOL_TYPE::R_USER_DELETE,
    PROTOCOL_TYPE::N_SEASON_INGAME_TURNEND,
    PROTOCOL_TYPE::R_SEASON_MATCHEND,
    PROTOCOL_TYPE::R_SEASON_REWARD,
    PROTOCOL_TYPE::R_SEASON_POSTSEASON_MATCHEND,
    PROTOCOL_TYPE::R_TEAMCARD_LOCK,
    PROTOCOL_TYPE::N_CHALLENGE_MATCH_TURNEND,
    PROTOCOL_TYPE::R_TEAMSTAFF_LOCK,
    PROTOCOL_TYPE_AX::N_MATCH_THROWEND,
    PROTOCOL_TYPE_AX::N_VERSUS_INGAME_TURNEND,
};

PACKET_ENCRYPT_TYPE CipherOf(MessageId id) {
  return Contains(kEnciphered, id) ? PACKET_ENCRYPT_TYPE::pET_AES : PACKET_ENCRYPT_TYPE::pET_NONE;
}

}  // namespace

Result SendBody(MessageId id, const SendOptions& options, PacketWriter body) {
  if (options.lock && !Packet::Lock(id)) return Result::Locked;
  if (!body._HeaderEx(NetworkManager::Inst(), id, CipherOf(id)).Send(ServerOf(id))) {
    if (options.lock) Packet::Unlock(id);
    return Result::Failed;
  }
  if (options.waiting) WaitingUI::Await(id.value, options.waitingText);
  return Result::OK;
}

void AwaitPromised(MessageId message) {
  if (Packet::Lock(message)) WaitingUI::Await(message.value);
}

void Answered(MessageId request) {
  Packet::Unlock(request);
  WaitingUI::Answered(request.value);
}

}  // namespace Net
