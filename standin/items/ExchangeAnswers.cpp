#include "economy/items/exchange/ItemExchangeMessages.h"
#include "standin/Answer.h"
#include "standin/account/Gifts.h"
#include "standin/items/Exchanges.h"
#include "standin/modes/Week.h"

using namespace StandIn;

namespace {

/// Finds a stack, among those that the request names, that holds at least `count` of the item.
Item* StackFor(User& user, const std::vector<int>& stacks, int itemID, int64_t count) {
  for (int id : stacks) {
    auto stack = user.items.find(id);
    if (stack != user.items.end() && stack->second.itemID == itemID && stack->second.count >= count)
      return &stack->second;
  }
  return nullptr;
}

struct Material {
  int itemID, count, stackID;
};
using Materials = std::vector<Material>;

/// What `count` exchanges take, or nothing when one of the materials is short.
std::optional<Materials> FindMaterials(User& user, const std::vector<int>& stacks, const ItemExchangeTBLData& offer,
                                       int count) {
  Materials materials;
  for (int slot = 0; slot < Count(offer.nMaterialItemUID); ++slot) {
    int itemID = offer.nMaterialItemUID[slot];
    int64_t needed = int64_t{offer.nMaterialItemValue[slot]} * count;
    if (itemID == 0) continue;
    const Item* stack = StackFor(user, stacks, itemID, needed);
    if (!stack) return std::nullopt;
    materials.push_back({itemID, int(needed), stack->uniqueID});
  }
  return materials;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_ITEM_EXCHANGE_INFO) {
  Exchanges& exchanges = session.user().Of<Exchanges>();
  exchanges.Renew();
  const ItemExchangeTBLData& weekly = Exchanges::weekly;
  int made = exchanges.made[weekly.nUID];
  auto materials = [&](PacketWriter& out) {
    for (int slot = 0; slot < Count(weekly.nMaterialItemUID); ++slot)
      out.Write(weekly.nMaterialItemUID[slot], weekly.nMaterialItemValue[slot]);
  };
  auto standing = exchanges.made;
  standing.erase(weekly.nUID);
  session.Reply(Counted<uint8_t>(standing, [](PacketWriter& out,
                                              const auto& offer) { out.Write(offer.first, int16_t(offer.second)); }),
                /*of events*/ uint8_t{1}, weekly.nUID, SecondsLeftInWeek(), weekly.nExchangeItemUID,
                int16_t(weekly.nExchangeMaxCount), weekly.nPrice, int16_t(made), materials);
}

ANSWER(PROTOCOL_TYPE::R_ITEM_EXCHANGE) {
  using enum Net::GProtocol::ItemExchangeRefusal;
  User& user = session.user();
  Exchanges& exchanges = user.Of<Exchanges>();
  exchanges.Renew();
  bool isEvent = in.ReadByte() != 0;
  int offerID = in.ReadInt32(), count = in.ReadInt16();
  auto stacks = in.ReadIDs();

  bool isWeekly = isEvent && offerID == Exchanges::weekly.nUID;
  const ItemExchangeTBLData* offer = isWeekly ? &Exchanges::weekly : isEvent ? nullptr : ItemExchangeTBL::Find(offerID);
  if (!offer || count < 1) return session.Reply(LimitReached);
  int most = offer->nExchangeMaxCount;
  if (most != 0 && exchanges.made[offerID] + count > most) return session.Reply(LimitReached);
  if (user.gold < int64_t{offer->nPrice} * count) return session.Reply(TooLittleGold);
  std::optional<Materials> materials = FindMaterials(user, stacks, *offer, count);
  if (!materials) return session.Reply(TooFewMaterials);

  user.gold -= int64_t{offer->nPrice} * count;
  exchanges.made[offerID] += count;
  for (const Material& material : *materials) {
    int& left = user.items.at(material.stackID).count;
    if ((left -= material.count) == 0) user.items.erase(material.stackID);
  }
  user.Give(offer->nExchangeItemUID, count);
  // The gifts go first, because the client redraws its list when the answer comes.
  SendGifts(session);
  session.Reply(kOK, offerID, int16_t(count), offer->nExchangeItemUID, user.gold,
                Counted<uint8_t>(*materials, [](PacketWriter& out, const Material& material) {
                  out.Write(material.itemID, material.count, material.stackID);
                }));
}
