#include "standin/missions/Packages.h"

#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/tables/ShopDirectDefineTBL.h"
#include "economy/shop/tables/ShopDirectListTBL.h"
#include "standin/Answer.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"

USER_KEEPS(MissionPackages)

namespace StandIn {
namespace {

/// How often the user has done what the package asks for, since they bought it. All its steps ask for the same deed,
/// such as wins, and each step for more of it than the one before.
int CountOf(const User& user, int packageUID, const MissionPackages::Owned& package) {
  const ShopDirectListData* first = ShopDirectListTBL::GetMissionListData(packageUID, 1);
  return first ? user.Of<Deeds>().Since(package.start, Deed(first->missionType)) : 0;
}

/// Mails the reward of the package's next step; false if the user has not reached that step.
bool PayNextStep(User& user, int packageUID, MissionPackages::Owned& package) {
  const ShopDirectListData* row = ShopDirectListTBL::GetMissionListData(packageUID, uint8_t(package.received + 1));
  if (!row || CountOf(user, packageUID, package) < row->missionAddClearCondition) return false;
  ++package.received;
  // The answer to a claim reports no balance, so money comes by mail, too.
  SendMail(user, ItemUnit{row->missionRewardItemID, row->missionRewardItemCount}, MailKind::Mission);
  return true;
}

}  // namespace

void SettlePackages(User& user) {
  std::erase_if(user.Of<MissionPackages>().owned, [&](const auto& entry) {
    auto [uid, package] = entry;
    if (package.endsAt > DateTime::UtcNow()) return false;
    while (PayNextStep(user, uid, package)) continue;
    return true;
  });
}

MissionPackages::Owned* FindPackage(User& user, int packageUID) {
  SettlePackages(user);
  auto& owned = user.Of<MissionPackages>().owned;
  auto found = owned.find(packageUID);
  return found == owned.end() ? nullptr : &found->second;
}

void BuyPackage(User& user, int packageUID) {
  const ShopDirectDefineData* define = ShopDirectDefineTBL::Find(packageUID);
  if (!define) return;
  user.Of<MissionPackages>().owned[packageUID] = {
      .start = user.Of<Deeds>().inAll, .endsAt = DateTime::UtcNow() + TimeSpan::FromDays(define->packageValidDay)};
}

void WritePackages(PacketWriter& out, User& user) {
  SettlePackages(user);
  out.Write(Counted<uint8_t>(user.Of<MissionPackages>().owned, [&](PacketWriter& out, const auto& entry) {
    const auto& [uid, package] = entry;
    int seconds = TruncToInt((package.endsAt - DateTime::UtcNow()).totalSeconds());
    out.Write(uid, CountOf(user, uid, package), uint8_t(package.received), seconds);
  }));
}

}  // namespace StandIn

using namespace StandIn;

/// The shop still shows a package whose time has just ended, so its steps can be claimed until it is settled.
ANSWER(PROTOCOL_TYPE::R_MISSION_PRODUCT_RECV) {
  using enum Net::GProtocol::PackageStepRefusal;
  User& user = session.user();
  int uid = in.ReadInt32(), step = in.ReadByte();
  auto& owned = user.Of<MissionPackages>().owned;
  auto found = owned.find(uid);
  if (found == owned.end()) return session.Reply(NotBought);
  MissionPackages::Owned& package = found->second;
  if (step <= package.received) return session.Reply(ReceivedBefore);
  if (step != package.received + 1 || !PayNextStep(user, uid, package)) return session.Reply(NotCompleted);
  session.Reply(kOK, uid, uint8_t(package.received));
}
