// Whatever the servers send to a user who is in some scene is handled, or dropped with a GameError. PLACE names the
// scene and perhaps a sub-scene: "TeamManageScene.1".

#include <fstream>
#include <list>

#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "economy/items/ItemManager.h"
#include "engine/scene/Registry.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "net/NetworkManager.h"
#include "net/Packet.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "net/g_NetManager.h"
#include "shell/Shell.h"
#include "team/staff/StaffManager.h"
#include "tests/support/season/SeasonRoad.h"
#include "user/UserBase.h"

namespace {

/// The fuzzer keeps only the last input, but what came before may have led to the fault. All messages since the user
/// has signed in are here, which is an input too.
constexpr const char* kHistory = "history";
constexpr int kMostMessages = 50'000;

/// What a message with a bad body must not have changed.
struct Holdings {
  bool operator==(const Holdings&) const = default;

  int64_t gold = UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT),
          cash = UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH);
  int cards = CardManager::Inst().cardCount(), staff = StaffManager::Inst().staffCount(),
      items = Count(ItemManager::Inst().itemList);
};

/// A signed-in user, who then loses his servers.
class Client : public SeasonRoad {
 public:
  explicit Client(const std::vector<std::string>& place)
      : scene_(ParseEnum<SceneType>(place[0]).value()), subScene_(place.size() > 1 ? ParseInt(place[1]) : 0) {
    if (scene_ == SceneType::GamePlayScene) {
      PlayLive();
    } else if (scene_ == SceneType::SeasonScene) {
      StartSeason();
    } else {
      Enter();
      UntilAnswered();
    }
    for (StandIn::Server* server : {&peers.game, &peers.club, &peers.live}) server->Stop();
    NetworkManager::Inst().Release();
  }
  ~Client() { Registration::first = registered_; }

  void Receive(MessageId id, std::vector<uint8_t> body) {
    if (id.name().starts_with("A_")) Packet::Lock(MessageId(id.value - 1));
    g_NetManager& net = *NetworkManager::Inst().g_Network;
    PacketRead in(std::move(body));
    Holdings before;
    try {
      if (ServerOf(id) == SERVER_TYPE::CSERVER) return net.Callback_recv_Cx(PROTOCOL_TYPE_CX(id.value), in);
      if (ServerOf(id) == SERVER_TYPE::ASERVER) return net.Callback_recv_Ax(PROTOCOL_TYPE_AX(id.value), in);
      net.Callback_recv(PROTOCOL_TYPE(id.value), in);
    } catch (const GameError& error) {
      // Anything else may come from an answer to what was never asked.
      std::string_view reason = error.what();
      bool isBadBody = reason.starts_with("end of data") || reason.starts_with("impossible value");
      if (!isBadBody || Holdings() == before) return;
      fprintf(stderr, "%s changed something before its body was read: %s\n", id.name().c_str(), error.what());
      std::abort();
    }
  }

  /// False when he cannot come back to his place.
  bool EndFrame() {
    Packet::UnlockAll();
    Packet::UnlockAllAX();
    Packet::UnlockAllCX();
    NetworkManager::Inst().ResetSendQ();
    driver.Frames();
    if (scene_ == SceneType::GamePlayScene) return AppScene::sceneType() == scene_ && Match::Instance::gameMgr;
    if (AppScene::sceneType() != scene_) Enter();
    return true;
  }

  /// A frame costs more than many messages, but a match has to go on.
  int messagesInFrame() const { return scene_ == SceneType::GamePlayScene ? 4 : 64; }

 private:
  void TestBody() override {}

  void Enter() {
    AppScene::Load(scene_, subScene_, true);
    driver.Frames(3);
  }

  void PlayLive() {
    peers.now = [] { return DateTime::FromUnixSeconds(0) + TimeSpan::FromSeconds(Time::real); };
    driver.Tap("Btn_PlayMode");
    UntilScene(SceneType::GameModeScene);
    driver.Tap("uiGameModeItemList.3");
    UntilScene(SceneType::VersusScene);
    driver.Tap("buttonEx_InGameStart");
    UntilScene(SceneType::GamePlayScene);
    driver.WaitUntil([] { return Match::Instance::gameMgr->GetGameState() == Match::StateType::PitchAndSteal; }, 600);
    ForgetOtherScenes();
  }

  /// Many messages lead out of a match, and the way back takes long.
  void ForgetOtherScenes() {
    Registration::first = nullptr;
    for (const Registration* entry = registered_; entry; entry = entry->next) {
      if (entry->kind != Registration::Kind::Scene || entry->name == NameOf(scene_))
        kept_.emplace_back(entry->kind, entry->name, entry->className, entry->maker);
    }
  }

  SceneType scene_;
  int subScene_;
  const Registration* const registered_ = Registration::first;
  std::list<Registration> kept_;
};

std::vector<MessageId> FromServers() {
  std::vector<MessageId> ids;
  for (int value = ToInt(PROTOCOL_TYPE::PROTOCOL_BEGIN); value < 0xFFFF; ++value) {
    MessageId id(value);
    if (id.isKnown() && (id.name().starts_with("A_") || id.name().starts_with("E_"))) ids.push_back(id);
  }
  return ids;
}

}  // namespace

extern "C" int LLVMFuzzerInitialize(int*, char***) {
  Shell::Join();
  Log::SetLevel(static_cast<Log::Level>(ToInt(Log::Level::Error) + 1));
  return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  static const std::vector<MessageId> ids = FromServers();
  // Never destroyed at the exit, when others that it needs are gone.
  static auto& client = *new std::optional<Client>;
  static std::ofstream history;
  static int messages = 0;
  if (!client) {
    client.emplace(Split(std::getenv("PLACE"), '.'));
    history = std::ofstream(kHistory, std::ios::binary);
    messages = 0;
  }

  // Each message is its id, its length and its body; a body that is cut short ends in zeros, which are good values
  // nearly everywhere.
  PacketRead input({data, data + size});
  while (input.remaining() >= 4) {
    MessageId id(input.ReadUInt16());
    if (!Contains(ids, id)) id = ids[id.value % ids.size()];
    uint16_t length = input.ReadUInt16();
    std::vector<uint8_t> body = input.ReadBytes(std::min<int>(length, input.remaining()));
    body.resize(length);

    PacketWriter message;
    message.Write(id.value, length).WriteBytes(body);
    history.write(reinterpret_cast<const char*>(message.body().data()), message.body().size()).flush();
    client->Receive(id, std::move(body));
    if (++messages % client->messagesInFrame() == 0 && !client->EndFrame()) messages = kMostMessages;
  }
  if (messages >= kMostMessages) client.reset();
  return 0;
}
