#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/MyPlayerBasicPartsDataTBL.h"
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "cards/tables/PlayerDefinePartsItemTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/tables/MyPlayerCostumeTables.h"
#include "crafting/myplayer/view/MyPlayer3DPicture.h"
#include "crafting/myplayer/view/MyPlayerCameraDataTBL.h"
#include "engine/anim/Animator.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/World.h"
#include "engine/ui/Picture.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/actors/tables/ScaleDataTBL.h"
#include "tests/support/GameTest.h"
#include "ui/look/ContentsColorTBL.h"
#include "user/UserBase.h"

namespace {

using enum MyCostumeType;
using Place = MyPlayer3DModelUI::SceneType;

constexpr int kFaces = 1, kBeards = 2, kHair = 3, kHairColors = 4;

class MyPlayer3DPictureTest : public GameTest {
 protected:
  MyPlayer3DPictureTest() {
    UserBase::Inst().SetTeamNo(1);
    MyPlayerManager::Inst().Initialize();
    MyPlayerManager::Inst().InitMyPlayer();
    card = MyPlayerManager::Inst().myplayer;
    Choose(FACE, kFaces, 0);
    Choose(BEARD, kFaces, 0);
    Choose(HAIR, kHair, 1);
    Choose(HAIR_COLOR, kHairColors, 0);
    TakeForm(MyPlayerBase::kPitcher, 0);
    Ref<Object> box = Object::Create("texture_3DArea", World::Inst().Find("MainUI"));
    picture = box->Add<MyPlayer3DPicture>();
    picture->AddCompanions();
    box->Get<Picture>()->SetSize({300, 440});
  }
  ~MyPlayer3DPictureTest() override { MyPlayerManager::Inst().Destroy(); }

  int Choice(int costumeType, int index) {
    return MyPlayerCostumePartsDataTBL::GetDataIndex(costumeType, index)->subSectionUID;
  }
  void Choose(MyCostumeType type, int costumeType, int index) {
    card->costumeDataValue.SettingValue(type, Choice(costumeType, index));
  }
  void TakeForm(int position, int index) {
    card->SetPosition(position);
    const auto* form = MyPlayerPositionFormDataTBL::GetDataIndex(
        position, index, MyPlayerPositionFormDataTBL::kFirstChoosable, card->pitcherType, card->batterType);
    card->playerMotionPath = form->subSectionID;
    card->playerFormSubSection = form->subSection;
  }
  void Save(std::string_view name) {
    driver.Wait(0.3f);
    if (const char* folder = std::getenv("PICTURES")) SaveScreen(Format("{0}/{1}", folder, name));
  }

