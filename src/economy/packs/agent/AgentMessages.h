#pragma once

#include "economy/packs/agent/DraftAgentInfo.h"
#include "net/Result.h"

class PacketRead;
struct GoodsData;

// Messages about the hand of cards that an agent offers (`MegaCardDraft`): before the user buys it, they can protect
// some cards and have the others replaced. `goods` is null if the shop doesn't know the product.
namespace Net::GProtocol {

enum class AgentRefusal : uint8_t { Ended = 1, NoRedraws, TooManyProtected, NotPaid = 5 };
Result OnSend_R_AGENT_INFO(int goodsID);
Result OnRecv_A_AGENT_INFO(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);
enum class AgentStartRefusal : uint8_t { Running = 1, Ended };
Result OnSend_R_AGENT_START(int goodsID);
Result OnRecv_A_AGENT_START(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);
/// Asks for new cards in place of all but the listed ones.
Result OnSend_R_AGENT_UPDATE(int goodsID, const std::vector<Ptr<PlayerBase>>& list);
Result OnRecv_A_AGENT_UPDATE(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods);

}  // namespace Net::GProtocol
