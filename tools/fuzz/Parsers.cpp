// Any run of messages from the game server or the club server is handled, or dropped with a GameError.

#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "economy/equipment/EquipManager.h"
#include "economy/items/ItemManager.h"
#include "economy/shop/GoodsManager.h"
#include "engine/Driver.h"
#include "engine/services/Files.h"
#include "engine/services/Preferences.h"
#include "menu/home/MainMenuSceneProtocol.h"
#include "shell/AppData.h"
#include "shell/Shell.h"
#include "shell/global/DataGlobalProtocol.h"
#include "shell/login/AccountMessages.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "team/roster/RosterManager.h"
#include "team/staff/StaffManager.h"
#include "tests/support/Cards.h"
#include "tests/support/Wire.h"
#include "ui/screens/MainUI.h"

namespace {

using enum PROTOCOL_TYPE;
using namespace Net::GProtocol;

// The main menu's protocol leads to every routed handler; the parsers that other scenes call are named here.
void Handle(MessageId id, PacketRead& in) {
  DataGlobalProtocol& global = DataGlobalProtocol::Inst();
  bool flag = false;
  CardList cards;
  std::vector<int> ids;
  if (id == A_TEAMCARD_RELEASE)
    global.OnRecv_A_TEAMCARD_RELEASE(in, cards);
  else if (id == A_TEAMSTAFF_RELEASE)
    global.OnRecv_A_TEAMSTAFF_RELEASE(in);
  else if (id == A_TEAMCARD_LOCK)
    OnRecv_A_TEAMCARD_LOCK(in, flag, cards);
  else if (id == A_TEAMSTAFF_LOCK)
    OnRecv_A_TEAMSTAFF_LOCK(in, flag, ids);
  else if (id == A_GAMEACCOUNT_CHECK)
    OnRecv_A_GAMEACCOUNT_CHECK(in, flag);
  else if (id == A_GAMEACCOUNT_LOGIN)
    OnRecv_A_GAMEACCOUNT_LOGIN(in);
  else if (id == A_TEAMNAME_CHECK)
    OnRecv_A_TEAMNAME_CHECK(in);
  else if (id == A_TEAM_CREATE)
    OnRecv_A_TEAM_CREATE(in);
  else if (id == A_USER_DELETE_PREPARE)
    OnRecv_A_USER_DELETE_PREPARE(in);
  else if (id == A_USER_DELETE)
    OnRecv_A_USER_DELETE(in);
  // Its handler would look up whatever host the input names.
  else if (id == A_CLUB_CONNECT)
    OnRecv_A_CLUB_CONNECT(in);
  else if (id.value > ToInt(PROTOCOL_TYPE_CX::PROTOCOL_BEGIN))
    global.OnRecvMessageCx(PROTOCOL_TYPE_CX(id.value), in);
  else
    MainMenuSceneProtocol().OnRecvMessage(PROTOCOL_TYPE(id.value), in);
}

// Those whose parser finds an empty body too short.
std::vector<MessageId> ParsedIDs() {
  std::vector<MessageId> ids;
  for (int value = 7000; value < ToInt(PROTOCOL_TYPE_CX::PROTOCOL_END); ++value) {
    PacketRead empty;
    try {
      Handle(MessageId(value), empty);
    } catch (const GameError&) {
      ids.emplace_back(value);
    }
  }
  return ids;
}

}  // namespace

extern "C" int LLVMFuzzerInitialize(int*, char***) {
  Shell::Join();
  return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  static TemporaryFolder folder;
  static const std::vector<MessageId> ids = [] {
    Files::SetDataFolder(folder.path());
    Preferences::UseMemory();
    Log::SetLevel(Log::Level::Error);
    if (!AppData::Initialize() || !MainUI::Initialize()) std::abort();
    return ParsedIDs();
  }();

  Wire wire;
  RosterManager::Inst().Initialize();
  RosterManager::Inst().BuildRoster(1);
  TestCards::FillCardManager(3);
  StaffManager::Inst().Initialize();
  StaffManager::Inst().BuildCard(1, 1);
  ClubManager::Inst().Initialize();
  EquipManager::Inst().Initialize();
  GoodsManager::Inst().Initialize();
  ItemManager::Inst().Initialize();

  // Each message is its id, its length and its body.
  PacketRead input({data, data + size});
  while (input.remaining() >= 4) {
    MessageId id(input.ReadUInt16());
    if (!Contains(ids, id)) id = ids[id.value % ids.size()];
    int length = input.ReadUInt16();
    std::vector<uint8_t> body = input.ReadBytes(std::min(length % 1024, input.remaining()));
    // Zeros are good values nearly everywhere, so with them a short input gets through a long message.
    if (length >= 1024) body.resize(2048);
    PacketRead in(std::move(body));
    try {
      Handle(id, in);
    } catch (const GameError&) {
    }
  }
  // Frees what the boxes have destroyed, and changes the scene.
  Driver().Frames();
  return 0;
}
