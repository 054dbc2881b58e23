/*
 * Sends the requests about an agent's offer and parses their answers. All three answers go through
 * ReadOffer, which uses the request id to tell which fields the packet holds; only the update has
 * balances after the cards.
 */
#include "economy/packs/agent/AgentMessages.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "economy/shop/GoodsManager.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

Result ReadOffer(PROTOCOL_TYPE request, PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods) {
  // A refusal returns here, before any part of the offer is read.
  if (Result result = Answer(request, in); !result.isOK()) return result;
  // A card agent offers some cards; the user can protect a few and have the others replaced. In a new offer neither has
  // happened yet, so the message leaves these fields out.
  bool isNew = request == R_AGENT_START;
  goods = GoodsManager::Inst().GetGoodsData(in.ReadInt32());
  // For a new offer the byte isn't in the packet, and reading it would shift everything after it.
  info.reOpenCount = isNew ? 0 : in.ReadByte();
  info.ApplyTimer(in.ReadInt32());
  int count = in.ReadCount();
  for (int i = 0; i < count; ++i) {
    uint8_t slot, enchant, rank;
    int playerID, unused;
    int64_t price;
    in.Into(slot, playerID, enchant, rank);
    auto playStyle = in.ReadEnum<PlayStyle>();
    in.Into(unused, price);
    // The short circuit matters: a new offer has no such flag, so nothing may be read for it.
    bool isProtected = !isNew && in.ReadBoolean();

    Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
    // Skipped only now that the whole record has been read, so the next one starts at the right
    // byte.
    if (!card) continue;
    // The slot serves as the id until the card is bought, and OnSend_R_AGENT_UPDATE sends it back
    // as one byte.
    card->uniqueID = slot;
    card->playStyle = playStyle;
    card->price = price;
    info.ApplyCards(card, isProtected);
  }
  // Counts the records sent, not the cards built: three unknown players still give OK.
  return count > 0 ? Result::OK : Result::Missing;
}

}  // namespace

Result OnSend_R_AGENT_INFO(int goodsID) { return Request(R_AGENT_INFO, goodsID); }

Result OnRecv_A_AGENT_INFO(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods) {
  return ReadOffer(R_AGENT_INFO, in, info, goods);
}

Result OnSend_R_AGENT_START(int goodsID) { return Request(R_AGENT_START, goodsID); }

Result OnRecv_A_AGENT_START(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods) {
  return ReadOffer(R_AGENT_START, in, info, goods);
}

Result OnSend_R_AGENT_UPDATE(int goodsID, const std::vector<Ptr<PlayerBase>>& list) {
  return Request(R_AGENT_UPDATE, goodsID, Counted<uint8_t>(list, [](PacketWriter& out, const Ptr<PlayerBase>& card) {
                   out.Write(uint8_t(card->uniqueID), card->playerID(), card->playerEnchant, card->rank,
                             uint8_t(card->playStyle), card->skillUID, card->isRentalCard(),
                             uint8_t(card->remainRecharter()));
                 }));
}

Result OnRecv_A_AGENT_UPDATE(PacketRead& in, DraftAgentInfo& info, Ptr<GoodsData>& goods) {
  Result result = ReadOffer(R_AGENT_UPDATE, in, info, goods);
  // The balances follow the last card, so they can be read only after ReadOffer has gone through
  // the whole list.
  if (result.isOK()) Balances::Read(in).Apply();
  return result;
}

}  // namespace Net::GProtocol
