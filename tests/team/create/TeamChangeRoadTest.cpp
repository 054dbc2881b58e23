#include "net/NetworkManager.h"
#include "team/roster/RosterMessages.h"
#include "tests/support/Road.h"
#include "user/UserBase.h"

using TeamChangeRoad = Road;

constexpr int kTeamChangeItem = 206;

TEST_F(TeamChangeRoad, OneItemPaysForOneChangeToAnotherClub) {
  SignIn();
  int item = FindIf(peers.user.items, [](auto& one) { return one.second.itemID == kTeamChangeItem; })->first;
  NetworkManager::Inst().CallBackRecv([](PROTOCOL_TYPE id, PacketRead& in) {
    int oldTeam;
    if (id == PROTOCOL_TYPE::A_TEAM_CHANGE) Net::GProtocol::OnRecv_A_TEAM_CHANGE(in, oldTeam);
  });
  int first = peers.user.teamNo;
  for (auto [asked, then] : {std::pair{first, first}, {97, first}, {7, 7}, {8, 7}}) {
    Net::GProtocol::OnSend_R_TEAM_CHANGE(asked, item);
    UntilAnswered();
    EXPECT_EQ(UserBase::Inst().TeamNo(), then);
    EXPECT_EQ(peers.user.teamNo, then);
  }
}
