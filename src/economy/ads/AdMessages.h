#pragma once

#include "economy/ads/ADLimits.h"
#include "economy/ads/ADTypes.h"
#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

/// The block with which an answer says how often an advert may still be watched there.
ADCountLimitData ReadAdCountLimit(PacketRead& in);

/// Tells what a user did with the advert of a place; `param` says which of several he watched.
void OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param = -1);

/// The type is an `AdvertisingData::Type`.
Result OnSend_R_COMMERCIAL_BOX_REWARD(int type);
Result OnRecv_A_COMMERCIAL_BOX_REWARD(PacketRead& in, ADRewardItemData& reward);

/// The type is that of the legend card.
Result OnSend_R_COMMERCIAL_MANUFACTURE_TIME_DECREASE(uint8_t type, int legendUID);
Result OnRecv_A_COMMERCIAL_MANUFACTURE_TIME_DECREASE(PacketRead& in);

Result OnSend_R_COMMERCIAL_BINGO_INFO();
Result OnRecv_A_COMMERCIAL_BINGO_INFO(PacketRead& in);
Result OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index);
Result OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(PacketRead& in, std::vector<ADRewardItemData>& rewards);

}  // namespace Net::GProtocol
