#pragma once

#include "crafting/legend/LegendTypes.h"
#include "net/Result.h"

class PacketRead;
class PlayerBase;

/// Messages to craft legend cards and top cards. Both kinds have the same messages, but under different ids.
namespace Net::GProtocol {

using LegendType = Legend::CType;

/// The server's reasons to refuse the requests below.
enum class LegendRefusal : uint8_t { WrongSlot = 1, WrongState, NotReady, NotSpare, Missing, WrongPrice };
Result OnSend_R_LEGEND_INFO(LegendType type);
Result OnRecv_A_LEGEND_INFO(PacketRead& in, LegendType type);

/// Puts a card into a slot of the recipe: `material` is the slot, with the card in its `playerUID`.
Result OnSend_R_LEGEND_UPDATE_MATERIAL(LegendType type, int legendUID, const PlayerMaterial& material);
Result OnRecv_A_LEGEND_UPDATE_MATERIAL(PacketRead& in, LegendType type);

Result OnSend_R_LEGEND_MANUFACTURE(LegendType type, const Legend::MaterialInfo& info);
Result OnRecv_A_LEGEND_MANUFACTURE(PacketRead& in, LegendType type);

Result OnSend_R_LEGEND_REWARD(LegendType type, int legendUID, Legend::RewardType rewardType, int costCash);
/// `player` is only for showing: the card itself comes by mail.
Result OnRecv_A_LEGEND_REWARD(PacketRead& in, LegendType type, Ptr<PlayerBase>& player);

/// After an advert, shortens the time until the card is ready. Both kinds share this message; `type` is a
/// `Legend::CType`.
Result OnSend_R_COMMERCIAL_MANUFACTURE_TIME_DECREASE(uint8_t type, int legendUID);
Result OnRecv_A_COMMERCIAL_MANUFACTURE_TIME_DECREASE(PacketRead& in);

}  // namespace Net::GProtocol
