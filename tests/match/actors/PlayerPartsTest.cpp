/*
 * Dresses one player model from the parts tables and checks which meshes, textures and materials
 * end up on it. The usual path is to adjust the card, call Dress, which fills the cache and then
 * initializes the parts, set a role, and compare the visible meshes by name. Other tests walk
 * whole tables to prove that the parts and textures they name can be found, or check how equipment
 * is assigned to hands without building a model. Several tests change global settings or shared
 * tables, which later tests would see if they were not put back.
 */
#include "app/assets/AssetLoader.h"
#include "app/frame/Config.h"
#include "app/frame/GameSetting.h"
#include "cards/CardEquipment.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipSetEffectTBL.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "engine/base/Date.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/layout/Template.h"
#include "engine/ui/ClipPlayer.h"
#include "league/tables/TeamColorTBL.h"
#include "league/tables/TeamListTBL.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/actors/tables/ScaleDataTBL.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"

namespace {

using enum E_PLAYER_POSITION;
using enum PlayerEquipParts;
using Names = std::set<std::string>;

constexpr int kAwayUniform = 11, kHomeUniform = 12;
constexpr int kSetGrips = 4012, kSetGoggles = 4015, kSetGlove = 4022, kPlainBat = 1011;

/// Builds a player's model as the screens outside a match do.
class PlayerPartsTest : public GameTest {
 protected:
  // The parts object is given the addresses of the cache and the player. Both are declared before
  // it, so they are destroyed after it.
  PlayerPartsTest() {
    cache.Initialize_Viewer();
    parts.partsMgr = &cache;
    parts.player = &player;
    player.playerObject = Instantiate(LoadTemplate("Player/Common/PlayerCommon"));
    player.playerRootDummy = player.playerObject->Find("Root_Dummy");
  }

  /// Dresses the player in long sleeves, with a guard for each elbow.
  void Dress(int uniformID = kHomeUniform) {
    // Works on a copy, so the edits below never reach the shared table. Fixing the body and
    // clothing types makes the mesh names the same whatever card is used.
    PlayerPartsData record = *PlayerPartsTBL::GetData(card->playerData->partsID);
    record.nScaleUID = 1400003, record.nBodyType = 2, record.nPantsType = record.nCapType = 0;
    record.nAtkEquip[12] = 30900000, record.nAtkEquip[13] = 30900001;
    record.nAtkEquip[14] = record.nAtkEquip[15] = record.nDefEquip[1] = -1;
    cache.PreLoadUniform(TeamUniformTBL::GetData(uniformID));
    cache.LoadParts();
    cache.LoadBackNumber(uniformID);
    // A failed ASSERT in a helper leaves only the helper: the failure is recorded, but the calling
    // test goes on.
    ASSERT_TRUE(parts.Initialize(uniformID, &record));
  }

  /// The names of the visible meshes, except the face.
  Names Worn() const {
    Names names;
    for (const Object* part : player.playerObject->children()) {
      bool isShown = part->activeSelf() && part->Get<MeshRenderer>();
      // Drops the three-character prefix, so "IT_cap" is reported as "cap". Names go into a set,
      // so two visible meshes with the same name count as one.
      if (isShown && !part->name.starts_with("IT_face")) names.insert(part->name.substr(3));
    }
    return names;
  }

  // Reads the body mesh that is worn now, so Dress has to run first.
  const Material& Patch(int slot) const {
    return *At(parts.GetEquipPartsData(PartsType::Common, body)->goParts->Get<MeshRenderer>()->materials, slot);
  }

