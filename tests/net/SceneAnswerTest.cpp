#include "net/GlobalProtocol.h"
#include "net/IProtocol.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"

namespace {

using testing::ElementsAre;

struct Room : Tracked {
  std::vector<std::string> heard;
};
struct OtherRoom : Tracked {};

int balance;

// The game registers no handlers for these messages, so the test can register its own.
SCENE_ANSWER(Room, A_USER_CONNECT) {
  balance = in.ReadInt32();
  scene->heard.push_back("paid");
}
SCENE_ANSWER(Room, PROTOCOL_TYPE_CX::R_CLUB_CHAT) { scene->heard.push_back(in.ReadString()); }
ANSWER_ANYWHERE(R_MAIL_LIST) { balance = in.ReadInt32(); }

class SceneAnswers : public GameTest {
 protected:
  SceneAnswers() { balance = 0; }

  Log::Capture log;
  Wire wire;
};

TEST_F(SceneAnswers, AMessageFindsTheSceneThatAsked) {
  Room room;
  SceneProtocol<Room> protocol;
  protocol.Initialize(room);
  wire.net.CallBackRecvCx(&GlobalProtocol::OnRecvMessageCX);
  EXPECT_TRUE(wire.Receive(PROTOCOL_TYPE::A_USER_CONNECT, 5));
  EXPECT_TRUE(wire.Receive(PROTOCOL_TYPE_CX::R_CLUB_CHAT, "hello"));
  EXPECT_THAT(room.heard, ElementsAre("paid", "hello"));
  EXPECT_TRUE(wire.Receive(PROTOCOL_TYPE::R_MAIL_LIST, 7));
  EXPECT_EQ(balance, 7);
}

TEST_F(SceneAnswers, AnAnswerToASceneThatWasLeftStillCounts) {
  OtherRoom next;
  SceneProtocol<OtherRoom> protocol;
  protocol.Initialize(next);
  EXPECT_TRUE(wire.Receive(PROTOCOL_TYPE::A_USER_CONNECT, 5));
  EXPECT_EQ(balance, 5);
  EXPECT_FALSE(Packet::IsLock(PROTOCOL_TYPE::R_USER_CONNECT));
  EXPECT_TRUE(wire.actions.exceptions.empty());
  EXPECT_FALSE(wire.Receive(PROTOCOL_TYPE::A_USER_CONNECT)) << "a body that is cut short is a fault there too";
}

TEST_F(SceneAnswers, AnAnswerThatNobodyTakesFreesItsRequest) {
  wire.net.CallBackRecv(IProtocol::betweenScenes);
  EXPECT_TRUE(wire.Receive(PROTOCOL_TYPE::A_CLUB_BUFF_ADDSLOT));
  EXPECT_FALSE(Packet::IsLock(PROTOCOL_TYPE::R_CLUB_BUFF_ADDSLOT));
}

}  // namespace
