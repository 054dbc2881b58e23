#include "app/frame/AccountManagers.h"

namespace AccountManagers {
namespace {

// When all managers are initialised or destroyed, these come first, in this order; the others follow.
constexpr std::string_view kInitialized[] = {
    "CardManager",           "StaffManager",       "RosterManager",       "UserBase",
    "SeasonManager",         "VersusManager",      "TurnVersusManager",   "HomerunManager",
    "BannerManager",         "ClubManager",        "MissionDailyManager", "AchievementManager",
    "TrophyRoomManager",     "LegendManager",      "GoodsManager",        "RouletteManager",
    "MissionPackageManager", "NoticeMarkManager",  "DynamicEventManager", "AuctionManager",
    "ScoutManager",          "PlayerPieceManager", "EquipManager",        "TeamPowerManager",
    "ChallengeManager",      "AdManager",          "ConditionalManager"};
constexpr std::string_view kDestroyed[] = {
    "CardManager",           "StaffManager",      "RosterManager",       "SeasonManager",      "VersusManager",
    "TurnVersusManager",     "NoticeMarkManager", "DynamicEventManager", "GoodsManager",       "RouletteManager",
    "MissionPackageManager", "AuctionManager",    "ScoutManager",        "PlayerPieceManager", "EquipManager",
    "TrophyRoomManager",     "TeamPowerManager",  "MyPlayerManager"};

auto& Offered() {
  static Map<std::string_view, Manager> offered;
  return offered;
}

void ForEach(std::span<const std::string_view> order, void (*Manager::*step)()) {
  for (std::string_view name : order) {
    if (const Manager* manager = Offered().Find(name)) (manager->*step)();
  }
  for (const auto& [name, manager] : Offered()) {
    if (!Contains(order, name)) (manager.*step)();
  }
}

}  // namespace

bool Offer(std::string_view name, Manager manager) {
  Offered().Add(name, manager);
  return true;
}

void Initialize() { ForEach(kInitialized, &Manager::initialize); }
void Destroy() { ForEach(kDestroyed, &Manager::destroy); }

}  // namespace AccountManagers