  Ptr<PlayerBase> card = TestCards::Card(TestCards::kShortstop);
  Match::Player player{card, true};
  ResourceCacheManager cache;
  PlayerParts parts;
};

TEST_F(PlayerPartsTest, EveryPartOfTheCatalogueCanBeBuiltAtEveryQuality) {
  Log::Capture log;
  auto before = GameSetting::gQuality;
  // The saved quality comes last, so the final pass tests it and also leaves the global setting as
  // it was found.
  for (auto quality : {GameSetting::GrapicQuality::High, GameSetting::GrapicQuality::Low, before}) {
    GameSetting::gQuality = quality;
    cache.Initialize(true);
    for (const PartsItemData& part : PlayerDefinePartsItemTBL::Rows()) {
      cache.LoadParts_PartsID(part.nPartsID);
      Ref<Object> built = cache.GetPartsObject(*player.playerObject, part, false, -1);
      ASSERT_TRUE(built) << part.nPartsID;
      // Each bone must belong to this player's own skeleton, or the part would not move with him.
      for (const auto& bone : built->Get<MeshRenderer>()->bones)
        ASSERT_TRUE(bone && bone->IsUnder(*player.playerObject));
      Destroy(built);
    }
    std::string folder = ResourceCacheManager::GetOptionEndofWord();
    for (auto umpire : {"A", "B"})
      EXPECT_TRUE(LoadTemplate(Format("Player/Common/Judgment_{0}_{1}", umpire, folder.substr(0, 4))));
  }
  // The capture began before the first load, so a single logged line fails the test even if every
  // object was built.
  EXPECT_EQ(log.lines, std::vector<std::string>{});
}

TEST_F(PlayerPartsTest, TablesNameOnlyPartsThatExist) {
  cache.Initialize(true);
  for (const TeamListData& club : TeamListTBL::Rows()) {
    for (int uniformID : club.teamUniform) {
      ASSERT_TRUE(cache.PreLoadUniform(TeamUniformTBL::Find(uniformID))) << uniformID;
      const TeamUniformData& u = *TeamUniformTBL::Find(uniformID);
      for (int color : {u.nNumColorBack, u.nStrokeColorBack, u.nNumColorFront, u.nStrokeColorFront, u.nNameColor}) {
        EXPECT_TRUE(TeamColorTBL::GetData(color)) << uniformID;
      }
      cache.LoadBackNumber(uniformID);
      for (int digit = 0; digit < 10; ++digit) {
        // The font type fills both the folder and the file name: type A with digit 7 gives
        // "Player/Texture/BackNumber/A/BNMA21007".
        EXPECT_TRUE(cache.GetTexture(Format("Player/Texture/BackNumber/{0}/BNM{0}2100{1}", u.fontType, digit)));
      }
    }
  }
  for (const PlayerData& row : PlayerTBL::Rows()) {
    const PlayerPartsData* looks = PlayerPartsTBL::Find(row.partsID);
    ASSERT_TRUE(looks && ScaleDataTBL::GetData(looks->nScaleUID)) << row.playerID;
    EXPECT_TRUE(cache.GetTexture(looks->szNameTexture)) << looks->szNameTexture;
    for (const auto& motion : {looks->szMotion_B_L, looks->szMotion_B_R, looks->szMotion_P}) {
      EXPECT_TRUE(motion.empty() || cache.LoadAnimator(motion, true)) << motion;
    }
    for (const auto& outfit : {looks->nAtkEquip, looks->nDefEquip}) cache.PreLoadPlayerDefaultParts(false, outfit);
    // The last digit of `human` selects the hand part, so 23 gives kCatcherHand + 3. Part numbers
    // are only gathered here; the loop at the end looks each of them up.
    cache.AddListUseParts(ResourceCacheManager::kCatcherHand + row.human % 10);
  }
  for (const PlayerEquipData& item : EquipListTBL::Rows()) {
    for (int partsID : {item.partsItemLeft, item.partsItemRight}) cache.AddListUseParts(partsID);
  }
  for (const EquipSetEffectData& effect : EquipSetEffectTBL::Rows()) cache.AddListUseParts(effect.partsUID);
  for (int partsID : cache.listUseParts) EXPECT_TRUE(PlayerDefinePartsItemTBL::Find(partsID)) << partsID;
}

TEST_F(PlayerPartsTest, EachRoleShowsItsOwnOutfit) {
  // The expected names depend on the hand. The record holds a guard for both elbows, but with this
  // hand only the left one may show at bat.
  card->EditPlayerData().hand = PlayerHand::RTRH;
  Dress();
  std::pair<E_PLAYER_POSITION, Names> outfits[]{
      {ePP_SS, {"cap", "glove_L", "hand_R"}},
      {ePP_BATTER, {"helmet_R", "grip_L", "grip_R", "bat_L", "elbow_guard_L"}},
      {ePP_RUNNER_2B, {"helmet_R", "grip_L", "grip_R"}},
      {ePP_C, {"mask", "chest", "shins", "mitt_L", "hand_R"}},
      {ePP_P, {"cap", "glove_L", "hand_R"}},
      {ePP_NONE, {}}};
  // One dressed model goes through all the roles in turn, so each comparison also proves that the
  // parts of the role before were hidden. The binding is a copy, which lets the clothes common to
  // every role be added without changing the table.
  for (auto [role, outfit] : outfits) {
    player.playerRole = role;
    parts.ActivePlayerRoleParts();
    outfit.insert({"uniform_F_B", "pants_F_A", "sleeves_long"});
    EXPECT_EQ(Worn(), outfit) << NameOf(role);
  }
}

TEST_F(PlayerPartsTest, DressingAgainLeavesNothingOfTheOldClothes) {
  player.playerRole = ePP_SS;
  Dress();
  // A mesh left over from the first uniform would raise this count.
  int objects = player.playerObject->childCount();
  Dress(kAwayUniform);
  EXPECT_EQ(player.playerObject->childCount(), objects);

  // The body shape stretches the root and may also move bones. ResetScale must undo only the
  // stretch, so the hips are compared with their place before the call.
  Vec3 hips = player.playerObject->Find("Bip001 Pelvis")->localPosition;
  EXPECT_GT(player.playerRootDummy->localScale.y, 1);
  parts.ResetScale();
  EXPECT_EQ(player.playerRootDummy->localScale, Vec3(1));
  EXPECT_EQ(player.playerObject->Find("Bip001 Pelvis")->localPosition, hips);
}

TEST_F(PlayerPartsTest, TheNumberStandsOnBackAndFront) {
  struct Case {
    int number, month, left, right;
    float shift;
  };
  auto project = std::exchange(Config::project, Config::ProjectType::QSL);
  // Even slots show the left digit and odd slots the right. A 60 is split into 6 and 0 with no
  // shift. A single 7 is put on both patches, moved by -0.35 and 0.35. In April, under this
  // project setting, the 7 gives way to 42.
  for (auto [number, month, left, right, shift] : {Case{7, 5, 7, 7, .35f}, {60, 5, 6, 0, 0}, {7, 4, 4, 2, 0}}) {
    DateTime::SetNow(DateTime(2026, month, 15));
    card->EditPlayerData().backNO = number;
    Dress();
    for (int slot = 2; slot <= 5; ++slot) {
      std::string digit = Format("Player/Texture/BackNumber/A/BNMA2100{0}", slot % 2 ? right : left);
      EXPECT_EQ(Patch(slot).mainTexture(), cache.GetTexture(digit)) << number;
      EXPECT_EQ(Patch(slot).GetTextureOffset("_MainTex").x, slot % 2 ? shift : -shift);
    }
  }
  Config::project = project;
}

TEST_F(PlayerPartsTest, AUserCreatedPlayerLoadsWhatHeWears) {
  auto created = MakePtr<MyPlayerBase>();
  created->position = 2;
  created->costumeDataValue.SettingValue(MyCostumeType::HELMET, 2);
  created->costumeDataValue.SettingValue(MyCostumeType::UNDER_SHIRT, 1);
  created->costumeDataValue.SettingValue(MyCostumeType::UNDER_STYLE, 1);
  ASSERT_TRUE(parts.Initialize_MyPlayer(*created, 1200001, kHomeUniform));
  EXPECT_EQ(Worn(), (Names{"uniform_N_B", "pants_N_B", "helmet_double", "sleeves_half"}));
  // Passing 0 takes the chosen helmet and undershirt off again: the plain cap returns and the
  // sleeves disappear.
  parts.EquipCap_MyPlayer(0, *parts.uniformData);
  parts.EquipBody_MyPlayer(0, *parts.uniformData);
  EXPECT_EQ(Worn(), (Names{"uniform_N_B", "pants_N_B", "cap"}));
}

TEST_F(PlayerPartsTest, APartOfACompleteSetGlowsAndFades) {
  constexpr int kGoldenBat = 30100040;
  player.playerRole = ePP_BATTER;
  Dress();
  cache.LoadParts_PartsID(kGoldenBat);
  parts.alwaysActive = false;
  // The set consists of this bat alone, so wearing it completes the set. The list and the equipped
  // bat must both exist before RegEquipSetPartsList; afterwards the bat has three materials, and
  // the glow is read from the last two.
  parts.setList.Add(1, {kGoldenBat});
  auto bat = parts.EquipParts(kGoldenBat)->Get<MeshRenderer>();
  parts.RegEquipSetPartsList();
  ASSERT_EQ(Count(bat->materials), 3);
  auto isGlowing = [&] {
    return bat->materials[1]->GetFloat("_RimPower") < 5 && bat->materials[2]->GetFloat("_Alpha") < 1;
  };

  // The argument tells whether the effect is to end. After false the glow must still be there when
  // the wait is over; after true it must fade within the shorter wait.
  parts.ActiveSetItemEffectEnd(false);
  driver.Wait(7);
  EXPECT_TRUE(isGlowing());
  parts.ActiveSetItemEffectEnd(true);
  driver.Wait(1);
  EXPECT_FALSE(isGlowing());
}

TEST_F(PlayerPartsTest, EquipmentGoesToTheHandsThatThePlayerUses) {
  // Copying the slots into a map makes the comparison independent of the order in which they were
  // filled.
  auto ids = [](const EquipMapping::Slots& slots) {
    return std::map<PlayerEquipParts, int>(slots.begin(), slots.end());
  };
  using Ids = std::map<PlayerEquipParts, int>;
  card->OnEquip(EquipType::Bat, kPlainBat);
  // The bat has two parts, 30100030 and 30100031. LTRH puts the first in batL and RTLH the second
  // in batR. RTBH needs both, and there they change places: the first goes to batR and the second
  // to batL.
  std::pair<PlayerHand, Ids> bats[]{{PlayerHand::LTRH, {{batL, 30100030}}},
                                    {PlayerHand::RTLH, {{batR, 30100031}}},
                                    {PlayerHand::RTBH, {{batR, 30100030}, {batL, 30100031}}}};
  for (const auto& [hand, expected] : bats) {
    card->EditPlayerData().hand = hand;
    EXPECT_EQ(ids(CheckEquipParts(*card, false, {}, false, nullptr).hashAtk), expected) << NameOf(hand);
  }
  EXPECT_FALSE(CheckEquipParts(*card, true, {}, false, nullptr).hasParts);

  card->OnEquip(EquipType::BatterGlove, kSetGrips);
  card->OnEquip(EquipType::BatterGoggles, kSetGoggles);
  EquipMapping mapping = CheckEquipParts(*card, false, std::array{1}, false, nullptr);
  EXPECT_EQ(ids(mapping.hashDef), (Ids{{glass, 30400020}}));
  EXPECT_EQ(mapping.setList.Get(1), (std::vector{30400020, 30200030, 30200031}));
  // The same items are worn, but without set 1 in the argument no set is listed.
  EXPECT_TRUE(CheckEquipParts(*card, false, {}, false, nullptr).setList.empty());

  auto pitcher = TestCards::Card(TestCards::kStarter);
  pitcher->EditPlayerData().handPitch = PlayerPitcherHand::L_Side;
  pitcher->OnEquip(EquipType::PitcherGlove, kSetGlove);
  // He throws with the left arm, so the glove belongs on the right hand.
  EXPECT_EQ(ids(CheckEquipParts(*pitcher, true, {}, false, nullptr).hashDef), (Ids{{handR, 30300041}}));
}

TEST_F(PlayerPartsTest, ADamagedBodyShapeIsSkippedAndTheOthersLoad) {
  // Four kinds of damage: no rows, a count of 2 above a single row, a letter where a number
  // belongs, and a row with too few fields. Loading must still succeed, with the 28 other shapes
  // in place.
  for (auto text : {"0", "2\nRoot_Dummy,0,0,0,1,1,1,0", "1\nRoot_Dummy,0,0,0,1,x,1,0", "1\nRoot_Dummy,0,0,0"}) {
    Log::Capture log;
    Resources::Override("TBL/1100002.csv", text);
    EXPECT_TRUE(ScaleDataTBL::Inst().Initialize());
    EXPECT_TRUE(log.Has("file(1100002) read failed!")) << text;
    EXPECT_EQ(ScaleDataTBL::Inst().ToString(), "ScaleDataTBL(28)");
  }
  // The table is shared, so it is read again from the real file before other tests use it.
  Resources::ClearOverrides();
  ScaleDataTBL::Inst().Initialize();
}

}  // namespace
