#include "economy/items/exchange/ItemExchangeManager.h"
#include "engine/services/Preferences.h"
#include "social/club/ClubNoticeManager.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/FriendManager.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "tests/support/Road.h"
#include "tests/support/engine/Repository.h"

namespace {

class AccountTest : public Road {
 protected:
  /// Makes the device forget the guest.
  static void SignOut() {
    for (const char* key : {"isAuthorized_17", "vid_17", "uid_17"}) Preferences::DeleteKey(key);
  }
};

TEST_F(AccountTest, ASecondUserSeesNothingOfTheFirst) {
  // Each ticker gets two lines: one that runs and one that waits.
  const std::vector<std::string> lines{"The Sluggers have won", "The Sluggers have lost", "Mina has joined",
                                       "Mina has left",         "Win two games",          "Win four games"};
  SignInAsNewUser(1, "Sluggers");
  for (int line : {0, 1}) BroadCastManager::Inst().AddBroadCast(lines[line], false);
  for (int line : {2, 3}) ClubNoticeManager::Inst().Add(lines[line]);
  for (int line : {4, 5}) MissionNoticeManager::Inst().Add(MissionNoticeManager::kDaily, {lines[line]});
  MissionNoticeManager::Inst().SetIsActiveNotice(true);
  FriendManager::Inst().AddFriend(FriendType::Accept, MakePtr<FriendData>(FriendData{.friendName = "Mina"}), false);
  FriendInviteManager::Inst().fbAccountID = "slugger";
  for (auto& [id, offer] : ItemExchangeManager::Inst().datalist) offer.CurrentCount = 1;
  std::set unseen{lines[0], lines[2], lines[4]};
  Until([&] { return std::erase_if(unseen, [&](const auto& line) { return driver.Sees(line); }), unseen.empty(); });

  SignOut();
  SignInAsNewUser(2, "Rivals");
  EXPECT_EQ(FriendManager::Inst().GetFriends(FriendType::Accept).friendCount(), 0);
  EXPECT_FALSE(FriendInviteManager::Inst().fbFirstLoginState());
  for (const auto& [id, offer] : ItemExchangeManager::Inst().datalist) EXPECT_EQ(offer.CurrentCount, 0) << id;
  for (int second = 0; second < 12; ++second, driver.Wait(1)) {
    for (const std::string& line : lines) ASSERT_FALSE(driver.Sees(line)) << line;
  }
}

TEST(Account, EveryManagerForgetsTheFormerUser) {
  // Market prices are the same for all users.
  const std::set<std::string> shared{"PlayerPriceManager"};
  std::map<std::string, std::string> sources = Sources();
  for (const auto& [file, text] : sources) {
    if (file.starts_with("app/") || file.starts_with("net/")) continue;
    size_t singleton = text.find("Manager : public Singleton<");
    if (singleton == std::string::npos) continue;
    std::string name = std::filesystem::path(file).stem();
    std::string source = sources[file.substr(0, file.size() - 2) + ".cpp"];
    EXPECT_NE(source.find("ACCOUNT(" + name) != std::string::npos, shared.contains(name)) << name;
  }
}

}  // namespace
