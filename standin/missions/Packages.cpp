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

}  // namespace

MissionPackages::Owned* FindPackage(User& user, int packageUID) {
  auto& owned = user.Of<MissionPackages>().owned;
  std::erase_if(owned, [](const auto& entry) { return entry.second.endsAt <= DateTime::UtcNow(); });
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
  FindPackage(user, 0);
  out.Write(Counted<uint8_t>(user.Of<MissionPackages>().owned, [&](PacketWriter& out, const auto& entry) {
    const auto& [uid, package] = entry;
    int seconds = TruncToInt((package.endsAt - DateTime::UtcNow()).totalSeconds());
    out.Write(uid, CountOf(user, uid, package), uint8_t(package.received), seconds);
  }));
}

}  // namespace StandIn

using namespace StandIn;

/// The answer reports no balance, so money comes by mail, too.
ANSWER(PROTOCOL_TYPE::R_MISSION_PRODUCT_RECV) {
  using enum Net::GProtocol::PackageStepRefusal;
  User& user = session.user();
  int uid = in.ReadInt32(), step = in.ReadByte();
  MissionPackages::Owned* package = FindPackage(user, uid);
  const ShopDirectListData* row = ShopDirectListTBL::GetMissionListData(uid, uint8_t(step));
  if (!package || !row) return session.Reply(NotBought);
  if (step <= package->received) return session.Reply(ReceivedBefore);
  bool isDone = CountOf(user, uid, *package) >= row->missionAddClearCondition;
  if (step != package->received + 1 || !isDone) return session.Reply(NotCompleted);
  ++package->received;
  SendMail(user, ItemUnit{row->missionRewardItemID, row->missionRewardItemCount}, MailKind::Mission);
  session.Reply(kOK, uid, uint8_t(package->received));
}
