#include "team/recruit/pieces/PieceMessages.h"
#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"
#include "user/items/ItemManager.h"

namespace {

namespace GProtocol = Net::GProtocol;

class PieceMessages : public testing::Test {
 protected:
  PieceMessages() {
    LoadTables();
    ItemManager::Inst().Initialize();
    PlayerPieceManager::Inst().Initialize();
  }
  ~PieceMessages() override {
    ItemManager::Inst().Initialize();
    PlayerPieceManager::Inst().Initialize();
  }

  Wire wire;
};

TEST_F(PieceMessages, PiecesAreSentWithTheirStacks) {
  ItemManager::Inst().AddItem(77, 282, 9, false, 0, 0);
  GProtocol::OnSend_R_TEAMCARD_DISMANTLE_INSERT(5, {0, 5, 0, 2});
  EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_TEAMCARD_DISMANTLE_INSERT),
            BodyBytes(5, uint8_t{2}, 77, 1, 5, /*no such stack*/ 0, 3, 2));
}

TEST_F(PieceMessages, PiecesAlreadyGivenAreCountedByTradeAndGrade) {
  PacketRead in = Body(int16_t{3}, 4, 0, 6, 4, 2, 1, 9, 3, 8, /*event*/ 1, /*seconds*/ 60);
  GProtocol::OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_INFO(in);
  PlayerPieceManager& pieces = PlayerPieceManager::Inst();
  EXPECT_EQ(pieces.GetPieceData(4), (PieceCounts{6, 0, 1}));
  EXPECT_EQ(pieces.GetPieceData(9), (PieceCounts{0, 0, 0, 8}));
  EXPECT_FALSE(pieces.possessPieceData.expireTime.isExpire());

  PacketRead bad = Body(int16_t{2}, 4, 0, 7, 4, /*no grade*/ 4, 1, 1, 60);
  EXPECT_THROW(GProtocol::OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_INFO(bad), GameError);
  EXPECT_EQ(pieces.GetPieceData(4), (PieceCounts{6, 0, 1}));
}

TEST(DismantleTable, ACardCanBeTakenApartIfItsOverallGivesPiecesOfAnyGrade) {
  constexpr std::string_view kRest = ",0,0,0,0,0,0,0";
  std::string row = "3,-1,0,0";
  for (std::string_view grade : {"281,80,89,1,4,0,0,7,0,0,9,0", "282,90,99,2,3,0,0,3,0,0,3,0"})
    row += "," + std::string(grade);
  for (int item : {283, 284}) row += Format(",{0},0,0,0,0{1}", item, kRest);
  TableText table(ManageDismantleTBL::Inst(), row);
  const ManageDismantleData* data = ManageDismantleTBL::GetDismantleData(3, 0, 0, false, 95);
  ASSERT_TRUE(data);
  EXPECT_EQ(data->dismantlePD[0].maxPayment, 9);
  EXPECT_EQ(data->dismantlePD[1].maxPayment, 3);
  EXPECT_FALSE(ManageDismantleTBL::GetDismantleData(3, 0, 0, false, 100));
  EXPECT_FALSE(ManageDismantleTBL::GetDismantleData(3, 1, 0, false, 95));
  EXPECT_FALSE(ManageDismantleTBL::GetDismantleData(3, 0, 0, true, 95));
}

}  // namespace
