// Fuzzes the messages of the servers: whatever comes, and wherever the user is, it has to be handled or dropped with a
// GameError. The variable PLACE names one of the matches in `kMatches`, or a scene and perhaps a sub-scene, as in
// "TeamManageScene.1". If a message follows, as in "SeasonScene:A_SEASON_ONGAME_LOAD", the user gets no other, and the
// match that it sets up begins.

#include <fstream>
#include <list>

#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "cards/equipment/EquipManager.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "cards/staff/StaffManager.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/scene/LegendSubSceneType.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/Registry.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "modes/versus/VersusManager.h"
#include "net/NetworkManager.h"
#include "net/Packet.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "net/g_NetManager.h"
#include "shell/Shell.h"
#include "social/club/ClubManager.h"
#include "social/club/scene/ClubSubScene.h"
#include "standin/club/Clubs.h"
#include "tests/support/CreatedPlayers.h"
#include "tests/support/season/SeasonRoad.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace {

/// The file with all messages since the user has signed in. The fuzzer only keeps the last input, but earlier ones may
/// have led to the fault. This file can be used as an input, too.
constexpr const char* kHistory = "history";
constexpr int kMostMessages = 50'000;

constexpr int kClubSearch = ToInt(ClubSubSceneType::Search);
/// The number for a main menu with the shop open; the main menu has no sub-scenes of its own.
constexpr int kShop = 1;
constexpr int kFriendRoom = 3;

/// A checksum of the user's belongings, which a message with an invalid body may not change.
uint64_t Holdings() {
  uint64_t digest = 0;
  auto add = [&](auto... values) { ((digest = digest * 31 + uint64_t(values)), ...); };
  const UserBase& user = UserBase::Inst();
  add(user.GetMoney(E_GAME_MONEY::eGM_POINT), user.GetMoney(E_GAME_MONEY::eGM_CASH),
      user.GetMoney(E_GAME_MONEY::eGM_MILEAGE), user.trainingPoint.Get(), StaffManager::Inst().staffCount(),
      ClubManager::Inst().clubBase().clubKey);
  for (const auto& held : CardManager::Inst().cards.cards) {
    const PlayerBase& card = *held;
    add(card.uniqueID, card.playerEnchant, card.rank, card.enchantCurExp, card.skillUID, card.isLock);
  }
  for (const auto& piece : EquipManager::Inst().lstEquips) add(piece->uniqueID, piece->playerUniqueID);
  for (const auto& item : ItemManager::Inst().itemList) add(item->nUniqueID, item->nStackCount);
  return digest;
}

/// A user who signs in, and then loses the connection to the servers.
class Client : public SeasonRoad {
 public:
  explicit Client(const std::string& place) {
    peers.now = [] { return DateTime::FromUnixSeconds(0) + TimeSpan::FromSeconds(Time::real); };
    if (auto* match = FindIf(kMatches, [&](const auto& each) { return each.first == place; })) {
      (this->*match->second)();
      PlayUntilPitch();
      ForgetOtherScenes();
    } else {
      std::vector<std::string> parts = Split(place, ':'), names = Split(parts[0], '.');
      scene_ = ParseEnum<SceneType>(names[0]).value();
      if (names.size() > 1) subScene_ = ParseInt(names[1]);
      if (parts.size() > 1) only = ParseEnum<PROTOCOL_TYPE>(parts[1]).value();
      if (scene_ == SceneType::ClubScene && subScene_ != kClubSearch) JoinAClub();
      if (scene_ == SceneType::LegendScene || scene_ == SceneType::MonsterScene) LookAtCrafting();
      if (scene_ == SceneType::TeamManageScene) RaiseCards();
      scene_ == SceneType::SeasonScene ? StartSeason() : Enter();
      UntilAnswered();
    }
    for (StandIn::Server* server : {&peers.game, &peers.club, &peers.live}) server->Stop();
    NetworkManager::Inst().Release();
  }
  ~Client() { Registration::first = registered_; }

