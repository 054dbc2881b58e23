#include "crafting/monster/MonsterMessages.h"

#include "cards/CardManager.h"
#include "cards/utility/SearchUtility.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MosterMaterialTBL.h"
#include "crafting/widgets/CraftedCard.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

MonsterManager& monsters() { return MonsterManager::Inst(); }

void Register(MonsterMaterialInfo& card, int slot, int packed) {
  if (packed != 0 && HasIndex(card.lstPlayer, slot)) card.lstPlayer[slot].Register(packed);
}

}  // namespace

Result OnSend_R_MONSTER_INFO() { return Request(R_MONSTER_INFO); }

Result OnRecv_A_MONSTER_INFO(PacketRead& in) {
  struct Entry {
    int monsterID, eventType;
    bool isReward;
    std::array<int, MosterMaterialTBL::PLAYER_MAX> slots;
  };
  if (Result result = Answer(R_MONSTER_INFO, in); !result.isOK()) return result;
  int eventNumber = in.ReadInt32(), seconds = in.ReadInt32();
  auto entries = in.ReadList([&] {
    return Entry{.monsterID = in.ReadInt32(),
                 .eventType = in.ReadInt32(),
                 .isReward = in.ReadByte() != 0,
                 .slots = ReadArray<int, MosterMaterialTBL::PLAYER_MAX>(in)};
  });

  monsters().SetEventInfo({eventNumber, seconds});
  monsters().InitMonsterCardInfo(eventNumber);
  for (const Entry& entry : entries) {
    MonsterMaterialInfo* card = monsters().Find(entry.eventType, entry.monsterID);
    if (!card) continue;
    card->isReward = entry.isReward;
    for (int slot = 0; slot < Count(entry.slots); ++slot) Register(*card, slot, entry.slots[slot]);
  }
  return Result::OK;
}

Result OnSend_R_MONSTER_UPDATE_MATERIAL(int eventType, int monsterID, const PlayerMaterial& material) {
  return Request(R_MONSTER_UPDATE_MATERIAL, eventType, monsterID, material.slotIndex, material.playerUID);
}

Result OnRecv_A_MONSTER_UPDATE_MATERIAL(PacketRead& in) {
  if (Result result = Answer(R_MONSTER_UPDATE_MATERIAL, in); !result.isOK()) return result;
  int eventType, monsterID, packed, playerUID;
  uint8_t slot;
  in.Into(eventType, monsterID, slot, packed, playerUID);

  Ptr<PlayerBase> card = CardManager::Inst().FindCard(playerUID);
  if (!card) return Result::OK;
  Manage::Utility::RemovePlayerCard(card);
  if (MonsterMaterialInfo* monster = monsters().Find(eventType, monsterID)) Register(*monster, slot, packed);
  monsters().SetSelectMonsterInfo(eventType, monsterID);
  return Result::OK;
}

Result OnSend_R_MONSTER_MANUFACTURE(int eventType, int monsterID) {
  return Request(R_MONSTER_MANUFACTURE, eventType, monsterID);
}

Result OnRecv_A_MONSTER_MANUFACTURE(PacketRead& in, Ptr<PlayerBase>& player) {
  constexpr uint8_t kCash = 1;
  if (Result result = Answer(R_MONSTER_MANUFACTURE, in); !result.isOK()) return result;
  int unused, monsterID, money;
  uint8_t moneyKind;
  in.Into(unused, monsterID, moneyKind, money);
  CraftedCard crafted{.playerID = in.ReadInt32(), .enchant = in.ReadByte(), .rank = in.ReadByte()};
  crafted.playStyle = in.ReadEnum<PlayStyle>();
  crafted.price = in.ReadInt64();

  if (moneyKind == kCash) ApplyBalance(E_GAME_MONEY::eGM_CASH, money);
  // The answer doesn't name the event, but only one runs at a time.
  if (MonsterMaterialInfo* monster = monsters().Find(monsters().monsterEventInfo.eventNumber, monsterID))
    monster->isReward = true;
  player = crafted.Build();
  return Result::OK;
}

}  // namespace Net::GProtocol
