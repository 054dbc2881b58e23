#include "app/frame/AppScene.h"
#include "engine/ui/ScrollView.h"
#include "social/missions/collection/Collection.h"
#include "standin/mail/Mails.h"
#include "tests/support/Road.h"
#include "tests/support/Tables.h"
#include "ui/screens/MainUI.h"

namespace {

constexpr int kTheme = 1;

/// The collection book has themes: lists of cards that pay a reward to a user who owns them all. There is a group of
/// themes for each league and for each club.
class CollectionRoad : public Road {
 protected:
  CollectionRoad() {
    LoadTables();
    peers.user.CreateTeam("Sluggers", 1, 2);
    for (const CollectionListRow* place : CollectionListTBL::FindRows(&CollectionListRow::UniqueID, kTheme))
      peers.user.AddCard(place->CardUID);
  }

  void Open() {
    SignIn();
    Tap("Btn_Mission");
    UntilScene(SceneType::MissionScene);
    Tap("uiMissionLobbyItemList.2");
  }
  static CollectionSeriesData::State state() { return CollectionManager::Inst().GetMyCollectionInfo(kTheme)->State; }
};

TEST_F(CollectionRoad, AThemeThatIsCompletePaysOnceAndStaysInTheBook) {
  Open();
  SavePictures("CollectionBook");
  // The groups of the two leagues come before that of the user's own club.
  Tap(driver.Get<ScrollView>("groupScroll")->content()->Child(2));
  SavePictures("CollectionClub");
  Tap(driver.Get<ScrollView>("themaScroll")->content()->Child(0));
  SavePictures("CollectionTheme");
  size_t mails = peers.user.Of<StandIn::Mails>().held.size();
  Tap("Btn_Reward");
  AnswerBox();
  SavePictures("CollectionRewarded");
  EXPECT_EQ(state(), CollectionSeriesData::State::Complete);
  EXPECT_EQ(peers.user.Of<StandIn::Mails>().held.size(), mails + 1);
  SignIn();
  EXPECT_EQ(state(), CollectionSeriesData::State::Complete);
}

TEST(CollectionBookOrder, LeaguesComeFirstThenTheUsersClub) {
  LoadTables();
  CollectionManager::Inst().SettingInitCollection({});
  auto numbers = [](int leagues) {
    std::vector<int> order;
    for (const auto& group : Collection::Order(CollectionManager::Inst().GetMyCollectionIDList2Group(), leagues, 7))
      order.push_back(group.front()->basicData->Group);
    return order;
  };
  EXPECT_THAT(numbers(0b11), testing::ElementsAre(31, 32, 7, 1, 2, 3, 4, 5, 6, 8, 9, 10));
  EXPECT_THAT(numbers(ToInt(Collection::LeagueOption::EL)), testing::ElementsAre(31, 1, 2, 3, 4, 5));
}

}  // namespace
