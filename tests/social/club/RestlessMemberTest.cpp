#include "app/frame/AppScene.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsManager.h"
#include "social/club/ClubManager.h"
#include "social/club/scene/ClubInterface.h"
#include "standin/club/ClubBuffs.h"
#include "standin/club/Clubs.h"
#include "standin/club/Talk.h"
#include "tests/social/club/ClubVisit.h"
#include "tests/support/Caller.h"

namespace {

using namespace StandIn;

/// The user and Ann, another member, do anything in their club, allowed or not. RESTLESS_SEED changes what they do.
class RestlessMember : public ClubVisit {
 protected:
  RestlessMember() {
    Join(peers.users, peers.user, kNightOwls, ClubMemberLevel::Manager);
    SignIn();
    User& other = peers.users.EditAccount("ann");
    other.CreateTeam("Ann", 2, 3);
    annKey = other.userKey;
    Join(peers.users, other, kNightOwls);
    Enter();
    ann = std::make_unique<Caller>(peers.game.port(), [this] { peers.Poll(); });
    ann->Ask(PROTOCOL_TYPE::R_GAMEACCOUNT_LOGIN, Ascii{"ann"});
  }

  int Below(int count) { return static_cast<int>(dice() % count); }
  ClubMemberLevel SomeRank() {
    using enum ClubMemberLevel;
    return std::array{Manager, HeadCoach, Coach, Athlete}[Below(4)];
  }
  int SomeMember() {
    const auto& members = ClubManager::Inst().members().lstUsers;
    return members.empty() ? annKey : members[Below(Count(members))]->userKey;
  }

  void DoAnything() {
    switch (Below(10)) {
      case 0:
        return ClubInterface::OnDonate(Below(3) * 2'000, Below(2) * 10, 0, 0);
      case 1:
        return ClubInterface::OnDailyCheckRecv();
      case 2:
        return ClubInterface::OnWriteLiveTalk(Format("Line {0}", Below(100)));
      case 3:
        return ClubInterface::OnWriteNotice(Below(5), Format("Notice {0}", Below(100)));
      case 4:
        return ClubInterface::OnClubMemberAuthLevelChange(SomeMember(), SomeRank());
      case 5:
        return ClubInterface::OnClubMemberExpel(SomeMember());
      case 6:
        return Buy();
      case 7:
        return ClubInterface::OnClubBuffEquip(1 + Below(5), Below(3));
      case 8:
        return Below(3) == 0 ? ClubInterface::OnClubQuit() : LetAnnActToo();
      default:
        return LetAnnActToo();
    }
  }
  void Buy() {
    ClubInterface::OnClubBuffShop();
    UntilAnswered();
    auto shelf = GoodsManager::Inst().GetGoodsList(GoodsCategory::Club);
    if (shelf.empty()) return;
    GoodsData& goods = *shelf[Below(Count(shelf))];
    goods.selSlotIndex = 0;
    ClubInterface::OnClubBuffBuy(goods);
  }
  void LetAnnActToo() {
    const StandIn::Club* club = FindClub(peers.users, peers.users.all().at(annKey).clubKey);
    if (!club) return ann->Tell(PROTOCOL_TYPE::N_CLUB_JOIN_SEND, kNightOwls, "Hi");
    auto rank = uint8_t(club->Find(annKey)->rank);
    if (Below(3) == 0)
      ann->Ask(PROTOCOL_TYPE::R_CLUB_MEMBER_LEVEL_CHANGE, rank, peers.user.userKey, uint8_t(SomeRank()));
    if (Below(3) == 0) ann->Ask(PROTOCOL_TYPE::R_CLUB_MEMBER_EXPEL, peers.user.userKey, rank);
    ann->Ask(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION, 2'000, 0, 0, 0);
  }
  /// Closes every message, and joins the club again if the user has lost it.
  void Settle() {
    UntilAnswered();
    driver.Frames(3);
    while (HasMessageBox()) AnswerBox();
    UntilAnswered();
    if (ClubManager::Inst().isJoin()) return;
    DateTime::MoveNow(TimeSpan::FromMinutes(4));
    ClubInterface::OnClubEnter(kNightOwls, "I am back");
    Until([] { return ClubManager::Inst().isJoin(); });
    UntilAnswered();
  }
  void Revisit() {
    AppScene::ForceLoad(SceneType::MainMenuScene);
    UntilScene(SceneType::MainMenuScene);
    AppScene::Load(SceneType::ClubScene);
    UntilScene(SceneType::ClubScene);
    UntilAnswered();
    driver.Frames(5);
  }

  std::unique_ptr<Caller> ann;
  int annKey = 0;
  std::mt19937 dice{std::getenv("RESTLESS_SEED") ? unsigned(ParseInt(std::getenv("RESTLESS_SEED"))) : 7u};
};

TEST_F(RestlessMember, AlwaysSeesTheClubAsTheServerHasIt) {
  for (int visit = 0; visit < 12 && !HasFailure(); ++visit) {
    SCOPED_TRACE(visit);
    for (int step = 0; step < 12; ++step) {
      DoAnything();
      Settle();
    }
    Revisit();
    ExpectSameClub();
  }
  EXPECT_GT(Count(TalkOf(peers.users, kNightOwls).events), 10);
  SignIn();
  Enter();
  ExpectSameClub();
}

}  // namespace
