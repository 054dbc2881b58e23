#include "standin/Answer.h"
#include "standin/equipment/Uniforms.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

struct Wish {
  static std::vector<Wish> ReadAll(PacketRead& in) {
    return in.ReadList([&] { return Wish{.uniqueID = in.ReadInt32(), .rosterNo = in.ReadByte()}; });
  }
  bool IsFor(const User& user) const {
    const ItemTBLData* item = user.items.contains(uniqueID) ? ItemTBL::Find(user.items.at(uniqueID).itemID) : nullptr;
    return item && item->effectCategory() == ITEM_EFFECT_CATEGORY::Uniform && rosterNo >= 1 &&
           rosterNo <= user.rosterCount;
  }

  int uniqueID;
  uint8_t rosterNo;
};

bool Wears(const User& user, const Wish& wish) {
  const auto& running = user.Of<Uniforms>().running;
  auto uniform = running.find(wish.uniqueID);
  return uniform != running.end() && Bit32Flag(uniform->second.rosters).IsActive(wish.rosterNo);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_EQUIP_UNIFORM) {
  User& user = session.user();
  Uniforms::RemoveLapsed(user);
  std::vector<Wish> wishes = Wish::ReadAll(in);
  if (!std::ranges::all_of(wishes, [&](const Wish& wish) { return wish.IsFor(user); })) return session.Reply(kRefused);
  for (const Wish& wish : wishes) Uniforms::PutOn(user, wish.uniqueID, wish.rosterNo);
  const auto& running = user.Of<Uniforms>().running;
  session.Reply(kOK, Counted<uint8_t>(wishes, [&](PacketWriter& out, const Wish& wish) {
                  out.Write(wish.uniqueID, running.at(wish.uniqueID).secondsLeft(), wish.rosterNo);
                }));
}

ANSWER(PROTOCOL_TYPE::R_UNEQUIP_UNIFORM) {
  User& user = session.user();
  std::vector<Wish> wishes = Wish::ReadAll(in);
  if (!std::ranges::all_of(wishes, [&](const Wish& wish) { return Wears(user, wish); })) return session.Reply(kRefused);
  for (const Wish& wish : wishes) Uniforms::TakeOff(user, wish.rosterNo);
  session.Reply(kOK, Counted<uint8_t>(
                         wishes, [](PacketWriter& out, const Wish& wish) { out.Write(wish.uniqueID, wish.rosterNo); }));
}
