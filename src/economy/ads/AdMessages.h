#pragma once

#include "economy/ads/ADLimits.h"
#include "economy/ads/ADTypes.h"
#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

/// Reads the part of an answer that says how often an advert can still be watched.
ADCountLimitData ReadAdCountLimit(PacketRead& in);

/// Tells the server what the user did with an advert. If a category offers several adverts, `param` says which one.
void OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param = -1);

/// Claims the reward of an advert; `type` is an `AdvertisingData::Type`.
Result OnSend_R_COMMERCIAL_BOX_REWARD(int type);
Result OnRecv_A_COMMERCIAL_BOX_REWARD(PacketRead& in, ADRewardItemData& reward);

Result OnSend_R_COMMERCIAL_BINGO_INFO();
Result OnRecv_A_COMMERCIAL_BINGO_INFO(PacketRead& in);
Result OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index);
Result OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(PacketRead& in, std::vector<ADRewardItemData>& rewards);

}  // namespace Net::GProtocol
