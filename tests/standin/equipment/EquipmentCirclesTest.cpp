#include "cards/equipment/EquipListTBL.h"
#include "standin/Peers.h"
#include "tests/support/Caller.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;
using enum PROTOCOL_TYPE;

// A circle means buying something and turning it back into gold. Nobody may make a profit that way. Here, ten cheap
// bats at a time are exchanged for better equipment.
TEST(NoCirclePays, ExchangingEquipmentForBetterWhileAllEventsRun) {
  // What a piece of each grade is worth in gold.
  constexpr std::array kWorth{1500, 3000, 6000, 12000, 24000, 50000};
  constexpr int kCommonBat = 1011, kAtOnce = 10, kRounds = 20;
  LoadTables();
  Peers peers;
  Caller caller(peers.game.port(), [&] { peers.Poll(); });
  peers.user.FieldTeam("Traders", 1, 1);
  peers.game.session().SignIn(peers.user);
  peers.growthEvents.Set("all", 100);

  std::vector<std::pair<int, int>> slots;
  PacketRead list = caller.Ask(R_EQUIP_EXCHANGE_INFO);
  for (int left = list.ReadByte(); left > 0; --left) {
    int kind = list.ReadInt32(), no = list.ReadInt32();
    slots.emplace_back(kind, no);
    list.ReadBytes(2 * 4);
  }
  ASSERT_EQ(slots.size(), 4u) << "the event's, too";
  for (auto [kind, no] : slots) {
    SCOPED_TRACE(Format("slot {0} of kind {1}", no, kind));
    double spent = 0, back = 0;
    for (int round = 0; round < kRounds; ++round) {
      std::vector<int> ids;
      for (int piece = 0; piece < kAtOnce; ++piece) ids.push_back(peers.user.AddPiece(kCommonBat).uniqueID);
      ASSERT_EQ(caller.Ask(R_EQUIP_EXCHANGE_UPDATE, kind, no, Counted<uint8_t>(ids)).ReadByte(), 0);
      spent += kAtOnce * kWorth[0];
      for (;;) {
        PacketRead reward = caller.Ask(R_EQUIP_EXCHANGE_REWARD, kind, no);
        if (reward.ReadByte() != 0) break;
        reward.ReadBytes(3 * 4);
        back += At(kWorth, EquipListTBL::Find(reward.ReadInt32())->grade - 1);
      }
    }
    Circle::ExpectLoss(spent, back);
  }
}
