#include "social/missions/achievements/AchievementMessages.h"

#include "net/Request.h"
#include "platform/publisher/VaspManager.h"
#include "social/missions/achievements/AchievementManager.h"
#include "user/Balances.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

AchievementManager& achievementMgr() { return AchievementManager::Inst(); }

}  // namespace

Result OnSend_R_ACHIEVEMENT_INFO() { return Request(PROTOCOL_TYPE::R_ACHIEVEMENT_INFO); }

Result OnRecv_A_ACHIEVEMENT_INFO(PacketRead& in) {
  struct Entry {
    int uid, progress, level;
  };
  Answered(PROTOCOL_TYPE::R_ACHIEVEMENT_INFO);
  auto entries =
      in.ReadList([&] { return Entry{.uid = in.ReadInt32(), .progress = in.ReadInt32(), .level = in.ReadByte()}; });
  for (const Entry& entry : entries) achievementMgr().ApplyAchievementData(entry.uid, entry.progress, entry.level);
  achievementMgr().CheckCompleteCount();
  return Result::OK;
}

Result OnSend_R_ACHIEVEMENT_REWARD(const std::vector<AchievementLevel>& levels) {
  auto first = std::span(levels).first(std::min<size_t>(levels.size(), UINT8_MAX));
  return Request(PROTOCOL_TYPE::R_ACHIEVEMENT_REWARD, Counted<uint8_t>(first, [](PacketWriter& out, auto level) {
                   out.Write(level.nAchieveUID, level.btLevel);
                 }));
}

Result OnRecv_A_ACHIEVEMENT_REWARD(PacketRead& in, std::vector<AchievementLevel>& datalist) {
  constexpr int kFirstSeasonInPro = 3010101;
  if (Result result = Answer(PROTOCOL_TYPE::R_ACHIEVEMENT_REWARD, in); !result.isOK()) return result;
  datalist = in.ReadList([&] { return AchievementLevel{in.ReadInt32(), in.ReadByte()}; });
  // The answer also lists the rewards. They are skipped, because the screen takes them from the table.
  ReadItemUnits(in);
  Balances balances = Balances::Read(in);

  std::erase_if(datalist,
                [](AchievementLevel level) { return !achievementMgr().GetAchievementData(level.nAchieveUID); });
  for (auto [uid, level] : datalist) {
    achievementMgr().ApplyAchievementData(uid, achievementMgr().GetAchievementData(uid)->nProgress, level + 1);
    if (uid == kFirstSeasonInPro && level == 0) VaspManager::SendAnalyticsEvent("First_ProClear");
  }
  achievementMgr().CheckCompleteCount();
  balances.Apply();
  return Result::OK;
}

}  // namespace Net::GProtocol
