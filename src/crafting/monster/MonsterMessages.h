#pragma once

#include "net/Result.h"

class PacketRead;
class PlayerBase;
class PlayerMaterial;

namespace Net::GProtocol {

Result OnSend_R_MONSTER_INFO();
Result OnRecv_A_MONSTER_INFO(PacketRead& in);

/// Puts a card into a slot of the recipe: `material` is the slot, with the card in its `playerUID`.
Result OnSend_R_MONSTER_UPDATE_MATERIAL(int eventType, int monsterID, const PlayerMaterial& material);
Result OnRecv_A_MONSTER_UPDATE_MATERIAL(PacketRead& in);

Result OnSend_R_MONSTER_MANUFACTURE(int eventType, int monsterID);
/// `player` is only for showing: the card itself comes by mail.
Result OnRecv_A_MONSTER_MANUFACTURE(PacketRead& in, Ptr<PlayerBase>& player);

}  // namespace Net::GProtocol