  void Receive(MessageId id, std::vector<uint8_t> body) {
    if (g_NetManager::IsAnswer(id)) Packet::Lock(MessageId(id.value - 1));
    g_NetManager& net = *NetworkManager::Inst().g_Network;
    PacketRead in(std::move(body));
    uint64_t before = Holdings();
    try {
      if (ServerOf(id) == SERVER_TYPE::CSERVER) return net.Callback_recv_Cx(PROTOCOL_TYPE_CX(id.value), in);
      if (ServerOf(id) == SERVER_TYPE::ASERVER) return net.Callback_recv_Ax(PROTOCOL_TYPE_AX(id.value), in);
      net.Callback_recv(PROTOCOL_TYPE(id.value), in);
    } catch (const GameError& error) {
      // Other errors may come from an answer to a request that was never sent, and aren't faults.
      std::string_view reason = error.what();
      bool isBadBody = reason.starts_with("end of data") || reason.starts_with("impossible value");
      if (!isBadBody || Holdings() == before) return;
      fprintf(stderr, "%s changed something before its body was read: %s\n", id.name().c_str(), error.what());
      std::abort();
    }
  }

  /// Plays a frame, and returns the user to their place; false if that fails.
  bool EndFrame() {
    Packet::UnlockAll();
    Packet::UnlockAllAX();
    Packet::UnlockAllCX();
    NetworkManager::Inst().ResetSendQ();
    driver.Frames();
    if (scene_ == SceneType::GamePlayScene) return AppScene::sceneType() == scene_ && Match::Instance::gameMgr;
    // Before the match, the lobby shows for some seconds who meets whom.
    if (only && scene_ == SceneType::TurnVersusScene)
      driver.WaitUntil([this] { return AppScene::sceneType() != scene_; }, 6);
    if (only && AppScene::sceneType() == SceneType::GamePlayScene) {
      driver.WaitUntil([] { return !Match::Instance::isLoading(); });
      driver.Wait(1);
    }
    if (AppScene::sceneType() != scene_) Enter();
    return true;
  }

  /// How many messages are read between two frames: many, because a frame takes so long, but fewer in a match, which
  /// needs frames to go on.
  int messagesInFrame() const { return only ? 1 : scene_ == SceneType::GamePlayScene ? 4 : 64; }

  std::optional<MessageId> only;

 private:
  void TestBody() override {}

  void Enter() {
    ChooseWhatToCraft();
    if (scene_ == SceneType::TeamManageScene) BringACard();
    if (scene_ == SceneType::VersusScene)
      VersusManager::Inst().OnStatus(subScene_ == kFriendRoom ? Versus::eStatus::FriendlyWait : Versus::eStatus::None);
    AppScene::ForceLoad(scene_, subScene_);
    driver.Frames(3);
    if (scene_ == SceneType::MainMenuScene && subScene_ == kShop) ShopPopUp::Open(GoodsCategory::Hot, 0);
  }

  /// Makes the user a member of a club, which the login then reports.
  void JoinAClub() {
    Join(peers.users, peers.user, StandIn::kNightOwls);
    SignIn();
    UntilAnswered();
  }

  /// Gives the user players of their own, and opens the crafting lists, which are empty until the server has sent them.
  void LookAtCrafting() {
    FieldCreatedPlayers(peers.user);
    SignIn();
    AppScene::ForceLoad(SceneType::LegendScene, ToInt(LegendSubSceneType::Main));
    UntilScene(SceneType::LegendScene);
    AppScene::ForceLoad(SceneType::MonsterScene);
    UntilScene(SceneType::MonsterScene);
  }
  /// Chooses a card or a badge to make, because the workshops only open with one.
  void ChooseWhatToCraft() {
    LegendManager& legends = LegendManager::Inst();
    auto isShown = [&](const auto& card) { return ToInt(card.cardType) == legends.selectCardType; };
    if (auto* card = FindIf(legends.lstCardInfo, isShown)) legends.selectLegendUID = card->legendUID;
    if (const auto& monsters = MonsterManager::Inst().lstData; !monsters.empty())
      MonsterManager::Inst().SetSelectMonsterInfo(monsters[0].eventType, monsters[0].monsterID);

    constexpr int kGrown = 1, kEmptySlot = 3;
    MyPlayerManager& players = MyPlayerManager::Inst();
    players.DelectMyPlayer();
    if (subScene_ == ToInt(LegendSubSceneType::MyPlayerManufacture)) {
      players.InitMyPlayer();
      players.myplayer->slotNo = kEmptySlot;
    } else if (auto card = CardManager::Inst().FindCardSlot_MyPlayer(kGrown)) {
      players.myplayer = card->Clone();
    }
  }

