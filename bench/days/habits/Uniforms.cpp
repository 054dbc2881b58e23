#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/Roster.h"
#include "standin/shop/Catalogue.h"
#include "team/equipment/uniforms/UniformMessages.h"
#include "user/items/ItemManager.h"

using namespace Net::GProtocol;

/// Buys the plain uniform for a week, which keeps the players in form, if it costs only a small part of the fan's gold.
static const Habit kUniform(Habit::Grow, [](Fan& fan) {
  constexpr int kPlain = 301, kSmallChange = 5;
  const ItemManager& items = ItemManager::Inst();
  bool isWorn = items.GetUniformItemByRosterNo(Roster::defRosterNo) != nullptr;
  if (isWorn || fan.peers.user.gold < kSmallChange * Fan::ShelfOf(kPlain).price) return;
  fan.Buy(Fan::ShelfOf(kPlain).id);
  Bit32Flag rosters;
  rosters.Active(Roster::defRosterNo);
  Fan::Must(OnSend_R_EQUIP_UNIFORM(rosters, Manage::App::Uniform::GatherUniformItems().front()->nUniqueID));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_EQUIP_UNIFORM);
  Fan::Must(OnRecv_A_EQUIP_UNIFORM(in));
  fan.Used("uniform");
});
