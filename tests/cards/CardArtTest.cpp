/*
 * Checks that the pictures and captions which the card helpers choose for a card really exist. One
 * test runs a large set of generated cards through the name helpers and looks up each returned
 * sprite name in the atlas it belongs to, while the others load shared textures or compare single
 * choices with expected files. How a year or a silhouette looks depends on an adjust class, which
 * a test passes in directly or installs through SetAdjustClass, where it stays until the next
 * call.
 */
#include "app/assets/AssetLoader.h"
#include "cards/resources/CardUtility.h"
#include "cards/resources/QSLCardUtility.h"
#include "cards/tables/PlayerDefineEmblemTBL.h"
#include "cards/utility/ImageUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Sprite.h"
#include "league/TeamUtility.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "ui/look/Backgrounds.h"
#include "user/items/ItemTBL.h"

using namespace Card::Utility;

namespace {

using CardArt = GameTest;

// A helper returns "-" when a card has no picture of that sort, so that name passes without a
// lookup. An empty name gets no such pass.
void ExpectIn(const Ptr<Atlas>& atlas, std::initializer_list<std::string> names) {
  for (const auto& name : names) EXPECT_TRUE(name == "-" || atlas->Find(name)) << name;
}

TEST_F(CardArt, EveryPictureOnEveryCardIsInItsAtlas) {
  CardList cards = TestCards::FillCardManager(400);
  for (int i = 0; i < Count(cards); ++i) {
    PlayerBase& card = *cards[i];
    // The steps 7, 11 and 13 share no factor, so the states also occur together: card 77 is rented
    // and user-created, card 91 rented and awakened, and card 0 is all three.
    card.SetRentalState(i % 7 == 0);
    card.isMyPlayer = i % 11 == 0;
    card.awakening.isAwakening = i % 13 == 0;
    // The look depends on the awakening, so it has to be fetched after the flags above are set.
    auto* look = GetCardLook(card.cardKind(), card.IsAwakening());
    auto* emblem = PlayerDefineEmblemTBL::GetData(card.subKind());
    for (bool isSmall : {false, true}) {
      Size size = isSmall ? Size::Small : Size::Large;
      CardKind face = isSmall ? CardKind::SmallCard : CardKind::FrontCard;
      ExpectIn(GetPlayerCardBGAtlas(), {GetFrontBG(card, isSmall), GetCardKindDeco(face, look)});
      ExpectIn(GetPlayerCardIconAtlas(),
               {GetBorderBG(card, isSmall), GetEnchantBG(card, size), GetLockIconName(card, isSmall),
                GetEnchantBorderName(card.playerEnchant, size, card.isRentalCard(), card.isMyPlayer),
                GetYearIcon(card.playerData.get(), size, card.IsAwakening()), GetConditionIcon(card.condition),
                GetCardKindBar(face, look), GetThemeEmblem(face, emblem, false),
                Manage::Utility::GetPlayStyleBGName(card.playStyle, size)});
    }
    ExpectIn(GetPlayerCardBackBGAtlas(), {GetBackBG(card)});
    EXPECT_TRUE(GetCardTexture(Size::Large, card)) << card.playerID();
    EXPECT_TRUE(Manage::Utility::GetPlayerSignatureImage(card.playerNO())) << card.playerID();
  }
  // The manager is shared by all tests in the process, so the generated cards must not stay in it.
  CardManager::Inst().Destroy();
}

TEST_F(CardArt, TheSharedPicturesExist) {
  using namespace Manage::Utility;
  for (const auto& item : ItemTBL::Rows()) EXPECT_TRUE(GetItemIcon(item.uID)) << item.itemIcon;
  for (int type = 1; type <= 3; ++type) EXPECT_TRUE(GetBGTextrue(BG_TYPE{type}));
  EXPECT_TRUE(GetEventDailyBGTexture() && GetEventDaily7DBGTexture() && GetTeamEmblemTexture("HAR"));
  EXPECT_TRUE(GetEquipAtlas() && GetPlayerCardIconAtlas_32());

  // The sprite itself tells which atlas and name were chosen, so the check holds for whatever
  // symbol the team gets.
  Ref<Sprite> symbol = SetTeamSymbol(Show("<Sprite/>")->Get<Sprite>(), 901);
  ExpectIn(symbol->atlas, {symbol->spriteName});
}

TEST_F(CardArt, ACardWithoutAPhotoShowsTheSilhouetteOfItsHandAndEdition) {
  struct Case {
    PlayerPosition position;
    int hand;
    std::string plain, edition, created;
  };
  // Hand 4 has no picture of its own. The plain and edition silhouettes treat it like hand 3, but
  // the user-created one treats it like hand 2.
  for (const Case& test : {Case{PlayerPosition::C, 2, "SILHOUETTE_001", "170124_PLAYER_003", "MYPLAYER_001_RB"},
                           {PlayerPosition::C, 3, "SILHOUETTE_004", "170124_PLAYER_001", "MYPLAYER_003_LB"},
                           {PlayerPosition::C, 4, "SILHOUETTE_004", "170124_PLAYER_001", "MYPLAYER_001_RB"},
                           {PlayerPosition::SP, 2, "SILHOUETTE_002", "170124_PLAYER_004", "MYPLAYER_002_RP"},
                           {PlayerPosition::SP, 3, "SILHOUETTE_005", "170124_PLAYER_002", "MYPLAYER_004_LP"}}) {
    PlayerBase card(1);
    PlayerData& row = card.EditPlayerData();
    // Both hands get the same number, so the expected name doesn't depend on whether the batting
    // or the pitching hand is read.
    row.mainPosition = test.position, row.hand = PlayerHand{test.hand}, row.handPitch = PlayerPitcherHand{test.hand};
    auto expect = [&](const Card::CardAdjust& adjust, const std::string& name) {
      auto picture = AssetLoader::LoadAsset<Texture>("Texture/PlayerPhoto/Common/" + name);
      // Without the test for a loaded picture, a wrong name would pass whenever both sides are
      // null.
      EXPECT_TRUE(picture && adjust.GetCardTexture(Size::Large, card) == picture) << name;
    };
    expect(Card::CardAdjust(), test.plain);
    expect(QSLCardUtility(), test.edition);
    // The lambda holds the card by reference, so the last call sees this change. It must come
    // after the edition check, which expects the ordinary silhouette.
    card.isMyPlayer = true;
    expect(QSLCardUtility(), test.created);
  }
}

TEST_F(CardArt, TheEditionDecidesHowAYearIsWritten) {
  PlayerData row;
  row.year = 2009;
  SetAdjustClass(std::make_unique<Card::CardAdjust>());
  EXPECT_EQ(GetYearText(&row), "'09");
  SetAdjustClass(std::make_unique<QSLCardUtility>());
  // Only the mark before the year differs between the two classes. Both keep the leading zero, so
  // 2009 becomes 09 and not 9.
  EXPECT_EQ(GetYearText(&row), "`09");
  EXPECT_EQ(GetYearText(nullptr), "");
}

TEST_F(CardArt, SpritesBelowTheRootGetTheIconsUnlessTheyHaveAnAtlas) {
  auto root = Show(R"(<Sprite><Sprite name="Bare"/><Sprite name="Own" atlas="UIAtlas/A_EQUIP"/></Sprite>)");
  AllSetPlayerCardIconAtlas(root);
  // The call fills in sprites below the object it is given, and leaves that object's own sprite
  // without an atlas.
  EXPECT_FALSE(root->Get<Sprite>()->atlas);
  EXPECT_EQ(root->Find<Sprite>("Bare")->atlas, GetPlayerCardIconAtlas());
  EXPECT_EQ(root->Find<Sprite>("Own")->atlas, Manage::Utility::GetEquipAtlas());
}

}  // namespace
