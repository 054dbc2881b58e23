#pragma once

#include "net/Result.h"
#include "user/results/DraftAgentInfo.h"

class PacketRead;
struct GoodsData;

// The card agent. `goods` is empty when the shop does not know the product.
namespace Net::GProtocol {

Result OnSend_R_AGENT_INFO(int goodsID);
Result OnRecv_A_AGENT_INFO(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);
Result OnSend_R_AGENT_START(int goodsID);
Result OnRecv_A_AGENT_START(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);
/// Draws all but the listed cards again.
Result OnSend_R_AGENT_UPDATE(int goodsID, const std::vector<Ptr<PlayerBase>>& list);
Result OnRecv_A_AGENT_UPDATE(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);

}  // namespace Net::GProtocol
