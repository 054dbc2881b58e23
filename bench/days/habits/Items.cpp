#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "economy/items/ItemMessages.h"
#include "economy/items/ItemResults.h"
#include "economy/items/roulette/RouletteMessages.h"
#include "economy/packs/capsule/CapsuleMessages.h"
#include "social/mail/inventory/ItemUse.h"
#include "user/items/ItemManager.h"

using namespace Net::GProtocol;

namespace {

/// Opens every pack, until there is no room for more cards.
void OpenPacks(Fan& fan) {
  for (const auto& item : std::vector(ItemManager::Inst().itemList)) {
    const ItemUse& use = ItemUse::Of(ITEM_EFFECT_CATEGORY(item->nItemEffCategory));
    while (use.way == ItemUse::Way::Open && item->nStackCount > 0) {
      Fan::Must(OnSend_R_ITEM_USE(item->nUniqueID, std::min(item->nStackCount, use.mostAtOnce)));
      PacketRead in = fan.Await(PROTOCOL_TYPE::A_ITEM_USE);
      Net::ItemUseInfo used;
      OnRecv_A_ITEM_USE(in, used);
      if (!used.isValid()) break;
      fan.Settle();
    }
  }
}

void SpinForFree(Fan& fan) {
  Fan::Must(OnSend_R_ROULETTE_INFO());
  PacketRead prizes = fan.Await(PROTOCOL_TYPE::A_ROULETTE_INFO);
  Fan::Must(OnRecv_A_ROULETTE_INFO(prizes));
  while (RouletteManager::Inst().HasFreeSpin(Roulette::eType::GOLD)) {
    Fan::Must(OnSend_R_ROULETTE_RECV(Roulette::eType::GOLD, 0));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_ROULETTE_RECV);
    Net::RouletteResultInfo won;
    Fan::Must(OnRecv_A_ROULETTE_RECV(in, won));
  }
}

/// Draws capsules only with the coins that the fan has got for free.
void DrawCapsules(Fan& fan) {
  Fan::Must(OnSend_R_CAPSULEGACHA_INFO());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CAPSULEGACHA_INFO);
  Fan::Must(OnRecv_A_CAPSULEGACHA_INFO(in));
  const Capsule::CapsuleManager& machine = Capsule::CapsuleManager::Inst();
  while (machine.remainCoin >= machine.CostCoin() && machine.remainTotalQts() > 0) {
    Fan::Must(OnSend_R_CAPSULEGACHA_TRIGGER(/*isCash*/ false, machine.CostCoin(), 0));
    PacketRead drawn = fan.Await(PROTOCOL_TYPE::A_CAPSULEGACHA_TRIGGER);
    Capsule::CapsuleTriggerResult prize;
    Fan::Must(OnRecv_A_CAPSULEGACHA_TRIGGER(drawn, prize));
    fan.Settle();
  }
}

const Habit kCapsules(Habit::Open, &DrawCapsules);
const Habit kPacks(Habit::Open, &OpenPacks);
const Habit kFreeSpin(Habit::Claim, &SpinForFree);

}  // namespace