  Ptr<MyPlayerBase> card;
  Ref<MyPlayer3DPicture> picture;
};

TEST_F(MyPlayer3DPictureTest, PicturesOfAllLooks) {
  picture->Show(Place::MANUFACTURE);
  Save("Whole");
  MyPlayer3DModelUI& view = *picture->view();
  view.Apply3DPosRot(FACE, 180);
  for (int face = 0; face < MyPlayerCostumePartsDataTBL::GetDataCount(kFaces); ++face) {
    Choose(FACE, kFaces, face);
    int faceUID = card->costumeDataValue.GetValue(FACE);
    view.ChangeModel(FACE, faceUID);
    for (int beard = 0; const auto* row = MyPlayerCostumePartsDataTBL::GetDataIndex(kBeards, faceUID, beard); ++beard) {
      view.ChangeModel(BEARD, row->subSectionUID);
      Save(Format("Head_{0}_{1}", face, beard));
    }
  }
  for (int hair = 0; hair < MyPlayerCostumePartsDataTBL::GetDataCount(kHair); ++hair) {
    Choose(HAIR, kHair, hair);
    Choose(HAIR_COLOR, kHairColors, hair);
    view.ChangeModel(HAIR, card->costumeDataValue.GetValue(HAIR));
    for (int yaw : {180, 90, 20}) {
      view.goModel->SetLocalAngles({0, yaw, 0});
      Save(Format("Hair_{0}_{1}", hair, yaw));
    }
  }
  for (const auto& height : MyPlayerCostumeFormDataTBL::Rows()) {
    view.Apply3DPosRot(FORM_ID, height.height);
    for (const auto& build : height.formData) {
      view.ChangeModel(FORM_ID, build.formID);
      Save(Format("Build_{0}", build.formID));
    }
  }
}

TEST_F(MyPlayer3DPictureTest, PicturesOfPitchingAndBattingMotions) {
  for (int position : {MyPlayerBase::kPitcher, MyPlayerBase::kFielder}) {
    for (int hand : {1, 5}) {
      card->SetPosition(position);
      card->SetPlayerHand(hand);
      card->SetHandPitch(hand == 1 ? 11 : 21);
      card->SetIsLeftHand(position, card->playerBase->batterHand());
      for (int form = 0; form < 2; ++form) {
        TakeForm(position, form);
        picture->Show(Place::GROW);
        for (int frame = 0; frame < 8; ++frame) Save(Format("Form_{0}_{1}_{2}_{3}", position, hand, form, frame));
      }
      picture->view()->Apply3DPosRot(POSITION, 180);
      Save(Format("Form_{0}_{1}_trade", position, hand));
    }
  }
}

TEST_F(MyPlayer3DPictureTest, DraggingThePictureTurnsThePlayer) {
  picture->Show(Place::MANUFACTURE);
  driver.Frames(2);
  Object& model = *picture->view()->goModel;
  EXPECT_NEAR(model.localAngles().y, 180, 0.01);
  driver.Drag(picture, {60, 20});
  EXPECT_NEAR(DeltaAngle(180, model.localAngles().y), 30, 0.01);
  // A touch that began beside the picture does not turn the player, nor does a second finger.
  driver.PressAt({-390, 0}, 1);
  driver.MoveTo({0, 0}, 1);
  driver.Press(picture, 0);
  driver.MoveTo({-100, 0}, 1);
  driver.Frames(2);
  EXPECT_NEAR(DeltaAngle(180, model.localAngles().y), 30, 0.01);
  driver.Release(0);
  driver.Release(1);
}

TEST_F(MyPlayer3DPictureTest, TheScreenGetsItsTouchesBackAfterEachMoveOfTheCamera) {
  picture->Show(Place::MANUFACTURE);
  MyPlayer3DModelUI& view = *picture->view();
  int unblocked = 0;
  view.setBlockCollider = [&](bool isBlocked) { unblocked += !isBlocked; };
  view.MoveCam(HAIR, 180, true);
  driver.Wait(0.3f);
  EXPECT_EQ(unblocked, 0);
  driver.Wait(0.3f);
  EXPECT_EQ(unblocked, 1);
  const MyPlayerCameraData& head = *MyPlayerCameraDataTBL::GetDicByHeight(180, HAIR);
  EXPECT_NEAR(Distance(view.uiCamera->object().localPosition, head.pos), 0, 0.001);
  view.MoveCam(HAIR_COLOR, 180, true);
  EXPECT_EQ(unblocked, 2) << "it is there already";
  view.MoveCam(HAIR, 999, true);
  EXPECT_EQ(unblocked, 3) << "no view of such a man";
  view.MoveCam(HAIR, 180, false);
  picture->Hide();
  EXPECT_EQ(unblocked, 4) << "hidden on the way";
}

TEST_F(MyPlayer3DPictureTest, ABatterStandsOnHisOwnSideWhoeverWasShownBefore) {
  constexpr int kLeft = 5, kRight = 1;
  auto batSide = [&](int hand) {
    card->SetPosition(MyPlayerBase::kFielder);
    card->SetPlayerHand(hand);
    TakeForm(MyPlayerBase::kFielder, 0);
    picture->Show(Place::GROW);
    driver.Wait(0.6f);
    const Match::Player& he = *picture->view()->player;
    return he.playerThrowHand->position().x - he.playerBody->position().x;
  };
  float left = batSide(kLeft), right = batSide(kRight);
  EXPECT_LT(left * right, 0) << left << ' ' << right;
}

/// A missing part would simply not be drawn, and a missing motion would leave the old one, both without an error.
TEST_F(MyPlayer3DPictureTest, NothingThatCanBeChosenIsMissing) {
  picture->Show(Place::MANUFACTURE);
  // Free the models, as a match does.
  MyPlayerManager::Inst().ReleaseModels();
  picture->Show(Place::MANUFACTURE);
  MyPlayer3DModelUI& view = *picture->view();
  auto choose = [&](MyCostumeType type, int value) {
    card->costumeDataValue.SettingValue(type, value);
    view.ChangeModel(type, value);
  };
  auto wears = [&](int partsID) { return view.player->parts->GetEquipPartsData(partsID); };
  for (const auto& row : MyPlayerCostumePartsDataTBL::Rows()) {
    choose(MyCostumeType(row.costumeType + 9), row.subSectionUID);
    bool isThere = row.costumeType == kHairColors ? ContentsColorTBL::Find(row.subSectionUID) != nullptr
                                                  : static_cast<bool>(wears(row.subSectionUID));
    EXPECT_TRUE(isThere) << row.subSectionUID;
  }
  for (const auto& part : MyPlayerBasicPartsDataTBL::Rows()) EXPECT_TRUE(PlayerDefinePartsItemTBL::Find(part.partUID));
  for (const auto& row : MyPlayerCostumeFormDataTBL::Rows()) {
    for (const auto& build : row.formData) EXPECT_TRUE(ScaleDataTBL::GetData(build.formID)) << build.formID;
    for (int kind = ToInt(PLAYERNAME); kind < ToInt(MAX); ++kind) {
      bool hasView = kind != ToInt(TEAMNO) && kind != ToInt(BACKNO);
      EXPECT_EQ(MyPlayerCameraDataTBL::GetDicByHeight(row.height, MyCostumeType(kind)) != nullptr, hasView) << kind;
    }
  }
  const ResourceCacheManager& cache = *MyPlayerManager::Inst().resourceMgr;
  for (const auto& form : MyPlayerPositionFormDataTBL::Rows()) {
    EXPECT_TRUE(cache.GetSpecialMotion(form.subSectionID)) << form.subSectionID;
  }
  for (const auto& form : ChargeFormTBL::Rows()) {
    EXPECT_TRUE(cache.GetSpecialMotion(form.formMotionPathR) && cache.GetSpecialMotion(form.formMotionPathL));
  }
}

}  // namespace
