#include "cards/PlayerFactory.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffCardFaces.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/CardEffects.h"
#include "cards/widgets/CardItemList.h"
#include "cards/widgets/DualCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "ui/look/CustomColor.h"

namespace {

using namespace TestCards;
using testing::ElementsAre;

class CardFaces : public GameTest {
 protected:
  template <class T>
  Ref<T> Face(std::string_view name) {
    return Show(Format(R"(<Panel><Use template="PlayerCard/{0}"/></Panel>)", name))->GetInChildren<T>();
  }
  static Ptr<PlayerBase> Awakened(int playerID) {
    auto card = TestCards::Card(playerID, 10, 3);
    card->Set_Awakening(true);
    return card;
  }
  static bool Shown(const Ref<Component>& part) { return part->object().activeInHierarchy(); }
};

TEST_F(CardFaces, GrowthDecidesBadgeAndSignatureOnAReusedFace) {
  auto face = Face<FrontCardItem>("FrontCard");
  auto unit = face->unit_PlayerBase();
  struct Case {
    Ptr<PlayerBase> card;
    std::string enchant, rank;
    bool isSigned;
  };
  for (const Case& one : {Case{TestCards::Card(kCatcher, 10, 3), "", "3", true},
                          {TestCards::Card(kCatcher, 9), "+9", "", false},
                          {Awakened(kCatcher), "", "", true},
                          {TestCards::Card(kCatcher, 10), "+10", "", false}}) {
    face->Apply(one.card);
    auto read = [](const Ref<Label>& label) { return Shown(label) ? label->shownText() : ""; };
    EXPECT_EQ(read(unit->enchant.label_Enchant), one.enchant);
    EXPECT_EQ(read(unit->rank.label_Rank), one.rank);
    EXPECT_EQ(Shown(unit->rank.texture_Signature), one.isSigned);
    EXPECT_EQ(Shown(unit->rank.texture_SignatureEff), one.isSigned);
    EXPECT_EQ(Shown(unit->awakening.label_PlayerName), one.card->IsAwakening());
    EXPECT_NE(Shown(unit->names.label_Name), one.card->IsAwakening());
    EXPECT_NE(Shown(face->sprite_Lock), one.card->IsAwakening());
  }
}

TEST_F(CardFaces, AnAwakenedPlayerHasANameInEveryLayout) {
  Ref<Object> line = Show(R"(<Panel><Row component="PlayerBaseUI">
    <Label name="names.label_Name"/><Label name="position.label_Position"/><Label name="cardData.label_Overall"/>
  </Row></Panel>)");
  auto unit = line->GetInChildren<Unit::PlayerBaseUI>();
  unit->Apply(Awakened(kCatcher));
  EXPECT_TRUE(Shown(unit->names.label_Name));
  EXPECT_TRUE(Shown(unit->position.label_Position));
  EXPECT_TRUE(Shown(unit->cardData.label_Overall));
}

TEST_F(CardFaces, ACreatedPlayerKeepsNothingOfTheCardBefore) {
  auto face = Face<FrontCardItem>("FrontCard");
  auto unit = face->unit_PlayerBase();
  face->Apply(TestCards::Card(kCatcher, 9));
  EXPECT_TRUE(driver.IsShown("Eff_Violet"));
  face->Apply(MakePtr<PlayerBase>(true));
  EXPECT_FALSE(driver.IsShown("Eff_Violet"));
  EXPECT_FALSE(Shown(unit->enchant.label_Enchant));
  EXPECT_FALSE(Shown(unit->enchant.sprite_Training));
  EXPECT_EQ(unit->enchant.sprite_EnchantBG->spriteName, "RANK_MARK_L");
}

TEST_F(CardFaces, TheNameOfACreatedPlayerIsShownAsTyped) {
  auto card = TestCards::Card(kCatcher);
  card->isMyPlayer = true;
  card->EditPlayerData().nameData = PlayerName("[ff0000]A\\nB\nC" + std::string(100, 'W'));
  Show(R"(<Row gap="16">
    <Use template="PlayerCard/FrontCard"/><Use template="PlayerCard/BackCard"/><Use template="PlayerCard/SmallCard"/></Row>)");
  for (const char* name : {"FrontCard", "BackCard", "SmallCard"}) {
    driver.Get<CardUI>(name)->Apply(card);
    EXPECT_THAT(driver.TextOf(Format("{0}/names.label_Name", name)), testing::StartsWith("[ff0000]A\\nB C"));
  }
  SavePictures("hostile-card");
  MessageItemBoxUI::OpenDialog({}, {card}, BoxMessage{});
  EXPECT_THAT(driver.TextOf("grid_Item"), testing::HasSubstr("[ff0000]A\\nB C"));
}

TEST_F(CardFaces, ACardDoesNotKeepTheSignatureOfThePlayerBefore) {
  auto face = Face<FrontCardItem>("FrontCard");
  auto card = TestCards::Card(kCatcher, 10, 2);
  face->Apply(card);
  card->EditPlayerData().playerNO = 1;
  face->Apply(card);
  EXPECT_FALSE(Shown(face->unit_PlayerBase()->rank.texture_Signature));
}

TEST_F(CardFaces, EffectsFollowTheKindAndAreMadeOnce) {
  auto face = Face<SmallCardItem>("SmallCard");
  for (auto [id, effect] : {std::pair{kLegendBatter, "Eff_Rays"}, {kMonster, "Eff_Blaze"}, {kCatcher, ""}}) {
    face->Apply(TestCards::Card(id));
    auto switches = face->object().GetAllInChildren<Unit::EffectPlayerCardBGUI>();
    ASSERT_EQ(switches.size(), 1u);
    for (const auto& one : switches[0]->goEffects) EXPECT_EQ(one->activeInHierarchy(), one->name == effect) << id;
  }
}

TEST_F(CardFaces, AdjustRedrawsOnlyTheSameCardAndKeepsTheSelection) {
  auto face = Face<SmallCardItem>("SmallCard");
  auto card = TestCards::Card(kCatcher);
  EXPECT_FALSE(face->Adjust(card));
  face->Apply(card);
  face->SetSelected(true, Card::SelectType::Src);
  card->isLock = true;
  EXPECT_FALSE(face->Adjust(TestCards::Card(kStarter)));
  EXPECT_EQ(face->sprite_Lock->spriteName, "CARD_ICON_007_S");
  EXPECT_TRUE(face->Adjust(card));
  EXPECT_EQ(face->sprite_Lock->spriteName, "CARD_ICON_005_S");
  EXPECT_EQ(face->sprite_SelectMark->spriteName, "CHECK_003");
  EXPECT_EQ(UIColor(face->sprite_SelectBG->color), CustomColor::Color_13);
  face->Apply(card);
  EXPECT_FALSE(face->isSelected() || Shown(face->sprite_SelectMark) || Shown(face->sprite_SelectBG));
}

TEST_F(CardFaces, ALongPressIsReportedOnce) {
  for (const char* name : {"FrontCard", "BackCard", "SmallCard"}) {
    auto face = Face<CardUI>(name);
    face->Apply(PlayerFactory::BuildNewCard(7, kCatcher));
    std::vector<std::string> heard;
    auto hear = [&](const char* what) {
      return [&heard, what](int id) { heard.push_back(Format("{0} {1}", what, id)); };
    };
    face->onClick = hear("player");
    face->onClickUID = hear("card");
    face->onPressEvent = hear("press");
    face->onReleaseEvent = hear("release");
    driver.LongPress(face);
    driver.Tap(face);
    EXPECT_THAT(heard, ElementsAre("press 7", "release 7", "player 1001", "card 7")) << name;
    Destroy(face->object().parent());
  }
}

TEST_F(CardFaces, TheBackShowsTheGradesOfTheRoleInOneOfItsTwoLayouts) {
  auto back = Face<BackCardItem>("BackCard");
  auto& awakened = back->unit_PlayerBase()->awakening;
  for (const auto& card :
       {TestCards::Card(kStarter), Awakened(kShortstop), Awakened(kCloser), TestCards::Card(kCatcher)}) {
    back->Apply(card);
    bool isPlain = !card->IsAwakening(), pitches = card->isPitcher();
    EXPECT_EQ(Shown(back->uiBatterPositionRank), isPlain && !pitches);
    EXPECT_EQ(Shown(back->uiPitcherPositionRank), isPlain && pitches);
    EXPECT_EQ(Shown(back->uiPitchRank), isPlain && pitches);
    EXPECT_EQ(Shown(awakened.uiBatterPositionRank), !isPlain && !pitches);
    EXPECT_EQ(Shown(awakened.uiPitchRank), !isPlain && pitches);
    EXPECT_EQ(back->goSkillNullGroup->activeInHierarchy(), isPlain);
    auto stats = isPlain ? back->uiPlayerStat : awakened.uiPlayerStat;
    EXPECT_EQ(driver.TextOf(stats->stats[1].label_StatValue),
              std::to_string(card->GetStat(pitches ? PlayerAddStat::P_Stamina : PlayerAddStat::B_Speed,
                                           card->playerStatus.overallFlag())));
  }
  EXPECT_EQ(back->goRootPitchRank->childCount(), 1);

  back->playerBase->skillUID = 1;
  back->Adjust(back->playerBase);
  EXPECT_FALSE(back->goSkillNullGroup->activeSelf() || back->goSkillActiveGroup->activeSelf());
}

TEST_F(CardFaces, ATapFlipsADualCardUnlessItHasAClickHandler) {
  auto dual = Face<DualCardItem>("DualCardItem");
  dual->Apply(kCatcher, 1, 0);
  driver.Tap(dual);
  EXPECT_TRUE(Shown(dual->backCard) && !Shown(dual->frontCard));
  dual->Apply(kStarter, PlayStyle::RED);
  EXPECT_EQ(dual->object().childCount(), 2);
  int clicked = 0;
  dual->ApplyClickEvent([&](int index) { clicked = index; }, 4);
  driver.Tap(dual);
  EXPECT_EQ(clicked, 4);
  EXPECT_TRUE(Shown(dual->frontCard) && !Shown(dual->backCard));
}

TEST_F(CardFaces, TheBackOfAStaffCardListsContactOnceAndClearsUnusedRows) {
  auto back = Face<StaffBackCardUI>("BackCard_Staff");
  auto values = [&](const StatValues& stats) {
    back->uiStaffStat.SetStat(stats);
    std::vector<std::string> texts;
    for (const auto& row : back->uiStaffStat.uiStats) texts.push_back(row.label_StatValue->text());
    return texts;
  };
  EXPECT_THAT(values({1, 2, 3, 4, 5, 6, 7}), ElementsAre("+1", "+2", "+3", "+4", "+5"));
  EXPECT_THAT(values({3, 0, 0, 0, 0, 0, 0, 5, 5, 0, 0, 0, 0, 2}), ElementsAre("+3", "+5", "+2", "", ""));
}

TEST_F(CardFaces, SlotsHoldOneCardEachAndAreFoundByIt) {
  auto slot = Show(R"(<Use template="Unit/CardItem"/>)")->Get<Unit::CardItem>();
  auto copy = Instantiate(slot);
  slot->AttatchCardItem();
  EXPECT_EQ(slot->object().childCount() + copy->object().childCount(), 2);
  slot->ApplyPlayer(PlayerFactory::BuildNewCard(7, kCatcher));
  copy->ApplyPlayer(PlayerFactory::BuildNewCard(8, kStarter));

  Unit::CardItemList<Unit::CardItem> list;
  for (const auto& one : {slot, copy, slot}) list.Add(one);
  list.Remove(9);
  list.Sort([](const auto& a, const auto& b) { return b->uniqueID - a->uniqueID; });
  EXPECT_THAT(list.lst, ElementsAre(copy, slot));
  EXPECT_FALSE(list[2]);
  slot->Clear();
  EXPECT_FALSE(list.Find(7));
  EXPECT_EQ(slot->card->playerID(), kCatcher);
  list.Remove(8);
  EXPECT_THAT(list.lst, ElementsAre(slot));
}

}  // namespace