  /// Raises some cards, so that there is one for every growth tab.
  void RaiseCards() {
    auto card = peers.user.cards.begin();
    card->second.isAwakened = true;
    (++card)->second.SetGrowth(kMaxEnchant, kMaxRank);
    SignIn();
  }
  /// Opens the growth tabs with a card, because they do not open without one.
  void BringACard() {
    using enum TeamManageSubSceneType;
    auto tab = TeamManageSubSceneType(subScene_);
    for (const auto& card : CardManager::Inst().GetPlayers()) {
      if (card->IsAwakening() == (tab == PlayerPotential) && card->isAwakenable() == (tab == PlayerAwakening))
        TeamManage::App::Utility::selPlayer = card;
    }
  }

  void PlayLive() {
    TapMode(GameModeSelectUI::BTN::VersusAction);
    UntilScene(SceneType::VersusScene);
    driver.Tap("buttonEx_InGameStart");
  }
  void WatchSeasonGame() {
    StartSeason();
    StartGame(kWatched);
  }
  void BatInTheDerby() {
    StartSeason();
    while (!season.isPlayHRDerby()) QuickPlay();
    Open("Btn_Start");
    driver.Tap("Btn_Bat");
  }
  void BatForHomeRuns() {
    AppScene::ForceLoad(SceneType::HomerunScene);
    UntilScene(SceneType::HomerunScene);
    Tap("Btn_SelectPlayer");
    driver.Tap("Btn_StartGame");
  }
  void TakeTurn() {
    TapMode(GameModeSelectUI::BTN::TurnVersus);
    UntilScene(SceneType::TurnVersusScene);
    driver.Tap("Btn_NewMatch");
  }
  void AcceptChallenge() {
    constexpr int kFirstPlayedByHand = 2;
    TapMode(GameModeSelectUI::BTN::Challenge);
    UntilScene(SceneType::ChallengeScene);
    Tap("WeeklyChoicePopup(Clone)/Btn_Ok");
    auto cards = MainUI::GetUI(UI::ChallengeScene)->object().GetInChildren<Unit::ScrollViewUI>()->list();
    At(cards, kFirstPlayedByHand)->name = "Challenger";
    Tap("Challenger/Emblem");
    Tap("button_1Btn");
  }
  static constexpr std::pair<std::string_view, void (Client::*)()> kMatches[] = {
      {"LiveMatch", &Client::PlayLive},       {"SeasonMatch", &Client::WatchSeasonGame},
      {"DerbyMatch", &Client::BatInTheDerby}, {"HomerunMatch", &Client::BatForHomeRuns},
      {"TurnMatch", &Client::TakeTurn},       {"ChallengeMatch", &Client::AcceptChallenge}};

  void PlayUntilPitch() {
    using enum Match::StateType;
    UntilScene(SceneType::GamePlayScene);
    auto isPitch = [] {
      Match::GameManager& match = *Match::Instance::gameMgr;
      if (Contains(std::array{MatchInfo, PlayerStatusView, BatterAdmission, AttackLineupInfo}, match.GetGameState()))
        match.gameInterface.OnSkip();
      return Contains(std::array{PitchAndSteal, ThrowStart}, match.GetGameState());
    };
    if (!driver.WaitUntil(isPitch, 600)) throw GameError("the match does not begin");
  }

  /// Removes the other scenes: many messages lead out of a match, and the way back takes long.
  void ForgetOtherScenes() {
    Registration::first = nullptr;
    for (const Registration* entry = registered_; entry; entry = entry->next) {
      if (entry->kind != Registration::Kind::Scene || entry->name == NameOf(scene_))
        kept_.emplace_back(entry->kind, entry->name, entry->className, entry->maker);
    }
  }

  SceneType scene_ = SceneType::GamePlayScene;
  int subScene_ = 0;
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
  // These are never destroyed: when the program ends, objects that they need would already be gone.
  static auto& client = *new std::optional<Client>;
  static std::ofstream history;
  static int messages = 0;
  if (!client) {
    client.emplace(std::getenv("PLACE"));
    history = std::ofstream(kHistory, std::ios::binary);
    messages = 0;
  }

  // Each message consists of its id, its length and its body. A body that is cut short is filled with zeros, which are
  // valid values nearly everywhere.
  PacketRead input({data, data + size});
  while (input.remaining() >= 4) {
    MessageId id(input.ReadUInt16());
    if (!Contains(ids, id)) id = ids[id.value % ids.size()];
    if (client->only) id = *client->only;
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
